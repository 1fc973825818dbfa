import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonSessionPresentersLine } from '#/views/lesson-start/info/LessonSessionPresentersLine';
import { LessonStartActivationContent } from '#/views/lesson-start/locks/LessonStartActivationContent';
import { LessonStartCommentsContent } from '#/views/lesson-start/small/LessonStartCommentsContent';
import type { BlockProps, LessonStartProps } from '#/views/lesson-start/useLessonStartProps';
import { NoSessionsDrawing } from '../NoSessionsDrawing';
import { SessionDateCards } from '../registration/dateCards';
import { OwnStatusMessage } from '../registration/statusMessages';
import { LessonStartSessionsLegendDetailsContent } from './LessonStartSessionsLegendDetailsContent';
import { PastSessionsSection, SeeOtherDatesButton } from './sharedBlocks';

type Props = LessonStartProps & BlockProps & { isTablet: boolean; onSeeOtherDatesPress: () => void };

export function LessonStartMobileSessions(props: Props) {
  const { lesson, design, user, sessions, nextSession: session, isTablet } = props;
  const t = useTranslation();

  return (
    <View style={styles.column}>
      <Text role="heading" style={styles.title}>
        {lesson.title}
      </Text>
      {session && (
        <>
          <LessonSessionPresentersLine lessonSession={session} enableGoToProfile={props.canShowUserProfilePages} />
          <OwnStatusMessage
            {...{ session, user }}
            closedStatusLabel={t('global-user:lessonStart.lessonSessions.closedStatusLabel')}
            notYetOpenedStatusLabel={t('global-user:lessonStart.lessonSessions.waitStatusLabel')}
            ownStyle={styles.own}
          />
          <SessionDateCards session={session} durationStyle={styles.duration} />
        </>
      )}
      {sessions.length > 0 && <SeeOtherDatesButton size="large" onPress={props.onSeeOtherDatesPress} />}
      <View>
        <LessonStartActivationContent {...props} onlyShowSessions />
        {props.canShowForum && <LessonStartCommentsContent {...{ lesson, design, isTablet }} />}
      </View>
      <PastSessionsSection {...{ lesson, design }} actualUser={user} />
      {session && <LessonStartSessionsLegendDetailsContent session={session} />}
      {props.retrySessions && <LoadFailure onRetry={props.retrySessions} />}
      {sessions.length === 0 && !props.retrySessions && <NoSessionsDrawing width={195} height={210} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 14 },
  title: { fontSize: 25, lineHeight: 34, fontWeight: 'bold', color: darkGrey500 },
  own: { alignSelf: 'flex-start' },
  duration: { minWidth: 108 },
});

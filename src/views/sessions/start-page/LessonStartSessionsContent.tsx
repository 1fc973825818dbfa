import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNextAvailableSessionForUser } from '#/models/sessions/sessionsOfLesson';
import { useMinute } from '#/views/components/hooks/useMinute';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { LessonStartCommentsContent } from '#/views/lesson-start/large/LessonStartCommentsContent';
import type { OnLinkPress } from '#/views/lesson-start/large/lessonStartTab';
import { LessonStartTab } from '#/views/lesson-start/large/lessonStartTab';
import { LessonStartContentSection } from '#/views/lesson-start/sections/LessonStartContentSection';
import { LessonStartDescriptionContent } from '#/views/lesson-start/sections/LessonStartDescriptionContent';
import type { BlockProps, LessonStartProps } from '#/views/lesson-start/useLessonStartProps';
import { NoSessionsDrawing } from '../NoSessionsDrawing';
import { sessionStyles } from '../sessionStyles';
import { LessonSessionHorizontalList, SessionCards } from './LessonSessionHorizontalList';
import { LessonStartSessionsLegendDetailsContent } from './LessonStartSessionsLegendDetailsContent';
import { PastSessionsSection } from './sharedBlocks';

type Props = BlockProps<'design' | 'sessions' | 'retrySessions' | 'canShowForum'> &
  Pick<ScrollViewProps, 'style' | 'contentContainerStyle'> & {
    actualUser: LessonStartProps['user'];
    /** How many dates the main view shows: all of them by default. */
    numberOfSessions?: number;
    showSessionsLink: boolean;
    /** Every date, and nothing else. */
    seeMoreSessions: boolean;
    revertLinkIcon: boolean;
    onLinkPress: OnLinkPress;
  };

/** The large page's main column, for a lesson that is given in sessions. */
export function LessonStartSessionsContent(props: Props) {
  const { lesson, sessions, actualUser, design, onLinkPress, style, contentContainerStyle } = props;
  const t = useTranslation();
  const minute = useMinute();
  const cards = { lesson, design, actualUser };
  const dates = {
    description: t('global-user:lessonsSessions.description'),
    showLink: props.showSessionsLink,
    revertLinkIcon: props.revertLinkIcon,
    onLinkPress: onLinkPress(LessonStartTab.SESSIONS),
  };

  if (props.seeMoreSessions) {
    const texts = {
      title: t('global-user:lessonsSessions.titleSeeMore'),
      linkLabel: t('global-user:lessonsSessions.seeLess'),
    };
    return (
      <LessonSessionHorizontalList
        {...cards}
        {...{ sessions, style, contentContainerStyle }}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={<LessonStartContentSection {...dates} {...texts} />}
      />
    );
  }

  const offered = getNextAvailableSessionForUser(actualUser, sessions, minute);
  const separator = <View style={sessionStyles.separator} />;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={style}
      contentContainerStyle={[contentContainerStyle, styles.column]}
    >
      <LessonStartDescriptionContent lesson={lesson} style={styles.summary} />
      {props.canShowForum && (
        <LessonStartCommentsContent lesson={lesson} onLinkPress={onLinkPress(LessonStartTab.COMMENTS)} />
      )}
      {offered && separator}
      {offered && <LessonStartSessionsLegendDetailsContent session={offered} isLarge />}
      <PastSessionsSection {...cards} before={separator} />
      {separator}
      {props.retrySessions && <LoadFailure onRetry={props.retrySessions} />}
      {sessions.length > 0 && (
        <LessonStartContentSection
          {...dates}
          title={t('global-user:lessonsSessions.titleSeeLess')}
          linkLabel={t('global-user:lessonsSessions.seeMore')}
        >
          <SessionCards {...cards} sessions={sessions.slice(0, props.numberOfSessions)} />
        </LessonStartContentSection>
      )}
      {sessions.length === 0 && !props.retrySessions && (
        <LessonStartContentSection title={t('global-user:lessonsSessions.noSessions')}>
          <NoSessionsDrawing width={260} height={230} />
        </LessonStartContentSection>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ column: { gap: 20 }, summary: { fontSize: 14, lineHeight: 19 } });

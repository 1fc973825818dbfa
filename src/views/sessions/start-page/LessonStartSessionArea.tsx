import { StyleSheet, View } from 'react-native';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getParticipation, getUnregisterBtnAllowedByStatus } from '#/models/sessions/registrationOffer';
import { useNow } from '#/views/components/hooks/useMinute';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartSideImageCard } from '#/views/lesson-start/large/LessonStartSideImageCard';
import { ROWS_IN_SECTION } from '#/views/lesson-start/large/lessonStartTab';
import { LARGE_SESSIONS_SIDE_BAR_WIDTH } from '#/views/lesson-start/layoutConstants';
import type { BlockProps } from '#/views/lesson-start/useLessonStartProps';
import { SessionDateCards } from '../registration/dateCards';
import { EditParticipationButton } from '../registration/EditParticipationButton';
import { OwnStatusMessage } from '../registration/statusMessages';
import { sessionStyles } from '../sessionStyles';
import { SessionClassroomBtn, SessionStartArea } from './SessionStartArea';
import { SeeOtherDatesButton } from './sharedBlocks';

type Props = BlockProps<'design' | 'user'> & {
  session: LessonSession | undefined;
  /** Nobody knows whether there is a session. */
  hasFailed: boolean;
  nbrOfAvailableSessions: number;
  hideTitle: boolean;
  onSeeOtherDatesPress: () => void;
};

/** The large page's side card, with the one session that is offered. */
export function LessonStartSessionArea({ lesson, design, user, session, ...props }: Props) {
  const now = useNow();
  const participation = session && getParticipation(session, user, now);
  const isOffered = session && participation?.isRegistrationOffered;

  return (
    <LessonStartSideImageCard lesson={lesson} width={LARGE_SESSIONS_SIDE_BAR_WIDTH}>
      {session && <OwnStatusMessage session={session} user={user} />}
      {!props.hideTitle && (
        <Text numberOfLines={3} style={styles.title}>
          {lesson.title}
        </Text>
      )}
      {session && <SessionDateCards session={session} />}
      {isOffered && !participation.takesPart && (
        <EditParticipationButton session={session} actualUser={user} style={sessionStyles.fullWidth} />
      )}
      {!props.hasFailed && <SessionStartArea {...{ session, lesson, design }} actualUser={user} />}
      {props.nbrOfAvailableSessions > ROWS_IN_SECTION && (
        <>
          <View style={sessionStyles.separator} />
          <SeeOtherDatesButton size="medium" onPress={props.onSeeOtherDatesPress} />
        </>
      )}
      <SessionClassroomBtn session={session} />
      {isOffered && getUnregisterBtnAllowedByStatus(participation) && (
        <EditParticipationButton session={session} actualUser={user} isLink />
      )}
    </LessonStartSideImageCard>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 16, lineHeight: 19, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
});

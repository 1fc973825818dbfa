import { Platform, StyleSheet, View } from 'react-native';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getParticipation } from '#/models/sessions/registrationOffer';
import { useNow } from '#/views/components/hooks/useMinute';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { darkGrey100, white } from '#/views/components/theme/palette';
import type { BlockProps } from '#/views/lesson-start/useLessonStartProps';
import { EditParticipationButton } from '../registration/EditParticipationButton';
import { SessionClassroomBtn, SessionStartArea } from './SessionStartArea';

type Props = BlockProps<'design' | 'user'> & { session: LessonSession | undefined };

/** The bar at the bottom of the small page. */
export function LessonStartSessionActionsButtons({ session, lesson, design, user }: Props) {
  const now = useNow();
  return (
    <View style={styles.bar}>
      <View style={styles.column}>
        <SessionStartArea {...{ session, lesson, design }} actualUser={user} />
        <SessionClassroomBtn session={session} />
        {session && getParticipation(session, user, now).isRegistrationOffered && (
          <EditParticipationButton session={session} actualUser={user} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    padding: 15,
    backgroundColor: white,
    ...Platform.select({ android: { borderTopWidth: 1, borderColor: darkGrey100 } }),
    ...createElevationStyle(3, true),
  },
  column: { width: '100%', maxWidth: 500, gap: 10 },
});

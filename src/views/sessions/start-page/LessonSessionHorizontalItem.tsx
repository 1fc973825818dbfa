import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { hasSessionStarted, isSessionOver } from '#/models/sessions/ongoingSessions';
import { getParticipation } from '#/models/sessions/registrationOffer';
import { getSessionDate } from '#/models/sessions/sessionFields';
import type { Id } from '#/models/types';
import { useNow } from '#/views/components/hooks/useMinute';
import { Text } from '#/views/components/text/Text';
import { darkBlue100, darkBlue500, darkGrey500 } from '#/views/components/theme/palette';
import { EditParticipationButton } from '../registration/EditParticipationButton';
import { ParticipationsStatusMessage } from '../registration/statusMessages';
import { LiveIcon, SignatureIcon } from '../sessionIcons';
import { sessionStyles } from '../sessionStyles';
import { DurationIndicator, LocationIndicator, ParticipantsNumberIndicator } from './indicators';
import { BoxedIcon } from './LessonStartSessionsLegendDetailsContent';
import { SessionContinueBtn } from './SessionStartArea';

export type SessionCardProps = { lesson: Lesson; design: Design; actualUser: { readonly _id?: Id } };

/** One date of a lesson, with what the learner can do about it. */
export function LessonSessionHorizontalItem({
  session,
  lesson,
  design,
  actualUser,
}: SessionCardProps & { session: LessonSession }) {
  const t = useTranslation();
  const now = useNow();
  const { takesPart, isPresenter, needsSignature, isRegistrationOffered, userRegistrationStatus } = getParticipation(
    session,
    actualUser,
    now,
  );
  const isOver = isSessionOver(session, now);
  const canEnter = takesPart && hasSessionStarted(session, now) && (needsSignature || (session.hasLive && !isOver));
  const date = getSessionDate(session);
  const title = date ? dayjs(date).format('ll') : session.title;

  return (
    <View
      role="group"
      aria-label={title}
      style={[styles.card, { borderColor: takesPart && !isOver ? design.mainColor : darkBlue100 }]}
    >
      <View style={styles.top}>
        <View style={styles.facts}>
          <Text style={styles.title}>{title}</Text>
          <DurationIndicator session={session} />
        </View>
        <View style={styles.corner}>
          {canEnter && (
            <SessionContinueBtn {...{ session, lesson }} textStyle={sessionStyles.label} btnStyle={styles.enter} />
          )}
          {isOver && !needsSignature && (
            <Text style={styles.word}>{t('global-user:lessonsSessions.sessionEnded')}</Text>
          )}
          {isPresenter && !isOver && !needsSignature && (
            <Text style={styles.word}>{t('global-user:lessonsSessions.userIsASessionPresenter')}</Text>
          )}
          {isRegistrationOffered && <EditParticipationButton session={session} actualUser={actualUser} />}
        </View>
      </View>
      <LocationIndicator session={session} />
      <ParticipantsNumberIndicator session={session} />
      {!isOver && (
        <View style={styles.footer}>
          <ParticipationsStatusMessage {...{ session, userRegistrationStatus }} style={styles.shrinking} />
          <View style={styles.marks}>
            {session.hasLive && (
              <BoxedIcon Icon={LiveIcon} label={t('global-user:lessonsSessions.sessionLegendDetailsLiveTitle')} />
            )}
            {session.isSignedSession && (
              <BoxedIcon
                Icon={SignatureIcon}
                label={t('global-user:lessonsSessions.sessionLegendDetailsSignatureTitle')}
              />
            )}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 8 },
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  facts: { gap: 8 },
  title: { fontSize: 18, lineHeight: 22, fontWeight: 'bold', color: darkBlue500 },
  corner: { flexShrink: 1, gap: 6 },
  enter: { paddingHorizontal: 16 },
  word: { fontSize: 14, fontWeight: 'bold', textAlign: 'right', color: darkGrey500 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 4,
  },
  shrinking: { flexShrink: 1 },
  marks: { flexDirection: 'row', gap: 6 },
});

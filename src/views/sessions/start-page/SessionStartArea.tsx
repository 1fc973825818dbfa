import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { isWaiting } from '#/models/sessions/live/liveStatus';
import { getStartState } from '#/models/sessions/registrationOffer';
import type { Id } from '#/models/types';
import { goToLesson } from '#/navigation/actions/lesson';
import { openUrl } from '#/services/links/openUrl';
import { useAppDispatch } from '#/store/hooks';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useNow } from '#/views/components/hooks/useMinute';
import { Text } from '#/views/components/text/Text';
import { ClassroomIcon, PlayIcon } from '../sessionIcons';
import { sessionStyles } from '../sessionStyles';

type Props = { session: LessonSession | undefined; lesson: Lesson; actualUser: { readonly _id?: Id }; design: Design };

const INDICATION = 'global-user:lessonsSessions.messages.sessionStartIndication';

/** What the learner can do, or must wait for, at the session's start. */
export function SessionStartArea({ session, lesson, actualUser, design }: Props) {
  const t = useTranslation();
  const now = useNow();
  const say = (text: string) => <Text style={[styles.text, { color: design.mainColor }]}>{text}</Text>;
  if (!session) return say(t('global-user:lessonsSessions.noSessions'));

  switch (getStartState(session, actualUser, now)) {
    case 'enter':
      return <SessionContinueBtn session={session} lesson={lesson} />;
    case 'in-progress':
      return say(t(`${INDICATION}.started`));
    case 'over':
      return say(t('global-user:lessonsSessions.sessionEnded'));
    case 'soon':
      return say(t(session.hasLive ? `${INDICATION}.liveWillStartSoon` : `${INDICATION}.willStartSoon`));
    case 'registration-ahead': {
      const opening = dayjs(session.registrationsPeriod?.startDate);
      const when = t(`${INDICATION}.registrationsWillOpenSecondLine`, {
        date: opening.format('L'),
        time: opening.format('LT'),
      });
      return say(`${t(`${INDICATION}.registrationsWillOpenFirstLine`)}\n${when}`);
    }
    case undefined:
      return null;
  }
}

export function SessionContinueBtn({
  session,
  lesson,
  ...button
}: { session: LessonSession; lesson: Lesson } & RoundedButtonProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <RoundedButton
      look="primary"
      size="medium"
      text={t(`global-user:lesson.startPage.standard.${isWaiting(session) ? 'start' : 'continue'}`)}
      Icon={PlayIcon}
      iconStyle={styles.icon}
      textStyle={styles.continueLabel}
      btnStyle={styles.continue}
      debounceTime={725}
      onPress={() => dispatch(goToLesson(lesson, { liveSessionId: session._id }))}
      {...button}
    />
  );
}

/** Nothing for a session without a virtual classroom. */
export function SessionClassroomBtn({ session }: { session: LessonSession | undefined }) {
  const t = useTranslation();
  const url = session?.externalClassRoomUrl;
  if (!url) return null;
  return (
    <RoundedButton
      look="primary"
      size="medium"
      text={t('global-user:lessonsSessions.classroomBtn')}
      Icon={ClassroomIcon}
      textStyle={sessionStyles.label}
      btnStyle={sessionStyles.fullWidth}
      onPress={() => openUrl(url)}
    />
  );
}

const styles = StyleSheet.create({
  text: { width: '100%', fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  continue: { width: '100%', height: 42 },
  continueLabel: { fontSize: 17, fontWeight: 'bold' },
  icon: { width: 20, height: 20 },
});

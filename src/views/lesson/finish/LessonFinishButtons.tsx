/*
 * Chooses the buttons that end a lesson from the way the app was launched and from whether a
 * challenge is running. Each branch dispatches its own exit: ending the LMS session, closing the
 * lesson, playing the next challenge lesson or going home. The LMS row remembers that it was used,
 * while the challenge row watches a deadline through a timer hook. The exits share one end button
 * with default texts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import { getIntegrationType } from '#/models/launch/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { goToHome } from '#/navigation/actions/drawer';
import { closeLesson } from '#/navigation/actions/lesson';
import { playInChallenge } from '#/navigation/actions/practice';
import { finishLmsSession } from '#/services/host-bridge/finishLmsSession';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';
import { useNextChallengeLesson } from '#/views/practice/useNextChallengeLesson';
import { FinishButton, FinishButtonRow } from './FinishButton';

type Props = { lesson: Lesson; lessonActive?: LessonActive; challenge?: IChallenge };

/** The ways out of a finished lesson. A launch that has nowhere else to go has none. */
export function LessonFinishButtons({ lesson, lessonActive, challenge }: Props) {
  const dispatch = useAppDispatch();
  const integrationType = useAppSelector(getIntegrationType);
  switch (integrationType) {
    case 'preview':
    case 'preview-standalone':
    case 'web-capsule-locked':
      return null;
    case 'sco-lesson':
    case 'sco-lesson-standalone':
      return <LmsButtons lessonActive={lessonActive} />;
    // Any launch type not named above ends here, so a new type gets the ordinary exits unless it
    // is given a case of its own.
    default:
      return challenge ? (
        <ChallengeButtons lesson={lesson} challenge={challenge} />
      ) : (
        <FinishButtonRow>
          <EndButton onPress={() => dispatch(closeLesson())} />
        </FinishButtonRow>
      );
  }
}

function LmsButtons({ lessonActive }: Pick<Props, 'lessonActive'>) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColorText } = useDesign();
  // Nothing sets this back, so the button stays disabled and the closing message stays visible for
  // as long as the row is mounted.
  const [isClosed, setIsClosed] = useState(false);
  const close = () => {
    // The flag is set without waiting for the dispatched action, so the next render already blocks
    // a second press.
    setIsClosed(true);
    dispatch(finishLmsSession(lessonActive));
  };
  return (
    <FinishButtonRow>
      <EndButton disabled={isClosed} onPress={close} />
      {isClosed && (
        <Text role="status" style={[styles.closed, { color: mainColorText }]}>
          {t('global-user:lesson.finish.scormFinished')}
        </Text>
      )}
    </FinishButtonRow>
  );
}

function ChallengeButtons({ lesson, challenge }: { lesson: Lesson; challenge: IChallenge }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { next, isAwaited } = useNextChallengeLesson(lesson);
  // Start plus duration is compared with Date.now(), so both must be in milliseconds. A start of
  // 1,000,000 with a duration of 600,000 gives a deadline of 1,600,000. From then on only the stop
  // button remains, even if a next lesson is known.
  const hasTimeLeft = useIsBefore(challenge.start + challenge.duration);
  return (
    <FinishButtonRow>
      {hasTimeLeft && next && (
        <FinishButton
          text={t('global-user:lesson.finish.newChallengeLesson')}
          accessibilityHint={t('global-user:lesson.finish.newChallengeLessonHint')}
          disabled={isAwaited}
          isLoading={isAwaited}
          onPress={() => dispatch(playInChallenge(next, challenge))}
        />
      )}
      <EndButton text={t('global-user:lesson.finish.stopChallenge')} onPress={() => dispatch(goToHome())} />
    </FinishButtonRow>
  );
}

/**
 * The props are spread after the defaults, so a text that is passed replaces the standard label,
 * as the challenge row does. The accessibility hint is not among the props and stays the same for
 * each use.
 */
function EndButton(props: { text?: string; disabled?: boolean; onPress: () => void }) {
  const t = useTranslation();
  return (
    <FinishButton
      text={t('global-user:lesson.finish.stop')}
      accessibilityHint={t('global-user:lesson.finish.stopHint')}
      {...props}
    />
  );
}

function useIsBefore(deadline: number) {
  const [isBefore, setIsBefore] = useState(() => Date.now() < deadline);
  // Time passing does not cause a render by itself, so the timer flips the state at the deadline
  // and the button goes without any user action. For a deadline already past, the delay is
  // negative and the timer fires as soon as it can, leaving false as false. The cleanup drops the
  // timer on unmount or when the deadline changes.
  useEffect(() => {
    const timer = setTimeout(() => setIsBefore(false), deadline - Date.now());
    return () => clearTimeout(timer);
  }, [deadline]);
  return isBefore;
}

const styles = StyleSheet.create({ closed: { flex: 1, fontSize: 15, fontWeight: 'bold', textAlign: 'center' } });

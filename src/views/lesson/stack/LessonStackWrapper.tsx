import { isAppActive } from '#/models/app-context/selectors';
import { isBattle, isSessionLesson } from '#/models/lessons/lessonFields';
import { isProgressAwaited } from '#/models/progress/selectors';
import { isSessionProgressKnown } from '#/models/sessions/selectors';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { useAppSelector } from '#/store/hooks';
import { LessonSessionContainer } from '#/views/sessions/LessonSessionContainer';
import { BattleModeGate } from '../battles/BattleModeGate';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { ChallengeEnd } from './ChallengeEnd';
import { LessonDefaultWrapper } from './LessonDefaultWrapper';
import { LessonNoChapterScreen } from './LessonNoChapterScreen';
import { LessonUserActivityTrigger } from './LessonUserActivityTrigger';
import { useLessonOpening } from './useLessonOpening';

/** Decides how the lesson is played. The stack's screens are never drawn before the lesson and its chapters are known. */
export function LessonStackWrapper({ state, children }: NavigatorWrapperProps) {
  const { lessonId, lesson, liveSessionId, challenge } = useLessonScreenProps();
  const isActive = useAppSelector(isAppActive);
  // Each retry of a failed fetch would else take a live session off the screen.
  const awaitsProgress = useAppSelector(
    (state) => isProgressAwaited(state, lessonId) && !isSessionProgressKnown(state, liveSessionId),
  );
  useLessonOpening();

  if (!lesson || awaitsProgress || !(lesson.chapters?.length || isSessionLesson(lesson)))
    return <LessonNoChapterScreen lesson={lesson} />;

  return (
    <>
      {liveSessionId ? (
        <LessonSessionContainer lesson={lesson} liveSessionId={liveSessionId} />
      ) : isBattle(lesson) ? (
        <BattleModeGate lesson={lesson}>{children}</BattleModeGate>
      ) : (
        <LessonDefaultWrapper lesson={lesson}>{children}</LessonDefaultWrapper>
      )}
      {isActive && <LessonUserActivityTrigger lesson={lesson} />}
      {challenge && (
        <ChallengeEnd
          key={challenge.start}
          lesson={lesson}
          challenge={challenge}
          isAtFinish={state.routes[state.index]?.name === 'LessonFinish'}
        />
      )}
    </>
  );
}

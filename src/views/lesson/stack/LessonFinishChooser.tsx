import { type RouteProp, useRoute } from '@react-navigation/native';
import { isPlayedToTheEnd } from '#/models/lessons/progression';
import { getAttemptKey } from '#/models/progress/attempts';
import type { LessonStackParams } from '#/navigation/routes/routeParams';
import { BattleFinishRoute } from '../battles/BattleFinish';
import { BackToPlay } from '../finish/BackToPlay';
import { ChallengeOver } from '../finish/ChallengeOver';
import { LessonFinish } from '../finish/LessonFinish';
import { useLessonScreenProps } from '../useLessonScreenProps';

/** The finish pages record the finish as they are shown, so none is shown before what is played has come to its end. */
export function LessonFinishChooser() {
  const { lesson, lessonActive, currentBattle, challenge } = useLessonScreenProps();
  const { params } = useRoute<RouteProp<LessonStackParams, 'LessonFinish'>>();

  const isEndedByPackage = lessonActive && params?.endedAttempt === getAttemptKey(lessonActive);
  if (isPlayedToTheEnd(lesson, lessonActive) || isEndedByPackage)
    return currentBattle ? <BattleFinishRoute /> : <LessonFinish />;

  const isTimeUp = challenge && params?.endedChallenge === challenge.start;
  if (lesson && isTimeUp) return <ChallengeOver lesson={lesson} lessonActive={lessonActive} challenge={challenge} />;
  // Where the results come from outside, the page records nothing.
  return lesson?.useExternalResults && !currentBattle ? <LessonFinish /> : <BackToPlay screen="LessonSummary" />;
}

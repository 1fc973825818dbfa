import { type RouteProp, useRoute } from '@react-navigation/native';
import { isChapterCompleted } from '#/models/chapters/chapterProgress';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { allChaptersCompleted } from '#/models/lessons/progression';
import { getAttemptKey } from '#/models/progress/attempts';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import type { LessonStackParams } from '#/navigation/routes/routeParams';
import { BattleFinishRoute } from '../battles/BattleFinish';
import { LessonFinish } from '../finish/LessonFinish';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { BackToSummary } from './BackToSummary';

export function LessonFinishChooser() {
  const { lesson, lessonActive, currentBattle, challenge } = useLessonScreenProps();
  const { params } = useRoute<RouteProp<LessonStackParams, 'LessonFinish'>>();
  if (currentBattle) return <BattleFinishRoute />;
  const isEndedByPackage = lessonActive && params?.endedAttempt === getAttemptKey(lessonActive);
  // A bookmark, or the browser's history, still leads to the finish of an earlier attempt: it must not end this one.
  return challenge || isEndedByPackage || hasReachedItsEnd(lesson, lessonActive) ? <LessonFinish /> : <BackToSummary />;
}

function hasReachedItsEnd(lesson: Lesson | undefined, record: LessonActive | undefined) {
  const last = getChapters(lesson).at(-1);
  const isEndedFromOutside = lesson?.useExternalResults;
  const hasSkippedToTheEnd = last?.entryQuizz?.isPositioningQuiz && isChapterCompleted(last, record);
  return isAchieved(lesson, record) || allChaptersCompleted(lesson, record) || isEndedFromOutside || hasSkippedToTheEnd;
}

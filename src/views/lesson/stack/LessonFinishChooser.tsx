import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Chapter } from '#/models/chapters/chapter';
import { isChapterCompleted } from '#/models/chapters/chapterProgress';
import { getScormTrackingForChapter, isScorm } from '#/models/chapters/scorm';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import { allChaptersCompleted } from '#/models/lessons/progression';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { replace } from '#/navigation/navigationService';
import { BattleFinishRoute } from '../battles/BattleFinish';
import { LessonFinish } from '../finish/LessonFinish';
import { useLessonScreenProps } from '../useLessonScreenProps';

export function LessonFinishChooser() {
  const { lesson, lessonActive, currentBattle, challenge } = useLessonScreenProps();
  if (currentBattle) return <BattleFinishRoute />;
  return challenge || hasReachedItsEnd(lesson, lessonActive) ? <LessonFinish /> : <BackToSummary />;
}

function hasReachedItsEnd(lesson: Lesson | undefined, record: LessonActive | undefined) {
  const chapters = getChapters(lesson);
  const last = chapters.at(-1);
  const isEndedFromOutside = lesson?.useExternalResults || hasLeftPackage(chapters, record);
  const hasSkippedToTheEnd = last?.entryQuizz?.isPositioningQuiz && isChapterCompleted(last, record);
  return isAchieved(lesson, record) || allChaptersCompleted(lesson, record) || isEndedFromOutside || hasSkippedToTheEnd;
}

/** A package ends its lesson uncompleted when it knows no result, or when the lesson is nothing but that package. */
function hasLeftPackage(chapters: readonly Chapter[], record: LessonActive | undefined) {
  const wasOpened = (chapter: Chapter) =>
    getScormTrackingForChapter(record, chapter) ||
    record?.viewedContent?.some(({ _chapterId }) => _chapterId === chapter._id);
  const knowsNoResult = (chapter: Chapter) => getScormTrackingForChapter(record, chapter)?.success === 'unknown';
  return chapters.filter(isScorm).some(chapters.length === 1 ? wasOpened : knowsNoResult);
}

/** A bookmark, or the browser's history, still leads to the finish of an earlier attempt: it must not end this one. */
function BackToSummary() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const frame = requestAnimationFrame(() => replace('LessonSummary'));
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
  return null;
}

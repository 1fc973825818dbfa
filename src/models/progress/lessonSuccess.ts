import { memo } from '#/models/helpers/memo';
import { sumBy } from '#/models/helpers/numbers';
import type { Lesson } from '#/models/lessons/lesson';
import { isSessionLesson } from '#/models/lessons/lessonFields';
import { getAvailableCompletionLessons } from '#/models/lessons/locks';
import { getNbChapterSucceeded } from '#/models/lessons/progression';
import type { Quizz } from '#/models/quizz/quizz';
import { getNbQuestionFailedInQuizz, getNbQuestionSucceededInQuizz } from '#/models/quizz/quizzProgress';
import type { ById, Maybe } from '#/models/types';
import type { LessonActive } from './lessonActive';
import { doesUserHaveSignSession } from './signature';

export function isLessonSucceeded(record: Maybe<LessonActive>, lesson: Maybe<Lesson>): boolean {
  if (!record || !lesson) return false;
  if (isSessionLesson(lesson) && lesson.session?.isSignedSession && !lesson.session.hasLive) {
    return doesUserHaveSignSession(record);
  }

  const chapterCount = lesson.chapters?.length ?? 0;
  const isImported = record.lastImportDate && record.stats?.progressInPercent === 100;
  if (chapterCount === 0 || lesson.useExternalResults || isImported || keepsResult(record, lesson)) {
    return Boolean(record.stats?.success);
  }

  return getNbChapterSucceeded(lesson, record) / chapterCount >= (lesson.validationThreshold || 0.5);
}

/**
 * What was passed stays passed. What was failed stays so when the author changes the lesson; until then, two devices may
 * still pass together.
 */
function keepsResult({ achieved, stats, lessonVersion, startDate }: LessonActive, { version, lastUpdate }: Lesson) {
  if (achieved !== 100 || typeof stats?.success !== 'boolean') return false;
  // Not every server counts the versions.
  const isOtherVersion = version && lessonVersion && version !== lessonVersion;
  return stats.success || isOtherVersion || (lastUpdate && startDate && lastUpdate > startDate);
}

/** The share of succeeded chapters, from 0 to 100. */
export const getSuccessRate = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) =>
  lesson?.chapters?.length ? (100 * getNbChapterSucceeded(lesson, record)) / lesson.chapters.length : 0;

export const getNbQuestionSucceeded = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) =>
  sumOverQuizzes(lesson, (quizz) => getNbQuestionSucceededInQuizz(quizz, record));

export const getNbQuestionFailed = (lesson: Maybe<Lesson>, record: Maybe<LessonActive>) =>
  sumOverQuizzes(lesson, (quizz) => getNbQuestionFailedInQuizz(quizz, record));

/** Finished, well or badly. Without a record, the one that the lesson carries is read. */
export const isAchieved = (
  holder: Maybe<{ readonly lessonActive?: Maybe<LessonActive> }>,
  record?: Maybe<LessonActive>,
) => Boolean(holder) && (record ?? holder?.lessonActive)?.achieved === 100;

export const isPerfectScore = (record: Maybe<LessonActive>) =>
  record?.achieved === 100 && Boolean(record.stats?.isPerfectScore);

/** The prerequisites that still keep a lesson locked. */
export const getNotSucceededAvailableCompletionLessons = memo(
  (lessonsById: ById<Lesson> | undefined, lesson: Lesson | undefined): readonly Lesson[] =>
    getAvailableCompletionLessons(lessonsById, lesson).filter(
      (prerequisite) => !isLessonSucceeded(prerequisite.lessonActive, prerequisite),
    ),
);

const sumOverQuizzes = (lesson: Maybe<Lesson>, count: (quizz: Maybe<Quizz>) => number) =>
  sumBy(lesson?.chapters, (chapter) => count(chapter.entryQuizz) + count(chapter.quizz));

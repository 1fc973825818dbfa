/*
 * Lays a lesson out as the flat run of stops that a live session goes through, and finds where the
 * session stands in it. Each chapter gives its entry questions, then its content pages if the
 * session plays them, then its end questions. The position is worked out from the ids in
 * `statusData`, so it holds for the sequence of that same session and lesson.
 */
import type { Chapter } from '#/models/chapters/chapter';
import { getContentPages } from '#/models/chapters/chapterPages';
import { memo } from '#/models/helpers/memo';
import type { Lesson } from '#/models/lessons/lesson';
import { getChapters } from '#/models/lessons/lessonChapters';
import type { Question } from '#/models/quizz/question';
import type { Id, Maybe } from '#/models/types';
import type { LessonSession } from '../lessonSession';
import { isCurrentId } from './liveStatus';

/** One stop of a live session: a question or a content page. */
export type LiveItem = {
  readonly chapterId?: Id;
  /**
   * Items built here carry either the two question fields or the two content page fields, and
   * `chapterId` in both cases.
   */
  readonly questionId?: Id;
  readonly question?: Question;
  readonly contentPageId?: Id;
  readonly contentPage?: ReturnType<typeof getContentPages>[number];
};

/** The time to answer a question that has no limit of its own. */
export const LIVE_ANSWER_MS = 45_000;

/** Before each question. It counts towards the time that the answer took. */
export const LIVE_COUNTDOWN_MS = 3000;

export const canPlayAllContents = (session: Maybe<LessonSession>) => Boolean(session?.liveOptions?.playAllContents);

export const getChapterEntryQuizzQuestions = (chapter: Maybe<Chapter>) => chapter?.entryQuizz?.questions;

export const getChapterEndQuizzQuestions = (chapter: Maybe<Chapter>) => chapter?.quizz?.questions;

/**
 * Takes the flag instead of the session, so that a change of `statusData` during play does not
 * call for a new list.
 */
export const getAllLessonContentsAndQuestions = memo(
  (lesson: Maybe<Lesson>, playAllContents: boolean): readonly LiveItem[] =>
    getChapters(lesson).flatMap((chapter) => {
      const chapterId = chapter._id;
      const asked = (questions: Maybe<readonly Question[]>) =>
        questions?.map((question) => ({ chapterId, questionId: question._id, question })) ?? [];
      const pages = playAllContents ? getContentPages(chapter) : [];
      return [
        ...asked(getChapterEntryQuizzQuestions(chapter)),
        ...pages.map((contentPage) => ({ chapterId, contentPageId: contentPage._id, contentPage })),
        ...asked(getChapterEndQuizzQuestions(chapter)),
      ];
    }),
);

/** What this session plays of its lesson, in order. */
export const getLiveSequence = (session: Maybe<LessonSession>, lesson: Maybe<Lesson>) =>
  getAllLessonContentsAndQuestions(lesson, canPlayAllContents(session));

/** -1 while no item is current. */
export function getContentDataIndex({ session, lesson }: { session: Maybe<LessonSession>; lesson: Maybe<Lesson> }) {
  // The chapter must match as well as the item. -1 also comes back when the current item is not
  // part of the sequence.
  const chapterId = session?.statusData?._currentChapterId;
  return chapterId
    ? getLiveSequence(session, lesson).findIndex((item) => item.chapterId === chapterId && isCurrent(session, item))
    : -1;
}

/**
 * Unlike `getContentDataIndex`, this compares the id of the item alone, without its chapter.
 */
export const isLiveFirstContent = (session: Maybe<LessonSession>, lesson: Maybe<Lesson>) =>
  isCurrent(session, getLiveSequence(session, lesson)[0]);

export const isLiveLastContent = (session: Maybe<LessonSession>, lesson: Maybe<Lesson>) =>
  isCurrent(session, getLiveSequence(session, lesson).at(-1));

/**
 * A content page has no `questionId`, so the comparison falls through to its own id.
 */
const isCurrent = (session: Maybe<LessonSession>, item: LiveItem | undefined) =>
  isCurrentId(session, item?.questionId ?? item?.contentPageId);

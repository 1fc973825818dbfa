/*
 * Works out which questions a drill can draw on and scores the answers given so far. Finished
 * lessons, all of them or just private ones, are flattened into questions by id, and these are
 * judged against the answers in the store. The selectors for the running drill then narrow the
 * pool to its own questions. Collecting and judging are memoised apart, so a new answer need not
 * flatten the lessons again.
 */
import type { Chapter } from '#/models/chapters/chapter';
import { getQuestions } from '#/models/chapters/chapterQuizzes';
import { compact, filterMap, toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Lesson } from '#/models/lessons/lesson';
import { isLessonPrivate } from '#/models/lessons/lessonFields';
import { getAllAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import type { Question } from '#/models/quizz/question';
import { isAnswerValid, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import type { ById, Id, Maybe } from '#/models/types';
import type { RootState } from '#/store/types';
import type { DrillAnswer } from './revisionSession';

/**
 * Carries its lesson and chapter along, so that a caller can tell where the question comes from
 * without searching for it.
 */
export type RevisionQuestion = Question & { readonly lesson: Lesson; readonly chapter: Chapter };

/** The questions that a drill can ask, and how the running drill has gone. */
export type RevisionPool<Questions = ById<RevisionQuestion>> = {
  readonly questions: Questions;
  readonly answers: ById<DrillAnswer>;
  readonly validatedAnswers: ById<DrillAnswer>;
  readonly nbCorrect: number;
  readonly pointsWon: number;
  /** From 0 to 100, not rounded. */
  readonly successRatio: number;
};

type OfGroup = { readonly state: RootState; readonly groupId?: Maybe<Id> };

/** Over every lesson that the learner has finished and whose chapters are loaded. */
export const availableQuizzes = (state: RootState) => getPool(state, getAllAchievedLessons(state));

/** Over the finished private lessons of one group, or of any when none is named. */
export const privateAvailableQuizzes = ({ state, groupId }: OfGroup) =>
  getPool(state, keepPrivateLessons(getAllAchievedLessons(state), groupId));

/** With the questions of the running drill, in its order. */
export const currentRevisionQuizzes = (state: RootState) =>
  toDrill(availableQuizzes(state), state.revision.questionIds);

export const currentPrivateRevisionQuizzes = (ofGroup: OfGroup) =>
  toDrill(privateAvailableQuizzes(ofGroup), ofGroup.state.revision.questionIds);

/** By id, the questions of these lessons that have a right answer. */
export const getQuizzes = ({
  lessonsAchieved,
  lessonsChapters,
}: {
  readonly lessonsAchieved: readonly Lesson[];
  readonly lessonsChapters: ById<readonly Chapter[]>;
}) => collectQuestions(lessonsAchieved, lessonsChapters);

const getPool = (state: RootState, lessons: readonly Lesson[]) =>
  judge(collectQuestions(lessons, state.lessonsChapters.chapters), state.revision.answers);

const collectQuestions = memo(
  (lessons: readonly Lesson[], chapters: ById<readonly Chapter[]>): ById<RevisionQuestion> => {
    const questions: Record<Id, RevisionQuestion> = {};
    for (const lesson of lessons) {
      for (const chapter of chapters[lesson._id] ?? []) {
        for (const question of getQuestions(chapter)) {
          // A question id that turns up twice keeps the lesson and chapter of its last occurrence.
          if (!isQuestionNeutral(question)) questions[question._id] = { ...question, lesson, chapter };
        }
      }
    }
    return questions;
  },
);

const judge = memo((questions: ById<RevisionQuestion>, answers: ById<DrillAnswer>): RevisionPool => {
  const validatedAnswers = filterMap(answers, ({ validated }) => validated);
  const given = toList(validatedAnswers);
  const nbCorrect = given.filter((answer) => isAnswerValid(questions[answer._questionId], answer)).length;
  // The base is the validated answers, not the questions of the drill: 3 right out of 4 validated
  // gives 75, however many questions are still open. Before the first one, 0 avoids a division by
  // zero.
  const successRatio = given.length > 0 ? (nbCorrect / given.length) * 100 : 0;
  return { questions, answers, validatedAnswers, nbCorrect, pointsWon: nbCorrect, successRatio };
});

/**
 * Replaces `questions` alone; the counts and the ratio carry over from the whole pool. An id whose
 * question is not in the pool is dropped, so the list can be shorter than `questionIds` and its
 * indexes can differ.
 */
const toDrill = memo(
  (pool: RevisionPool, questionIds: readonly Id[]): RevisionPool<readonly RevisionQuestion[]> => ({
    ...pool,
    questions: compact(questionIds.map((id) => pool.questions[id])),
  }),
);

const keepPrivateLessons = memo((lessons: readonly Lesson[], groupId: Maybe<Id>) =>
  lessons.filter((lesson) => {
    const groupIds = lesson._accessingUserGroupIds;
    // The group ids must be there even when no `groupId` is asked for: a private lesson without
    // that field is left out, while one with an empty list passes.
    return isLessonPrivate(lesson) && groupIds && (!groupId || groupIds.includes(groupId));
  }),
);

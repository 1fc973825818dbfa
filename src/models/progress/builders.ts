import { createFirstClientId, createNextClientId } from '#/models/ids';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import type { Lesson } from '#/models/lessons/lesson';
import { randomQuizzes } from '#/models/lessons/lessonQuestions';
import type { Answer, AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import type { QuizzName } from '#/models/quizz/quizz';
import { getRandomQuestions } from '#/models/quizz/quizzQuestions';
import type { Id, Maybe } from '#/models/types';
import { isInSameSession, type LessonActive } from './lessonActive';
import {
  findAnswer,
  getAnswers,
  doesUserHaveAnsweredAtleastOneQuestionInQuizz as hasAnyAnswer,
} from './recordedAnswers';

/** A new attempt with its own draw. The lesson must carry its chapters; a preview shows every question. */
export function createActiveLesson({
  user,
  lesson,
  lessonSessionId,
  integrationType,
}: {
  readonly user: { readonly _id?: Maybe<Id> };
  readonly lesson: Lesson;
  readonly lessonSessionId?: Maybe<Id>;
  readonly integrationType?: Maybe<IntegrationType>;
}): LessonActive {
  const clientId = createFirstClientId();
  const drawQuestions = integrationType === 'preview' ? [] : draw(lesson);
  return {
    cid: clientId,
    clientId,
    _userId: user._id ?? undefined,
    _lessonId: lesson._id,
    lessonVersion: lesson.version,
    entryQuizzAnswers: [],
    answers: [],
    ...(lessonSessionId && { _lessonSessionId: lessonSessionId }),
    ...(drawQuestions.length > 0 && { drawQuestions }),
  };
}

/** The attempt that follows `previous`. Only the learner and the lesson carry over. */
export function resetActiveLesson(lesson: Lesson, previous: LessonActive, lessonSessionId?: Maybe<Id>): LessonActive {
  const first = createActiveLesson({ user: { _id: previous._userId }, lesson, lessonSessionId });
  const clientId = isInSameSession(first, previous) ? createNextClientId(previous.clientId) : first.clientId;
  return { ...first, _lessonId: previous._lessonId, clientId, cid: clientId };
}

/**
 * An attempt that was begun before its lesson's chapters had come gets its draw here. Once a question is answered it is
 * too late: all of them count.
 */
export function withMissingDraw(lesson: Lesson, record: LessonActive): LessonActive {
  const { entryQuizzAnswers, answers, archivedEntryQuizzAnswers, archivedAnswers } = record;
  const given = [entryQuizzAnswers, answers, archivedEntryQuizzAnswers, archivedAnswers];
  if (record.drawQuestions?.length || record.achieved === 100 || given.some(hasAnyAnswer)) return record;
  const drawQuestions = draw(lesson);
  return drawQuestions.length > 0 ? { ...record, drawQuestions } : record;
}

/** The answer to store for these results. It keeps the time at which the question was first shown. */
export function buildQuizzNewAnswer({
  lessonActive,
  question,
  answerResults,
  quizzType,
}: {
  readonly lessonActive: Maybe<LessonActive>;
  readonly question: Question;
  readonly answerResults: readonly AnswerResult[];
  readonly quizzType: QuizzName;
}): Answer {
  const earlier = findAnswer(getAnswers(lessonActive, quizzType), question._id);
  return { ...earlier, _questionId: question._id, results: [...answerResults] };
}

const draw = (lesson: Lesson) =>
  randomQuizzes(lesson)
    .flatMap((quizz) => getRandomQuestions(quizz, quizz.questionNumber ?? 0))
    .map(({ _id }) => _id);

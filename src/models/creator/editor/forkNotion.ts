import { createLocalId } from '#/models/authoring/lessonFactories';
import type { Chapter } from '#/models/chapters/chapter';
import type { Quizz } from '#/models/quizz/quizz';
import { change } from './change';

/** A copy in which the chapter and its questions are new to the server. Its pages and choices keep their ids. */
export const forkNotion = (chapter: Omit<Chapter, '_id'>): Chapter =>
  change<Chapter>(
    { ...chapter, _id: createLocalId() },
    { entryQuizz: forkQuizz(chapter.entryQuizz), quizz: forkQuizz(chapter.quizz) },
  );

const forkQuizz = (quizz: Quizz | undefined) =>
  quizz?.questions
    ? { ...quizz, questions: quizz.questions.map((question) => ({ ...question, _id: createLocalId() })) }
    : quizz;

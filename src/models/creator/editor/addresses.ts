/*
 * Finds or changes one part of a lesson from its address: a chapter, a page, a quiz or a question.
 * Each writer wraps its change in that of the part around it, up to `withChapter`, which rebuilds
 * the lesson as a copy. Indexes follow `replaceAt`: one past the end appends, and a negative one
 * changes nothing.
 */
import type { Chapter, Notion } from '#/models/chapters/chapter';
import { getPage } from '#/models/chapters/chapterPages';
import type { KeyPath } from '#/models/helpers/keyPaths';
import type { Question } from '#/models/quizz/question';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import type { CreatorLesson } from '../creatorLesson';
import { type Change, change, changeAt, replaceAt } from './change';
import { ensureQuestionExist, ensureQuizzExists } from './guards';

export type ChapterAddress = { readonly lesson: CreatorLesson; readonly notionIndex: number };

/** Page 0, or none, is the chapter itself; page n is `contentPages[n - 1]`. */
export type PageAddress = ChapterAddress & { readonly contentPageIndex?: number };

export type QuizzAddress = ChapterAddress & { readonly quizzName: QuizzName };

export type QuestionAddress = QuizzAddress & { readonly questionIndex: number };

/**
 * Chapter 3 with page 2 gives `['chapters', 3, 'contentPages', 1]`, and with page 0 `['chapters',
 * 3]`.
 */
export const getNotionSelector = (notionIndex: number, contentPageIndex?: number): KeyPath =>
  contentPageIndex ? ['chapters', notionIndex, 'contentPages', contentPageIndex - 1] : ['chapters', notionIndex];

export const getNotion = (lesson: CreatorLesson | undefined, notionIndex: number, contentPageIndex?: number) =>
  getPage(lesson?.chapters?.[notionIndex], contentPageIndex);

// Each gives the lesson with one of its parts changed, and makes that part where it is missing.

export const withChapter = ({ lesson, notionIndex }: ChapterAddress, how: Change<Chapter>): CreatorLesson => ({
  ...lesson,
  chapters: changeAt(lesson.chapters, notionIndex, how),
});

export function withPage(address: PageAddress, how: Change<Notion>) {
  const { contentPageIndex } = address;
  // Page 0 must stop here: further down it would become index -1, which `replaceAt` ignores, and
  // the edit would be lost.
  if (!contentPageIndex) return withChapter(address, how);
  return withChapter(address, ({ contentPages }) => ({
    contentPages: changeAt(contentPages, contentPageIndex - 1, how),
  }));
}

/**
 * The quiz is filled in before `how` runs, so a function receives a default quiz, not an empty
 * record, when the chapter has none.
 */
export const withQuizz = (address: QuizzAddress, how: Change<Quizz>) =>
  withChapter(address, (chapter) => ({
    [address.quizzName]: change(ensureQuizzExists(chapter[address.quizzName]), how),
  }));

/**
 * With two questions, index 7 adds the new one as the third, so its place can differ from the
 * address.
 */
export const withQuestion = (address: QuestionAddress, how: Change<Question>) =>
  withQuizz(address, ({ questions }) => ({
    questions: replaceAt(questions, address.questionIndex, (question) => change(ensureQuestionExist(question), how)),
  }));

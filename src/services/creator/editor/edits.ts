import type { Chapter, Notion } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import {
  type PageAddress,
  type QuestionAddress,
  type QuizzAddress,
  withChapter,
  withPage,
  withQuestion,
  withQuizz,
} from '#/models/creator/editor/addresses';
import { type Change, change } from '#/models/creator/editor/change';
import type { Question } from '#/models/quizz/question';
import type { Quizz, QuizzName } from '#/models/quizz/quizz';
import { updateLocalLesson } from './updateLocalLesson';

// The shapes of the editor's actions. Each is given what its own arguments change in one part of a lesson, and puts
// the address of that part in front of them:
//
//   const addASlide = onPage(() => ({ slideshow }) => ({ slideshow: append(slideshow, createDefaultSlide()) }));
//   dispatch(addASlide(lesson, notionIndex, contentPageIndex));

type Describe<Args extends unknown[], Part> = (...args: Args) => Change<Part>;

export const onLesson =
  <Args extends unknown[]>(describe: Describe<Args, CreatorLesson>) =>
  (lesson: CreatorLesson, ...args: Args) =>
    updateLocalLesson(change(lesson, describe(...args)));

export const onChapter =
  <Args extends unknown[]>(describe: Describe<Args, Chapter>) =>
  (lesson: CreatorLesson, notionIndex: number, ...args: Args) =>
    updateLocalLesson(withChapter({ lesson, notionIndex }, describe(...args)));

export const onPage =
  <Args extends unknown[]>(describe: Describe<Args, Notion>) =>
  (lesson: CreatorLesson, notionIndex: number, contentPageIndex: number | undefined, ...args: Args) =>
    updateLocalLesson(withPage({ lesson, notionIndex, contentPageIndex }, describe(...args)));

export const onQuizz =
  <Args extends unknown[]>(describe: Describe<Args, Quizz>) =>
  (lesson: CreatorLesson, notionIndex: number, quizzName: QuizzName, ...args: Args) =>
    updateLocalLesson(withQuizz({ lesson, notionIndex, quizzName }, describe(...args)));

export const onQuestion =
  <Args extends unknown[]>(describe: Describe<Args, Question>) =>
  (lesson: CreatorLesson, notionIndex: number, quizzName: QuizzName, questionIndex: number, ...args: Args) =>
    updateLocalLesson(withQuestion({ lesson, notionIndex, quizzName, questionIndex }, describe(...args)));

/** The same, for the actions that take the question's index before the quiz's name. */
export const onQuestionIndexFirst =
  <Args extends unknown[]>(describe: Describe<Args, Question>) =>
  (lesson: CreatorLesson, notionIndex: number, questionIndex: number, quizzName: QuizzName, ...args: Args) =>
    onQuestion(describe)(lesson, notionIndex, quizzName, questionIndex, ...args);

// For the actions that take one record, with the address among its fields

export const atLesson = at(({ lesson }: { lesson: CreatorLesson }, how: Change<CreatorLesson>) => change(lesson, how));
export const atPage = at<PageAddress, Notion>(withPage);
export const atQuizz = at<QuizzAddress, Quizz>(withQuizz);
export const atQuestion = at<QuestionAddress, Question>(withQuestion);

/** Describes the setting of one field: `onLesson(set('rank'))`. */
export const setterOf =
  <Part>() =>
  <Field extends keyof Part>(field: Field) =>
  (value: Part[Field]) => {
    const fields: Partial<Part> = {};
    fields[field] = value;
    return fields;
  };

function at<Address, Part>(withPart: (address: Address, how: Change<Part>) => CreatorLesson) {
  return <Fields>(describe: (fields: Fields) => Change<Part>) =>
    (args: Address & Fields) =>
      updateLocalLesson(withPart(args, describe(args)));
}

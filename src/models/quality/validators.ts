import type { FlashCard, Slide } from '#/models/chapters/pageContents';
import { toList } from '#/models/helpers/collections';
import { type Choice, type Gap, IGapType } from '#/models/quizz/question';
import type { QuizzName } from '#/models/quizz/quizz';
import type { PageDraft } from './chapterChecks';
import { size } from './check';
import type { LessonDraft } from './lessonChecks';
import type { QuestionDraft } from './questions/questionChecks';
import { getQuestionQualityReport } from './questions/questionReport';
import { isReportValid } from './reportLine';
import { getChapterQualityReport, getLessonQualityReport, getQuizzQualityReport } from './reports';

type Choices = readonly Choice[] | undefined;

/** A card's or a slide's text must be longer than this. */
const SHORT_TEXT_LENGTH = 5;

export const isLessonValid = (lesson: LessonDraft) => isReportValid(getLessonQualityReport(lesson));

export const isChapterValid = (
  chapter: PageDraft,
  chapterIndex?: number,
  contentPageIndex?: number,
  isSubChapter?: boolean,
) => isReportValid(getChapterQualityReport({ chapter, chapterIndex, contentPageIndex, isSubChapter }));

export const isQuizzValid = (chapter: PageDraft, chapterIndex: number, quizzKey: QuizzName) =>
  isReportValid(getQuizzQualityReport({ chapter, chapterIndex, quizzKey }));

/** Judges the question on its own: the rules of a diagnostic around it do not apply. */
export const isQuestionValid = (question: QuestionDraft | null | undefined, questionIndex?: number) =>
  isReportValid(getQuestionQualityReport({ question, questionIndex }));

export function isGapValid(gap: Partial<Gap> | null | undefined): boolean {
  if (!gap?.tag) return false;
  if (gap.type === IGapType.FREE_TEXT) return gap.freeText?.acceptedAnswers?.every(({ value }) => value) ?? false;
  const choices = toList(gap.choices);
  return choices.length > 1 && choices.some(({ good }) => good) && choices.every(({ label }) => label);
}

export const isFlashCardValid = ({ frontContent, backContent }: FlashCard) =>
  size(frontContent?.text) > SHORT_TEXT_LENGTH && size(backContent?.text) > SHORT_TEXT_LENGTH;

export const isSlideValid = ({ value, icons }: Slide) => size(value) > SHORT_TEXT_LENGTH || size(icons) > 0;

export const quizzAnswersValid = (choices: Choices) => toList(choices).every(({ name }) => name);

export const quizzAnswersImagesValid = (choices: Choices) => toList(choices).every(({ icons }) => size(icons) > 0);

/** Gives the first right choice. */
export const quizzHasCorrectAnswer = (choices: Choices) => choices?.find(({ good }) => good);

export const generalInfosCompleted = (lesson: LessonDraft) =>
  [lesson.title, lesson.level, lesson.summary, lesson.category, lesson.visibility].every(Boolean) &&
  size(lesson._accessingUserGroupIds) + size(lesson._accessingTrackIds) > 0;

export const LessonValidators = {
  isLessonValid,
  isChapterValid,
  isQuizzValid,
  isQuestionValid,
  isQuestionChoicesValid: quizzAnswersValid,
};

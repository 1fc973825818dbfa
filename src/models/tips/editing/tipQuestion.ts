import type { Question } from '#/models/quizz/question';
import type { Tip } from '../tip';
import { getTipQuizz } from '../tipContent';
import { createNewTip } from '../tipFactories';

/** Without a tip, a new video tip. */
export const ensureTipEntryQuizzQuestionsExist = (tip: Tip = createNewTip()) =>
  getTipQuizz(tip)?.questions ? tip : withQuestions(tip, []);

export function getTipsWithEditedQuestion(tip: Tip, question?: Question, index = 0) {
  if (!question) return tip;
  const questions = [...(getTipQuizz(tip)?.questions ?? [])];
  questions.splice(index, 1, question);
  return withQuestions(tip, questions);
}

const withQuestions = (tip: Tip, questions: readonly Question[]): Tip => ({
  ...tip,
  notion: { ...tip.notion, quizz: { ...getTipQuizz(tip), questions } },
});

import { createDefaultQuestion } from '#/models/authoring/questionFactories';
import { type Choice, QUESTION_TYPES, type Question } from '#/models/quizz/question';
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

/** Takes the place of the tip's question. Nothing takes it away. */
export function getTipWithQuestion(tip: Tip, question: Question | undefined) {
  if (question) return getTipsWithEditedQuestion(ensureTipEntryQuizzQuestionsExist(tip), question);
  return withQuestions(tip, getTipQuizz(tip)?.questions?.slice(1) ?? []);
}

/** The number of right answers decides whether one or several can be given. */
export function getQuestionWithChoices(question: Question, choices: readonly Choice[]): Question {
  const goodCount = choices.filter(({ good }) => good).length;
  if (question.type === QUESTION_TYPES.SIMPLE && goodCount > 1) {
    return { ...question, choices, type: QUESTION_TYPES.MULTIPLE };
  }
  if (question.type === QUESTION_TYPES.MULTIPLE && goodCount === 1) {
    return { ...question, choices, type: QUESTION_TYPES.SIMPLE };
  }
  return { ...question, choices };
}

/** A question that has answers keeps its title without them. One that has none starts anew. */
export function getQuestionOfType(question: Partial<Question> | undefined, type: Question['type']): Question {
  const { choices, ...kept } = question ?? {};
  return { ...createDefaultQuestion(), ...(choices?.length ? kept : {}), type };
}

const withQuestions = (tip: Tip, questions: readonly Question[]): Tip => ({
  ...tip,
  notion: { ...tip.notion, quizz: { ...getTipQuizz(tip), questions } },
});

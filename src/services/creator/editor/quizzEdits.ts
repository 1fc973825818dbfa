/*
 * Edits a chapter's quiz as a whole: its type, its settings and the list of its questions.
 * `onQuizz` edits take loose values and `atQuizz` edits one object; both give changed fields, or a
 * function from the present quiz to them. Creating or replacing a quiz bypasses these wrappers and
 * writes a complete quiz into the chapter. The question edits give a new `questions` list and
 * leave the old one as it was, and some touch the quiz's type or lives along with it.
 */
import { createDefaultQuestion } from '#/models/authoring/questionFactories';
import { type QuizzAddress, withChapter } from '#/models/creator/editor/addresses';
import { replaceAt } from '#/models/creator/editor/change';
import { addToList, append, removeFromList, reorderList } from '#/models/creator/editor/lists';
import { toQuizzType } from '#/models/creator/editor/quizzTypes';
import { QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { QUIZZ_TYPES, type Quizz, type QuizzType } from '#/models/quizz/quizz';
import { atQuizz, onQuizz, setterOf } from './edits';
import { updateLocalLesson } from './updateLocalLesson';

const set = setterOf<Quizz>();

export const updateQuizzType = onQuizz(toQuizzType);
export const updateQuizzRandom = onQuizz(set('random'));
export const updateQuizzQuestionNumber = onQuizz(set('questionNumber'));
export const updateQuizzLifeNumber = onQuizz(set('lifeNumber'));
export const updateQuizzMaxDelay = atQuizz(({ delay }: { delay?: number }) => ({ maxDelay: delay }));

/**
 * The quiz's name is the chapter's field name. What is stored there is the given object, so
 * settings missing from it are not taken over from the former quiz.
 */
export const replaceQuizz = ({ quizz, ...address }: QuizzAddress & { quizz: Quizz }) =>
  updateLocalLesson(withChapter(address, { [address.quizzName]: quizz }));

/**
 * The quiz has just a type and questions: a former quiz's random order or number of lives does not
 * carry over.
 */
export const createQuizzFromQuestionList = ({
  questionList,
  type = QUIZZ_TYPES.QUESTION_LIST,
  ...address
}: QuizzAddress & { questionList: readonly Question[]; type?: QuizzType }) =>
  replaceQuizz({ ...address, quizz: { type, questions: questionList } });

/** Its id and its other settings stay, for when it is filled again. */
export const removeQuizz = atQuizz(() => ({
  type: undefined,
  questions: undefined,
  random: undefined,
  questionNumber: undefined,
  diagnostic: undefined,
}));

// Its questions

type Placed = { questionIndex: number; question: Question };

/**
 * The default question is made from the quiz it joins. Without `withTwoLives` the present
 * `lifeNumber` is not touched.
 */
export const addQuestionToQuizz = onQuizz((withTwoLives?: boolean) => (quizz) => ({
  questions: append(quizz.questions, createDefaultQuestion(quizz)),
  ...(withTwoLives && { lifeNumber: 2 }),
}));

/** They take the place of a last question that was never written. */
export const addQuestionsToQuizz = onQuizz((added: readonly Question[]) => ({ questions }) => {
  // Only the last question is looked at. Adding B and C to A and an untitled simple question gives
  // A, B, C; an untitled question of another type would stay.
  const last = questions?.at(-1);
  const isPlaceholder = last?.type === QUESTION_TYPES.SIMPLE && !last.title;
  return { questions: append(isPlaceholder ? questions?.slice(0, -1) : questions, ...added) };
});

/**
 * Inserts, so the questions from that index on move up; the next edit overwrites the one at the
 * index.
 */
export const addQuestionAtIndexInQuizz = atQuizz(({ questionIndex, question }: Placed) => ({ questions }) => ({
  questions: addToList(questions, questionIndex, question),
}));

export const replaceQuestionAtIndexInQuizz = atQuizz(({ questionIndex, question }: Placed) =>
  putQuestion(questionIndex, question),
);

export const updateLessonFreeNumberQuestionAnswer = onQuizz(putQuestion);

/** A quiz that loses its last question has no type any more. */
export const removeQuizzQuestion = onQuizz((index: number) => (quizz) => {
  // Removing the only question gives an empty list and clears the type. While one is left, the
  // type is not mentioned and so stays.
  const questions = removeFromList(quizz.questions, index);
  return questions.length > 0 ? { questions } : { questions, type: undefined };
});

export const moveQuestion = onQuizz((from: number, to: number) => ({ questions }) => ({
  questions: reorderList(questions, from, to),
}));

/** Despite the name, a move. */
export const swapQuestion = moveQuestion;

/**
 * The old question is ignored, not merged, so the new one must be complete. This is a hoisted
 * declaration because `onQuizz(putQuestion)` above needs it while the module loads.
 */
function putQuestion(index: number, question: Question) {
  return ({ questions }: Quizz) => ({ questions: replaceAt(questions, index, () => question) });
}

import { useEffect, useState } from 'react';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { QUIZZ_TYPES, type Quizz } from '#/models/quizz/quizz';
import { getFirstUnansweredQuizzQuestion, isQuizzCompleted } from '#/models/quizz/quizzProgress';
import { selectedQuestions } from '#/models/quizz/quizzQuestions';
import { getCurrentLessonActive } from '#/services/active-lessons/progressActions';
import { useAppDispatch } from '#/store/hooks';

type Options = {
  readonly lesson: Lesson;
  readonly lessonActive: LessonActive | undefined;
  readonly quizz: Quizz | undefined;
  /** The question that the route asks for. At first, 0 stands for the first one without an answer. */
  readonly questionIndex: number | undefined;
  readonly onEnd: () => void;
};

let controlIndex: ((index: number) => void) | null = null;

/** Shows another question of the quiz that was opened last. */
export const getControlIndexFunction = () => controlIndex;

/** Which question is shown, and which comes after it: the next in a review, else the first without an answer. */
export function useQuestionOrder({ lesson, lessonActive, quizz, questionIndex, onEnd }: Options) {
  const dispatch = useAppDispatch();
  const questions = selectedQuestions(quizz, lessonActive);
  const isReview = isAchieved(lesson, lessonActive);
  const routeIndex = questions[questionIndex ?? -1] ? questionIndex : undefined;

  // By its id: what arrives from another device can change which questions count.
  const [currentId, setCurrentId] = useState(
    () => questions[routeIndex || Math.max(getFirstUnansweredQuizzQuestion(quizz, lessonActive), 0)]?._id,
  );
  const currentIndex = Math.max(
    questions.findIndex(({ _id }) => _id === currentId),
    0,
  );
  const setCurrentIndex = (index: number) => setCurrentId(questions[index]?._id);
  const [showDiagResults, setShowDiagResults] = useState(() => !isReview && isDiagnosticDone(quizz, lessonActive));
  const [followedIndex, setFollowedIndex] = useState(routeIndex);
  if (routeIndex !== followedIndex) {
    setFollowedIndex(routeIndex);
    if (routeIndex !== undefined) setCurrentIndex(routeIndex);
  }

  useEffect(() => {
    controlIndex = setCurrentIndex;
  });

  const moveOn = (requested?: number) => {
    if (quizz?.type === QUIZZ_TYPES.EVALUATION) return;
    const record = dispatch(getCurrentLessonActive(lessonActive));
    const next = requested ?? (isReview ? currentIndex + 1 : getFirstUnansweredQuizzQuestion(quizz, record));
    const question = selectedQuestions(quizz, record)[next];
    if (question) return setCurrentId(question._id);
    if (!showDiagResults && isDiagnosticDone(quizz, record)) return setShowDiagResults(true);

    onEnd();
    // On a large screen a review goes round, and may come straight back to this quiz.
    if (isReview) {
      setCurrentIndex(0);
      setShowDiagResults(false);
    }
  };

  return { questions, currentIndex, setCurrentIndex, showDiagResults, moveOn };
}

const isDiagnosticDone = (quizz: Quizz | undefined, record: LessonActive | undefined) =>
  quizz?.type === QUIZZ_TYPES.DIAGNOSTIC && isQuizzCompleted(quizz, record);

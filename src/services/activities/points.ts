import { END_QUIZZ_POINTS, ENTRY_QUIZZ_POINTS, POINTS_SUCCESS_LESSON } from '#/models/activities/points';
import { ADD_POINTS_FOR_CORRECT_ANSWER, ADD_POINTS_SUCCESS_LESSON } from '#/store/ActionTypes';

/** For a right answer in the chapter's quiz of that name. */
export const addQuizzPoints = (quizzName: string | undefined) =>
  quizzName === 'entryQuizz' ? addEntryQuizzPoints() : addEndQuizzPoints();

export const addEntryQuizzPoints = () => addAnswerPoints(ENTRY_QUIZZ_POINTS);

export const addEndQuizzPoints = () => addAnswerPoints(END_QUIZZ_POINTS);

export const addPointsForLessonSuccess = () =>
  ({ type: ADD_POINTS_SUCCESS_LESSON, points: POINTS_SUCCESS_LESSON }) as const;

const addAnswerPoints = (points: number) => ({ type: ADD_POINTS_FOR_CORRECT_ANSWER, points }) as const;

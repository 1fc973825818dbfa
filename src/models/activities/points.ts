/**
 * Point amounts as separate constants, so equal ones can change independently.
 */
export const ENTRY_QUIZZ_POINTS = 5;
export const END_QUIZZ_POINTS = 10;
export const POINTS_SUCCESS_LESSON = 10;

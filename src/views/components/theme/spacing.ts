/** The inner spacing of the comments on a lesson's start page. */
export const LESSON_START_COMMENTS_PADDING = 10;

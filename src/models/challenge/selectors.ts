import type { Chapter } from '#/models/chapters/chapter';
import { memo } from '#/models/helpers/memo';
import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { getNextAvailableLesson, getStartableLessons } from '#/models/lessons/lists/learnerLessons';
import { getChaptersByLesson } from '#/models/lessons/selectors';
import type { ById } from '#/models/types';
import type { RootState } from '#/store/types';

/** What a timed challenge plays first, or after that lesson. */
export const getNextChallengeLesson = (state: RootState, after?: Lesson) =>
  getNextAvailableLesson(
    leaveOutEmpty(getStartableLessons(state), getChaptersByLesson(state)),
    after,
    getPreferedLocale(state),
  );

/** Chapters that have yet to come may still be many. */
const leaveOutEmpty = memo((lessons: Lessons, chapters: ById<readonly Chapter[]>) =>
  lessons.filter(({ _id }) => chapters[_id]?.length !== 0),
);

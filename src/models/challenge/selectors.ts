import type { Chapter } from '#/models/chapters/chapter';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { getNextAvailableLesson, getStartableLessons } from '#/models/lessons/lists/learnerLessons';
import { getChaptersByLesson } from '#/models/lessons/selectors';
import type { ById, Id } from '#/models/types';
import type { RootState } from '#/store/types';

/** A server that refuses this many is in trouble itself, and need not be asked for all the others. */
const MAX_REFUSED = 5;

/** What a timed challenge plays first, or after that lesson. `refused` are those whose chapters can't be had. */
export const getNextChallengeLesson = (state: RootState, after?: Lesson, refused: readonly Id[] = EMPTY_LIST) =>
  getNextAvailableLesson(
    leaveOutEmpty(getStartableLessons(state), getChaptersByLesson(state), refused),
    after,
    getPreferedLocale(state),
  );

/** Chapters that have yet to come may still be many. Some lessons carry theirs themselves. */
const leaveOutEmpty = memo((lessons: Lessons, stored: ById<readonly Chapter[]>, refused: readonly Id[]) => {
  const mayCome = (lessonId: Id) => refused.length < MAX_REFUSED && !refused.includes(lessonId);
  return lessons.filter(({ _id, chapters }) =>
    stored[_id] ? stored[_id].length > 0 : Boolean(chapters?.length) || mayCome(_id),
  );
});

import { getAllUserUncompletedBattles } from '#/models/battles/selectors';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { getOwnBadgesNotAknowledged } from '#/models/profile/badges';
import type { RootState } from '#/store/types';

export const countBadgesToSee = (state: RootState) => getOwnBadgesNotAknowledged(state).length;

/** One whose lesson is out of reach can't be played any more. */
export const countUncompletedBattles = (state: RootState) =>
  getAllUserUncompletedBattles(state, state.userProfile._id).filter(({ _lessonId }) =>
    getLessonFromId(state, _lessonId),
  ).length;

import { getAllUserUncompletedBattles } from '#/models/battles/selectors';
import { getOwnBadgesNotAknowledged } from '#/models/profile/badges';
import type { RootState } from '#/store/types';

export const countBadgesToSee = (state: RootState) => getOwnBadgesNotAknowledged(state).length;

export const countUncompletedBattles = (state: RootState) =>
  getAllUserUncompletedBattles(state, state.userProfile._id).length;

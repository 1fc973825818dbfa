import { getFilters } from '#/models/app-context/filters';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { getFluxUserGroups } from '#/models/user/communities';
import type { RootState } from '#/store/types';

/** None for the main feed, which also stands in for a community that the learner has left. */
export function getCurrentCommunity(state: RootState) {
  const { groupId } = getFilters(state, FILTER_KEYS.FEED);
  return getFluxUserGroups(state).find(({ _id }) => _id === groupId);
}

import { getFilters } from '#/models/app-context/filters';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import type { UserGroup } from '#/models/user/userGroup';
import type { RootState } from '#/store/types';
import {
  canUserPostParticularTipsInMasterFeed,
  getFeedUserGroupsWhereUserCanPostParticularTips,
} from '../postingRights';
import type { Tip } from '../tip';
import { TIPS_TYPE } from '../tipsEnums';

/**
 * The group that a tip is about to be published in: its own, else the one whose feed the home shows. None stands for
 * the main feed, which only those get who may post there.
 */
export function getProposedGroup(state: RootState, { tipsType = TIPS_TYPE.TIPS, ...tip }: Tip): UserGroup | undefined {
  const groups = getFeedUserGroupsWhereUserCanPostParticularTips(state, tipsType);
  const ownGroup = tip._accessingUserGroupIds?.map((id) => groups[id]).find(Boolean);
  const shownGroup = groups[getFilters(state, FILTER_KEYS.FEED).groupId ?? ''];
  if (ownGroup || shownGroup) return ownGroup ?? shownGroup;
  return canUserPostParticularTipsInMasterFeed(state, tipsType) ? undefined : Object.values(groups)[0];
}

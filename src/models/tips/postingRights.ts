import { canUseTipsVideo } from '#/models/app-context/memberOptions';
import type { TipsTypeConfig } from '#/models/design/memberConfig';
import { getFeedConfig, getMainFeedEnabled, getUgcConfig, isUgcEnabled } from '#/models/design/selectors';
import { isMasterFeedEnabled } from '#/models/feed/access';
import { indexBy } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id } from '#/models/types';
import { getFluxUserGroups } from '#/models/user/communities';
import { getGroupById, isOpenToUser } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';
import { TIPS_TYPE, type TipsType } from './tipsEnums';

type Posting = { state: RootState; tipsType: TipsType; onlyFeed?: boolean; communityId?: Id };

/** With `onlyFeed`: in that community or, without one, in the main feed. Otherwise: at all. */
export function canUserPostTipsType({ state, tipsType, onlyFeed, communityId }: Posting) {
  if (tipsType === TIPS_TYPE.TIPS && !canUseTipsVideo(state)) return false;
  if (!onlyFeed) return canUserPostTipsTypeGlobally(state, tipsType);
  return communityId
    ? canUserPostTipsTypeInParticularFeed(state, communityId, tipsType)
    : canUserPostParticularTipsInMasterFeed(state, tipsType);
}

// The organisation's rules

/** Whether the organisation lets this learner post tips of at least one type. */
export const canUserPostAnyTipsGlobally = (state: RootState) =>
  isUgcEnabled(state) && getOrganisationRules(state).some((rule) => rule.isTipTypeEnabled);

/** Does not ask whether the organisation allows tips at all. */
export const canUserPostTipsTypeGlobally = (state: RootState, tipsType: TipsType) =>
  !!getOrganisationRule(state, tipsType)?.isTipTypeEnabled;

/** A tip of this type is published only once it has been moderated. */
export const tipsRequireValidation = (state: RootState, tipsType: TipsType | undefined) =>
  !!getOrganisationRule(state, tipsType)?.requireValidation;

// The feeds' rules, which can only narrow the organisation's

/** In that community or, without one, in the main feed. */
export const canUserPostTipsInSomeFeed = (state: RootState, communityId?: Id) =>
  communityId ? canUserPostAnyTipsInParticularFeed(state, communityId) : canUserPostAnyTipsInMasterFeed(state);

/** Does not ask whether the learner sees the main feed. */
export const canUserPostAnyTipsInMasterFeed = (state: RootState) =>
  canUserPostAnyTipsGlobally(state) &&
  getMainFeedEnabled(state) &&
  isAllowedByFeed(state, getFeedConfig(state)?.tipsTypeConfig);

export const canUserPostParticularTipsInMasterFeed = (state: RootState, tipsType: TipsType) =>
  canUserPostTipsTypeGlobally(state, tipsType) &&
  isMasterFeedEnabled(state) &&
  isAllowedByFeed(state, getFeedConfig(state)?.tipsTypeConfig, tipsType);

export const canUserPostAnyTipsInParticularFeed = (state: RootState, communityId: Id) =>
  canUserPostAnyTipsGlobally(state) && isAllowedByFeed(state, getCommunityRules(state, communityId));

export const canUserPostTipsTypeInParticularFeed = (state: RootState, communityId: Id, tipsType: TipsType) =>
  canUserPostTipsTypeGlobally(state, tipsType) &&
  isAllowedByFeed(state, getCommunityRules(state, communityId), tipsType);

/** The learner's communities that have this type switched on, or any type without one. By id. No other rule is asked. */
export const getFeedUserGroupsWhereUserCanPostParticularTips = createSelector(
  [getFluxUserGroups, (_: RootState, tipsType?: TipsType) => tipsType],
  (communities, tipsType) =>
    indexBy(
      communities.filter(({ fluxCommunityConfig }) =>
        fluxCommunityConfig?.tipsTypeConfig?.some((rule) => rule.isTipTypeEnabled && isAbout(rule, tipsType)),
      ),
      '_id',
    ),
);

export const getFeedUserGroupsWhereUserCanPost = (state: RootState) =>
  getFeedUserGroupsWhereUserCanPostParticularTips(state);

/** Those that apply to the learner. */
const getOrganisationRules = (state: RootState) =>
  getUgcConfig(state)?.tipsTypeConfig?.filter((rule) => isOpenToUser(state, rule._restrictedUserGroupIds)) ?? [];

const getOrganisationRule = (state: RootState, tipsType: TipsType | undefined) =>
  getOrganisationRules(state).find((rule) => rule.tipType === tipsType);

function getCommunityRules(state: RootState, communityId: Id) {
  const config = getGroupById(state, communityId)?.fluxCommunityConfig;
  return config?.ugcEnabled ? config.tipsTypeConfig : undefined;
}

/** Unlike the organisation's, a feed's rule that names groups goes by them alone, whether it is switched on or not. */
const isAllowedByFeed = (state: RootState, rules: readonly TipsTypeConfig[] | undefined, tipsType?: TipsType) =>
  !!rules?.some(
    (rule) =>
      isAbout(rule, tipsType) &&
      (rule._restrictedUserGroupIds?.length
        ? isOpenToUser(state, rule._restrictedUserGroupIds)
        : rule.isTipTypeEnabled),
  );

const isAbout = (rule: TipsTypeConfig, tipsType: TipsType | undefined) => !tipsType || rule.tipType === tipsType;

/*
 * Builds an app state from a design, an answer with three groups and a feed filter, then checks
 * which group `getProposedGroup` offers for one information tip. The rows vary the tip's own
 * groups, the group whose feed is shown and whether the main feed is enabled. Together they fix
 * the order of preference: own group, shown group, main feed, first open group.
 */
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { FETCH_USER_GROUPS, INIT_DESIGN } from '#/store/ActionTypes';
import { UPDATE_FILTER } from '#/store/action-types/AppContextActionTypes';
import { answered, configOf, stateAfter } from '#test/stateAfter';
import { getProposedGroup } from './audience';

const tipsTypeConfig = [{ tipType: 'information', isTipTypeEnabled: true }];
const community = (_id: string, rules = tipsTypeConfig) => ({
  _id,
  fluxCommunity: true,
  fluxCommunityConfig: { ugcEnabled: true, tipsTypeConfig: rules },
});
/**
 * `closed` has no tip rules, so it can never be proposed. It stands first on purpose: the last row
 * expects `sales`, which proves that "the first one" is taken from the groups that accept the tip.
 */
const GROUPS = [community('closed', []), community('sales'), community('care')];

it.each([
  ['its own, whatever the home shows', ['care'], 'sales', true, 'care'],
  ['that of the home', [], 'care', true, 'care'],
  ['that of the home, when its own takes no tip any more', ['closed'], 'care', true, 'care'],
  ['none, for the main feed', [], undefined, true, undefined],
  ['none, when that of the home takes no tip', [], 'closed', true, undefined],
  ['the first one, without a main feed', [], 'closed', false, 'sales'],
])('the group proposed for a tip is %s', (_, _accessingUserGroupIds, shown, mainFeedEnabled, expected) => {
  const socialLearningConfig = {
    ugcConfig: { ugcEnabled: true, tipsTypeConfig },
    feedConfig: { mainFeedEnabled, tipsTypeConfig },
  };
  const state = stateAfter(
    { type: INIT_DESIGN, design: configOf('own', { socialLearningConfig }) },
    answered(FETCH_USER_GROUPS, { results: GROUPS }),
    { type: UPDATE_FILTER, filterKey: FILTER_KEYS.FEED, filter: 'groupId', value: shown ?? null },
  );
  const tip = { cid: 'tip', tipsType: 'information', _accessingUserGroupIds } as const;
  expect(getProposedGroup(state, tip)?._id).toBe(expected);
});

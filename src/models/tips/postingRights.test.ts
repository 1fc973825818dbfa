/*
 * Checks which tips a learner may post and where, by building a store state from a few switches
 * and questioning the posting rights about it. `OPEN` allows everything, and each case overrides
 * part of it through `stateWith`, which passes the configuration and the learner's community to
 * the store as actions. The table spells the answers as letters; the tests after it cover a
 * missing configuration, moderation and the list of communities.
 */
import type { SocialLearningConfig, TipsTypeConfig } from '#/models/design/memberConfig';
import { FETCH_USER_GROUPS, INIT_DESIGN } from '#/store/ActionTypes';
import { answered, configOf, stateAfter } from '#test/stateAfter';
import {
  canUserPostAnyTipsGlobally,
  canUserPostTipsInSomeFeed,
  canUserPostTipsType,
  getFeedUserGroupsWhereUserCanPost,
  getFeedUserGroupsWhereUserCanPostParticularTips,
  tipsRequireValidation,
} from './postingRights';

/**
 * Each rule requires validation, which the moderation test below counts on. Without group ids the
 * list is empty, and the rule is open to everybody.
 */
const rule = (isTipTypeEnabled: boolean, ...groupIds: string[]): TipsTypeConfig => ({
  tipType: 'tips',
  isTipTypeEnabled,
  requireValidation: true,
  _restrictedUserGroupIds: groupIds,
});

/** Everything is allowed, to a learner of the community "mine". */
const OPEN = {
  ugcEnabled: true,
  organisation: rule(true),
  mainFeedEnabled: true,
  mainFeedReaders: [] as string[],
  feeds: rule(true),
  isCommunityOpen: true,
  memberOptions: ['tips'],
};

function stateWith(changes: Partial<typeof OPEN>) {
  // A change replaces a whole field, so a case that gives `feeds` replaces that entire rule.
  // `rest` is left with `isCommunityOpen` and `memberOptions`.
  const { ugcEnabled, organisation, mainFeedEnabled, mainFeedReaders, feeds, ...rest } = { ...OPEN, ...changes };
  const socialLearningConfig: SocialLearningConfig = {
    ugcConfig: { ugcEnabled, tipsTypeConfig: [organisation] },
    feedConfig: { mainFeedEnabled, _restrictedAccessUserGroupIds: mainFeedReaders, tipsTypeConfig: [feeds] },
  };
  // The main feed and the community share the `feeds` rule, so one change to it can show in the
  // second and third letters alike.
  const fluxCommunityConfig = { ugcEnabled: rest.isCommunityOpen, tipsTypeConfig: [feeds] };
  return stateAfter(
    {
      type: INIT_DESIGN,
      design: { ...configOf('own', { socialLearningConfig }), design: { memberOptions: rest.memberOptions } },
    },
    answered(FETCH_USER_GROUPS, { results: [{ _id: 'mine', fluxCommunity: true, fluxCommunityConfig }] }),
  );
}

// Each of the two columns reads: at all, in the main feed, in the community.
it.each([
  ['all is allowed', {}, 'yyy', 'yyy'],
  ['tips are switched off', { ugcEnabled: false }, '---', 'yyy'],
  ['the type is switched off', { organisation: rule(false) }, '---', '---'],
  ['the type is for my group', { organisation: rule(true, 'others', 'mine') }, 'yyy', 'yyy'],
  ['the type is for another group', { organisation: rule(true, 'others') }, '---', '---'],
  ['the type is for my group, but off', { organisation: rule(false, 'mine') }, '---', '---'],
  ['the feeds refuse the type', { feeds: rule(false) }, 'y--', 'y--'],
  ['the feeds name my group, and are off', { feeds: rule(false, 'mine') }, 'yyy', 'yyy'],
  ['the feeds name another group', { feeds: rule(true, 'others') }, 'y--', 'y--'],
  ['the feeds take another type', { feeds: { ...rule(true), tipType: 'question' } }, 'yyy', 'y--'],
  ['there is no main feed', { mainFeedEnabled: false }, 'y-y', 'y-y'],
  ['the main feed is for others', { mainFeedReaders: ['others'] }, 'yyy', 'y-y'],
  ['the community is closed', { isCommunityOpen: false }, 'yy-', 'yy-'],
  ['videos were not bought', { memberOptions: [] }, 'yyy', '---'],
])('when %s', (_, changes, anyTip, videoTip) => {
  const state = stateWith(changes);
  const spell = (rights: boolean[]) => rights.map((right) => (right ? 'y' : '-')).join('');
  // In the order of the letters: at all, in the main feed, in the community.
  const places = [{}, { onlyFeed: true }, { onlyFeed: true, communityId: 'mine' }];

  // Asks about any type. This path checks the organisation's general switch, which the check of a
  // single type skips, hence "---" beside "yyy" when tips are switched off.
  expect(
    spell([
      canUserPostAnyTipsGlobally(state),
      canUserPostTipsInSomeFeed(state),
      canUserPostTipsInSomeFeed(state, 'mine'),
    ]),
  ).toBe(anyTip);
  // The type "tips" is the video one, so it alone depends on the member options. Only this path
  // asks whether the learner sees the main feed, hence "y-y" when that feed is for others.
  expect(spell(places.map((place) => canUserPostTipsType({ state, tipsType: 'tips', ...place })))).toBe(videoTip);
});

it('allows nothing without a configuration, nor in the community of others', () => {
  expect(canUserPostAnyTipsGlobally(stateAfter())).toBe(false);
  // No group "others" was fetched, so there are no community rules that could allow anything.
  expect(canUserPostTipsInSomeFeed(stateWith({}), 'others')).toBe(false);
});

it('has a tip moderated by the rule that applies to the learner', () => {
  expect(tipsRequireValidation(stateWith({}), 'tips')).toBe(true);
  // The organisation has no rule about questions, and without a rule nothing is required.
  expect(tipsRequireValidation(stateWith({}), 'question')).toBe(false);
  // The only rule is meant for another group, so it is dropped before its `requireValidation` is
  // read.
  expect(tipsRequireValidation(stateWith({ organisation: rule(true, 'others') }), 'tips')).toBe(false);
});

it("lists the communities to post in by their own types' switches alone", () => {
  // Posting is closed twice over here, yet "mine" is still listed below, because only
  // `isTipTypeEnabled` in the community's own rules is read.
  const state = stateWith({ ugcEnabled: false, isCommunityOpen: false });
  expect(Object.keys(getFeedUserGroupsWhereUserCanPost(state))).toEqual(['mine']);
  expect(getFeedUserGroupsWhereUserCanPostParticularTips(state, 'question')).toEqual({});
  // `canUserPostTipsInSomeFeed` accepts this same rule because it names the learner's group. The
  // list goes by the switch and leaves the community out.
  expect(getFeedUserGroupsWhereUserCanPost(stateWith({ feeds: rule(false, 'mine') }))).toEqual({});
});

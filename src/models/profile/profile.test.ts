/*
 * Tests the profile selectors on states built by replaying actions and server answers through the
 * store. Levels, badges and category progress each get their own state, and `continueWith` adds a
 * later action to one where a test needs a before and an after.
 */
import * as Types from '#/store/ActionTypes';
import { answered, continueWith, stateAfter } from '#test/stateAfter';
import {
  getAvatarLevelForPoints,
  getUserAvatarProgress,
  showAvatarEvolution,
  userAvatar,
  userNextAvatar,
} from './avatarLevels';
import {
  getOwnBadgesNotAknowledged,
  getProfileBadgeRulesWithoutCertificates,
  getProfileCertificatesRules,
} from './badges';
import { getOwnCategoryProgressionList } from './categoryProgression';

const { ProfilesActionTypes } = Types;
const me = { profileId: 'me' };

describe('with levels at 0, 100 and 500 points', () => {
  // Out of order on purpose, and `rank` is merely the index, so the results hold only if levels
  // are sorted by their points.
  const levels = [500, 0, 100].map((points, rank) => ({ _id: `at ${points}`, rank, points }));
  const withUser = (user: object) =>
    stateAfter(
      { type: Types.SET_OWNER_MEMBER_ID, _ownerMemberId: 'north' },
      answered(Types.FETCH_AVATARS, { results: levels }),
      answered(Types.LOGIN, user),
    );

  // At exactly 100 points the level is reached but still counts as number 1, as a threshold must
  // be passed for that. At 150 the way is (150 - 100) / (500 - 100), or 12.5 percent. Without a
  // next level it is 0.
  it.each([
    [undefined, 0, 100, 0, 1],
    [99, 0, 100, 99, 1],
    [100, 100, 500, 0, 1],
    [150, 100, 500, 12.5, 2],
    [1000, 500, undefined, 0, 3],
  ])('%p points reach %i, lead to %p, are %d %% of the way and count as level %i', (points, ...expected) => {
    const state = withUser({ points });
    const level = getAvatarLevelForPoints(levels, points);
    expect([userAvatar(state)?.points, userNextAvatar(state)?.points, getUserAvatarProgress(state), level]).toEqual(
      expected,
    );
  });

  it('congratulates once on each level but the first', () => {
    const seenIn = (_ownerMemberId: string) =>
      withUser({ points: 150, avatars: [{ _ownerMemberId, lastPoints: 120 }] });
    // 50 points reach the level at 0, and 0 is not above a dismissal of 0.
    expect(showAvatarEvolution(withUser({ points: 50 }))).toBe(false);
    // The level at 100 is below the 120 remembered for this organisation.
    expect(showAvatarEvolution(seenIn('north'))).toBe(false);
    // What another organisation remembers does not count, so 100 is compared with 0.
    expect(showAvatarEvolution(seenIn('south'))).toBe(true);
    // The dismissal on the device is enough, although the server still remembers nothing for this
    // organisation.
    expect(
      showAvatarEvolution(continueWith(seenIn('south'), { type: Types.DISMISS_AVATAR_EVOLUTION, points: 100 })),
    ).toBe(false);
  });
});

describe('badges', () => {
  // Two rules share a kind and two are certificates, to tell apart the two ways of matching a won
  // badge.
  const rules = [
    { _id: 'duel', ruleType: 'battleDraw' },
    { _id: 'points', ruleType: 'pointsWon1000' },
    { _id: 'points-too', ruleType: 'pointsWon1000' },
    { _id: 'safety', ruleType: 'certifCapsule' },
    { _id: 'privacy', ruleType: 'certifCapsule' },
  ];
  const won = [
    { _id: 'w1', _badgeId: 'points', ruleType: 'pointsWon1000', acknowledged: true },
    { _id: 'w2', _badgeId: 'privacy', ruleType: 'certifCapsule' },
  ];
  // The badges are stored under `me`, while the signed-in user has the id `camille`.
  const state = stateAfter(
    answered(Types.LOGIN, { _id: 'camille' }),
    answered(Types.FETCH_BADGE_RULES, rules),
    answered(ProfilesActionTypes.FETCH_BADGES, won, me),
  );
  const ids = (badges: readonly { _id: string }[]) => badges.map(({ _id }) => _id);

  it('are won by kind, and certificates one by one', () => {
    // Asking by the user's own id finds the badges of `me`. The one won badge lights both rules of
    // its kind, and `duel`, not won, moves from first to last.
    expect(ids(getProfileBadgeRulesWithoutCertificates(state, 'camille', false))).toEqual([
      'points',
      'points-too',
      'duel',
    ]);
    // `safety` has the same kind but is not lit: a certificate is matched by the id of its rule.
    expect(ids(getProfileCertificatesRules(state, 'me', true))).toEqual(['privacy']);
    // A profile with no badges loaded gives an empty list, not undefined.
    expect(getProfileCertificatesRules(state, 'hugo', true)).toEqual([]);
  });

  it('stop being new as soon as they are seen, before the server knows', () => {
    // `w1` is left out because the server has it as acknowledged.
    expect(ids(getOwnBadgesNotAknowledged(state))).toEqual(['w2']);
    // `w2` itself is still unacknowledged; being among the badges to report as seen is what
    // removes it.
    expect(getOwnBadgesNotAknowledged(continueWith(state, { type: Types.MARK_BADGE_AS_READ, badgeId: 'w2' }))).toEqual(
      [],
    );
  });
});

it('leaves out the progress in categories that the learner does not know', () => {
  const state = stateAfter(
    answered(Types.FETCH_CATEGORIES, { results: [{ _id: 'sales', name: 'Sales' }] }),
    answered(
      ProfilesActionTypes.FETCH_CATEGORY_PROGRESSION,
      [{ _categoryId: 'gone' }, { _categoryId: 'sales', nbrOfBadges: 2 }],
      me,
    ),
  );
  // The entry for `gone` has no category to join with, so one entry remains, now carrying its
  // category.
  expect(getOwnCategoryProgressionList(state)).toMatchObject([{ nbrOfBadges: 2, category: { name: 'Sales' } }]);
});

import * as Types from '#/store/ActionTypes';
import { afterRestart, answered, configOf, continueWith, failed, started, stateAfter } from '#test/stateAfter';

const { ProfilesActionTypes } = Types;

describe('groups', () => {
  const loaded = stateAfter(
    answered(Types.FETCH_USER_GROUPS, {
      results: [
        { _id: 'a', title: 'Sales', lastUpdate: '2026-03-01' },
        { _id: 'b', lastUpdate: '2026-01-01' },
      ],
    }),
  );

  it.each([
    [
      'drops those that an answer lacks',
      { results: [{ _id: 'a', rank: 1 }] },
      { a: { _id: 'a', title: 'Sales', rank: 1, lastUpdate: '2026-03-01' } },
    ],
    ['is emptied by an empty list', { results: [] }, {}],
    ['is left alone by an answer without a list', {}, loaded.userGroups.userGroups],
  ])('%s', (_, answer, expected) => {
    const { userGroups } = continueWith(loaded, answered(Types.FETCH_USER_GROUPS, answer));
    expect(userGroups.userGroups).toEqual(expected);
    expect(userGroups.since).toBe('2026-03-01');
  });

  it('does not come back loading', () => {
    expect(afterRestart(continueWith(loaded, started(Types.FETCH_USER_GROUPS))).userGroups.status).toBeNull();
  });

  it('go with the owner, while notifications go with the configuration', () => {
    const state = continueWith(loaded, answered(Types.FETCH_USER_NOTIFICATIONS, [{ _id: 'n' }]));
    const counts = (type: string) => {
      const next = continueWith(state, { type, newConfig: configOf('south'), _ownerMemberId: 'south' });
      return [next.userGroups.userGroups, next.userNotifications.userNotifications].map(
        (all) => Object.keys(all).length,
      );
    };
    expect(counts(Types.CHANGE_OWNER_MEMBER_ID)).toEqual([0, 1]);
    expect(counts(Types.SELECT_MEMBER_CONFIG)).toEqual([2, 0]);
  });
});

describe('avatars', () => {
  it('keeps one level for each rank, and the latest date in whichever form', () => {
    const inMilliseconds = String(Date.parse('2026-05-01'));
    const results = [
      { _id: 'old', rank: 1, lastUpdate: '2026-01-01' },
      { _id: 'new', rank: 1, lastUpdate: inMilliseconds },
      { _id: 'other', rank: 2, lastUpdate: 'soon' },
    ];
    const { avatars } = stateAfter(
      answered(Types.FETCH_AVATARS, { results }),
      answered(Types.FETCH_AVATARS, { results: [] }),
    );
    expect(avatars).toEqual({
      avatars: { 'level-1': results[1], 'level-2': results[2] },
      since: inMilliseconds,
      status: 'loading-success',
    });
  });

  it('restores levels under their ranks, and no mark without levels', () => {
    const restore = (avatars: object) => afterRestart({ avatars: { avatars, since: '2026-01-01' } }).avatars;
    expect(restore({ x: { rank: 3 } })).toMatchObject({ avatars: { 'level-3': { rank: 3 } }, since: '2026-01-01' });
    expect(restore({}).since).toBeNull();
  });
});

describe('designs', () => {
  const north = configOf('north', { companyName: 'North', compulsoryFieldsInfos: [{ name: 'site' }] });
  const fetch = () => answered(Types.FETCH_ALL_DESIGNS, { allConfigs: [{ ...north }] });
  const loaded = stateAfter({ type: Types.OVERRIDE_DEFAULT_DESIGN, overrideDesign: { mainColor: '#111111' } }, fetch());

  it("prefers a stored configuration to the edition's, and stays the same object when nothing is new", () => {
    expect(continueWith(loaded, { type: Types.INIT_DESIGN, design: configOf('north') }, fetch()).memberDesign).toBe(
      loaded.memberDesign,
    );
  });

  it('outlasts an expired token, but not a logout', () => {
    expect(continueWith(loaded, { type: Types.LOGOUT, logoutConfig: { keepDesign: true } }).memberDesign).toBe(
      loaded.memberDesign,
    );
    expect(continueWith(loaded, { type: Types.LOGOUT }).memberDesign).toEqual({
      allDesigns: {},
      defaultDesign: { mainColor: '#111111' },
    });
  });

  it('stops asking for profile fields once they are saved', () => {
    const { memberDesign } = continueWith(
      loaded,
      answered(Types.UPDATE_PROFILE_ONBOARDING_USER_EXT_DATA_FOR_CURRENT_USER),
    );
    expect(memberDesign.allDesigns[north._id]).toEqual(configOf('north', { companyName: 'North' }));
  });
});

describe('profile pages', () => {
  const me = { profileId: 'me' };
  const loaded = stateAfter(
    answered(ProfilesActionTypes.FETCH_BADGES, [{ _id: 'a' }, { _id: 'b' }], me),
    answered(ProfilesActionTypes.FETCH_TIPS, [{ cid: 't', metrics: { likes: 1, views: 4 } }], { profileId: 'hugo' }),
  );

  it('keeps a section whose refresh fails', () => {
    const refreshing = continueWith(loaded, started(ProfilesActionTypes.FETCH_BADGES, me));
    expect(refreshing.profiles.loading.me).toEqual({ badges: true });
    expect(continueWith(refreshing, failed(ProfilesActionTypes.FETCH_BADGES, me)).profiles).toEqual(loaded.profiles);
    expect(afterRestart(refreshing).profiles).toEqual({
      profiles: loaded.profiles.profiles,
      loading: {},
      hasFetch: {},
    });
  });

  it("follows a badge that was seen and a tip's new metrics", () => {
    const { profiles } = continueWith(
      loaded,
      answered(Types.SEND_MARK_BADGE_AS_READ, { _id: 'b' }, { badgeId: 'b' }),
      answered(Types.FETCH_TIP_METRICS, { likes: 2 }, { tipCid: 't', creatorId: 'hugo' }),
    ).profiles;
    expect(profiles.me?.badges).toEqual([{ _id: 'a' }, { _id: 'b', acknowledged: true }]);
    expect(profiles.hugo?.tips?.[0]?.metrics).toEqual({ likes: 2, views: 4 });
  });
});

it("keeps a widget's last data when its request fails", () => {
  const widget = { widgetName: 'rankingSmall' };
  const { widgets } = stateAfter(
    answered(Types.FETCH_APP_WIDGET_DATA, { rank: 3 }, widget),
    started(Types.FETCH_APP_WIDGET_DATA, widget),
    failed(Types.FETCH_APP_WIDGET_DATA, widget),
  );
  expect(widgets.rankingSmall).toEqual({ loading: false, error: true, hasFetchData: true, data: { rank: 3 } });
  expect(widgets.authorSmall.hasFetchData).toBe(false);
});

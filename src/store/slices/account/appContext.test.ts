/*
 * Runs series of actions and checks the slices `appContext` and `appContextNatif`: which
 * configuration is applied, what a failed request or a login leaves behind, and what survives a
 * restart or a logout. Each test builds its own state with `stateAfter`; `continueWith` takes such
 * a state further, and `afterRestart` stands for a new launch that restores it.
 */
import { mustPickParentMember } from '#/models/app-context/selectors';
import { changeAppState, showPermissionModal, toggleNeedLoginModal } from '#/services/app-context/actions';
import * as Types from '#/store/ActionTypes';
import * as Context from '#/store/action-types/AppContextActionTypes';
import { afterRestart, answered, configOf, continueWith, failed, started, stateAfter } from '#test/stateAfter';

/**
 * The two terms versions differ, so that `tosVersion` in a result tells whose configuration was
 * applied: 2 for north, 7 for south.
 */
const north = configOf('north', { tosVersion: 2, support: { email: 'help@north.example' } });
const south = configOf('south', { tosVersion: 7 });

describe('the answer with the configurations', () => {
  const gone = configOf('gone');

  // In the first row south is selected and listed, so it wins over the current north and
  // `tosVersion` is 7. In the other two `gone` is selected but not listed, which leads on to
  // `currentConfig`, then to the list's single entry.
  it.each([
    ['the one that was applied before', south, { allConfigs: [north, south], currentConfig: north }, south],
    ['else the current one', gone, { allConfigs: [north, south], currentConfig: south }, south],
    ['else the only one', gone, { allConfigs: [north] }, north],
  ])('applies %s', (_, newConfig, answer, expected) => {
    const { appContext } = stateAfter(
      { type: Types.SELECT_MEMBER_CONFIG, newConfig },
      answered(Types.FETCH_USER_CONFIG, answer),
    );
    expect(appContext).toMatchObject({ selectedConfigId: expected._memberId, tosVersion: expected.tosVersion });
    expect(appContext.supportInfos).toEqual(expected.support);
  });

  // With two configurations, no earlier choice and no `currentConfig`, the reducer stores the list
  // and applies nothing. Naming an owner is then enough for `mustPickParentMember` to turn false.
  it('leaves the choice among several to the user', () => {
    const state = stateAfter(answered(Types.FETCH_USER_CONFIG, { allConfigs: [north, south] }));
    expect(state.appContext.selectedConfigId).toBeUndefined();
    expect(mustPickParentMember(state)).toBe(true);
    expect(
      mustPickParentMember(
        continueWith(state, { type: Types.CHANGE_OWNER_MEMBER_ID, _ownerMemberId: north._memberId }),
      ),
    ).toBe(false);
  });

  it('is known to have failed, until the app starts again', () => {
    const state = stateAfter(started(Types.FETCH_USER_CONFIG), failed(Types.FETCH_USER_CONFIG));
    expect(state.appContext).toMatchObject({
      fetchConfigLoading: false,
      hasFetchConfigs: false,
      hasFetchConfigsFailed: true,
    });
    expect(afterRestart(state).appContext.hasFetchConfigsFailed).toBeUndefined();
  });
});

// The second answer has no `tosVersion`, so `receiveUser` leaves version 3 and its address alone.
it('keeps the known terms when a login brings none', () => {
  const state = stateAfter(
    answered(Types.LOGIN, { tosVersion: 3, tosUrl: '/terms' }),
    answered(Types.LOGIN, { _id: 'a' }),
  );
  expect(state.appContext).toMatchObject({ tosVersion: 3, tosUrl: '/terms' });
});

it('forgets the code of a disabled account at the next try and at the next start', () => {
  const refused = stateAfter(started(Types.LOGIN), { type: Types.SET_ERROR_CODES_CONTAINER_CODE, code: '00001' });
  expect(refused.appContext.errorCodesContainerCode).toBe('00001');
  expect(continueWith(refused, started(Types.LOGIN)).appContext.errorCodesContainerCode).toBeUndefined();
  expect(afterRestart(refused).appContext.errorCodesContainerCode).toBeUndefined();
});

it('restores what the device was told, and nothing that was going on', () => {
  const before = stateAfter(
    { type: Context.CHANGE_PREFERRED_LOCALE, locale: 'fr' },
    { type: Context.SCREEN_BREAK_POINTS_CHANGED, windowDimensions: { width: 1, height: 2 } },
    { type: Context.UPDATE_FILTER, filterKey: 'catalog', filter: 'types', value: 'live' },
    { type: Context.TOGGLE_FULL_SCREEN, fullScreenOpen: true },
    { type: Context.TOGGLE_SEARCH, display: true },
    { type: Context.GLOBAL_LOADING },
    changeAppState('background'),
    toggleNeedLoginModal(true),
    showPermissionModal({ permissions: [], onValidate: () => {} }),
  );
  // Built on the initial slice, so that anything else that gets restored shows up as a difference.
  // `lastTimeUserWasActive` is taken from `before` because the clock runs freely in this test.
  expect(afterRestart(before).appContextNatif).toEqual({
    ...stateAfter().appContextNatif,
    preferredLocale: 'fr',
    showNeedLoginModal: true,
    fullScreenOpen: false,
    lastTimeUserWasActive: before.appContextNatif.lastTimeUserWasActive,
  });
});

it('notes when the app was left, not how long it stayed away', () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000);
  const left = stateAfter(changeAppState('background'));
  clock.mockReturnValue(2000);
  // The second 'background' comes at 2000, when the app has already been left, and must not
  // replace the 1000 noted first.
  const back = continueWith(left, changeAppState('background'), changeAppState('active'));
  clock.mockRestore();
  expect(back.appContextNatif.lastTimeUserWasActive).toBe(1000);
});

it.each([
  ['kelvora-tavrello', north._memberId],
  ['kelvora-training', null],
])('keeps the settings of the device at logout, and in %s the organisation %s', (appFlavour, owner) => {
  // The logout comes last and names north in both rows; the flavour alone decides whether that
  // owner is kept.
  const { appContextNatif } = stateAfter(
    { type: Types.INIT_APP_FLAVOUR, appFlavour },
    { type: Context.CHANGE_IS_SHARED_DEVICE, isSharedDevice: true },
    { type: Types.SAVE_FCM_TOKEN, originalData: { token: 'push-key' } },
    { type: Types.LOGOUT, _ownerMemberId: north._memberId },
  );
  expect(appContextNatif).toMatchObject({
    appFlavour,
    isSharedDevice: true,
    currentFCMKey: null,
    _ownerMemberId: owner,
  });
});

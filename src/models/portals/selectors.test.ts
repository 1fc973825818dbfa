/*
 * Runs the portal selectors against a real store, so that the reducer and the actions are tested
 * along with them. The first group opens and hides portals through dispatched actions. The others
 * merge small changes into a signed-in state and check which modals are due, first for the terms
 * of use and then for the system modals.
 */
import { mergeDeep } from '#/models/helpers/mergeDeep';
import { hideCurrentPortal, hidePortal, showPortal } from '#/services/portals/actions';
import { LOGOUT } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import type { RootState } from '#/store/types';
import { PORTALS } from './portals';
import * as selectors from './selectors';

describe('the current portal', () => {
  // These kinds of portal require the callback, but nothing here calls it.
  const onClose = () => {};
  // A new store for each test, so no portal leaks from one into the next. `current` reads the
  // state anew at each call and so follows the dispatches.
  function setUp() {
    const { dispatch, getState } = initStore();
    return { dispatch, getState, current: () => selectors.getCurrentPortal(getState()) };
  }

  test('is the one opened last, and opening a kind again replaces it', () => {
    const { dispatch, current } = setUp();
    dispatch(showPortal(PORTALS.LOADING_MODAL, { label: 'old' }));
    dispatch(showPortal(PORTALS.SSO_LOGIN));
    // Reopening also makes the kind the newest: severities are equal here, so it now shows over
    // the login that was opened after its first entry.
    dispatch(showPortal(PORTALS.LOADING_MODAL, { label: 'new' }));
    expect(current()).toEqual({ type: 'loading-modal', severity: 1, props: { label: 'new' } });

    // The login was still open underneath and shows again.
    dispatch(hidePortal(PORTALS.LOADING_MODAL));
    expect(current()?.type).toBe('sso-login');
    // The login is still open at this point, so the null below comes from the logout.
    dispatch({ type: LOGOUT });
    expect(current()).toBeNull();
  });

  test('is the most severe one, which `hideCurrentPortal` passes over for the newest', () => {
    const { dispatch, current } = setUp();
    dispatch(showPortal(PORTALS.APP_MEMBER_SELECTION, { onClose }));
    dispatch(showPortal(PORTALS.SCAN_MODAL, { onClose }));
    expect(current()?.type).toBe('app-member-selection');

    // Takes away the scan modal, which is newer but hidden behind severity 100. The null at the
    // end proves that it went.
    dispatch(hideCurrentPortal());
    expect(current()?.type).toBe('app-member-selection');
    dispatch(hidePortal(PORTALS.APP_MEMBER_SELECTION));
    expect(current()).toBeNull();
  });
});

/**
 * The baseline that the cases below alter: a profile with a token, in an organisation whose terms
 * are at version 3.
 */
const signedIn = {
  userProfile: { _id: 'me', token: 'token' },
  appContextNatif: { _ownerMemberId: 'owner' },
  appContext: { selectedConfigId: 'owner', allConfigs: [{ _id: 'config', _memberId: 'owner', tosVersion: 3 }] },
};

/**
 * Changes are merged from left to right over the initial state, so a later one wins where two set
 * the same key.
 */
const stateWith = (...changes: object[]) =>
  [signedIn, ...changes].reduce((state, change) => mergeDeep(state, change), initStore().getState()) as RootState;

/**
 * One acceptance, by default for the organisation of the baseline.
 */
const accepted = (version: number, _ownerMemberId = 'owner') => [{ version, _ownerMemberId }];
const preview = { appContext: { integrationType: 'preview' } };

// The required version is 3 unless a row changes it. Version 9 for another organisation does not
// help, and a missing `_id` makes the terms due even though version 3 is listed.
test.each<[string, object, boolean]>([
  ['an older version is accepted', { userProfile: { acceptedTosVersions: accepted(2) } }, true],
  [
    'the acceptance waits on the device',
    { userProfile: { acceptedTosVersions: accepted(2), acceptedTosVersionsLocal: accepted(3) } },
    false,
  ],
  ["another organisation's are accepted", { userProfile: { acceptedTosVersions: accepted(9, 'other') } }, true],
  ['the profile has not come yet', { userProfile: { _id: null, acceptedTosVersions: accepted(3) } }, true],
  ['the organisation has none', { appContext: { allConfigs: [{ _memberId: 'owner', tosVersion: 0 }] } }, false],
  ['nobody is signed in', { userProfile: { token: null } }, false],
  ['it is a preview', preview, false],
])('the terms, when %s', (_case, change, isDue) => {
  expect(selectors.canShowTosPortal(stateWith(change))).toBe(isDue);
});

describe('system modals', () => {
  const tutorial = { appContext: { lessonTutorial: true } };
  const mixedDevices = { memberDesign: { defaultDesign: { devices: { type: 'mixed' } } } };
  const duplicates = { userProfile: { isAccountSecured: true, duplicates: [{ _id: 'twin' }] } };
  // Shares `userProfile` with `duplicates`, and the merged state holds both. That is how a case
  // can have duplicate accounts and a merge under way.
  const merge = (status: string, seen = false) => ({
    userProfile: { accountsMerge: [{ _ownerId: 'owner', status, seen }] },
  });
  // 150 points reach the level at 100, and no dismissal is recorded, so the level counts as new.
  const newLevel = { userProfile: { points: 150 }, avatars: { avatars: { level: { _id: 'level', points: 100 } } } };

  // The order of the keys matters: the names that are due come out in this order and are compared
  // as a list.
  const conditions = {
    tutorial: selectors.canShowLessonTutorial,
    device: selectors.canShowChooseDeviceTypePortal,
    merged: selectors.canShowMergeAccountDoneModal,
    mergeFailed: selectors.canShowMergeAccountErrorModal,
    mergeMail: selectors.canShowMergeAccountMailValidationModal,
    level: selectors.canShowAvatarEvolutionPortal,
  };
  const several = [tutorial, mixedDevices, duplicates, newLevel];

  // Each row has its changes and the complete list of modals due, so a modal that shows without
  // reason fails the test too. A completed or failed merge silences `mergeMail` although the
  // duplicates are still there.
  test.each<[string, object[], string[]]>([
    ['several at once', several, ['tutorial', 'device', 'mergeMail', 'level']],
    ['none in a preview', [...several, preview], []],
    ['none while the app loads', [...several, { appContextNatif: { 'global-loading': true } }], []],
    ['no new level inside an LMS', [newLevel, tutorial, { appContext: { integrationType: 'lms' } }], ['tutorial']],
    ['a dismissed tutorial', [tutorial, { appContext: { lessonTutorialDismissed: true } }], []],
    ['a device said to be personal', [mixedDevices, { appContextNatif: { isSharedDevice: false } }], []],
    ['a pending merge', [duplicates, merge('pending')], ['mergeMail']],
    ['a pending merge that was seen', [duplicates, merge('pending', true)], []],
    ['a completed merge', [duplicates, merge('completed')], ['merged']],
    ['a failed merge', [duplicates, merge('error')], ['mergeFailed']],
  ])('%s', (_case, changes, due) => {
    const state = stateWith(...changes);
    expect(Object.entries(conditions).flatMap(([name, holds]) => (holds(state) ? [name] : []))).toEqual(due);
  });
});

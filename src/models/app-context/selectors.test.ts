/*
 * Checks the selectors of this folder on states that `stateAfter` builds from a series of actions,
 * so the order of its arguments is part of each case. The cases sit on the limits of the window
 * classes, or set two sources against each other to show which one wins. Only the width of the
 * main column is tested without a state: it measures the device, so `Dimensions.get` is mocked.
 */
import { Dimensions } from 'react-native';
import { freezeDimensions } from '#/services/app-context/actions';
import * as Types from '#/store/ActionTypes';
import * as Context from '#/store/action-types/AppContextActionTypes';
import { answered, configOf, stateAfter, withDesign } from '#test/stateAfter';
import { doesUserNeedsAccountValidation, mustHaveASecuredAccount } from './accountSecurity';
import { isWidgetTipsActive, isWidgetTracksActive } from './homeWidgets';
import { isLiveCreationEnabled, isRankingActive } from './memberOptions';
import { getMainContentWidth, statusBarHeight } from './screenClasses';
import { isDesktop, isLargeScreen, isSmallScreen, isTabletteMode } from './screenSelectors';
import { getNeedLoginDuration, isSharedDevice } from './sharedDevice';

const resize = (width: number, height: number) => ({
  type: Context.SCREEN_BREAK_POINTS_CHANGED,
  windowDimensions: { width, height },
});
const inLms = { type: Types.INIT_INTEGRATION_TYPE, integrationType: 'lms' };

// The rows stand on both sides of each limit: 360 and 361, 750 and 751, 1060 and 1061 for the
// width, 500 and 501 for the height. At 751 by 500 the width would do, but the height keeps the
// window from being large.
it.each([
  [360, 640, ['isSmallScreen']],
  [361, 640, []],
  [750, 800, []],
  [751, 500, []],
  [751, 501, ['isLargeScreen', 'isTabletteMode']],
  [1060, 800, ['isLargeScreen', 'isTabletteMode']],
  [1061, 800, ['isLargeScreen', 'isDesktop']],
])('classes a window of %i × %i as %j', (width, height, expected) => {
  const state = stateAfter(resize(width, height));
  // The names come out in the order of this object, so the expected lists must follow it.
  const classes = Object.entries({ isSmallScreen, isLargeScreen, isTabletteMode, isDesktop });
  expect(classes.filter(([, holds]) => holds(state)).map(([name]) => name)).toEqual(expected);
});

it('keeps the layout from before full screen while the window turns', () => {
  // The freeze has to come between the two sizes. 800 by 1200 is a tablet, whereas the 1200 by 800
  // that follows would be a desktop if it were read.
  expect(isTabletteMode(stateAfter(resize(800, 1200), freezeDimensions(), resize(1200, 800)))).toBe(true);
});

// At 900 by 1200 two thirds less 20 make 580. At 1280 by 800 the usable width is 1300 less the
// status bar, and half of it less 20 makes 630 less half the bar; this takes a bottom inset of 0
// and a platform other than web. At 1920 the half would be 950, so the maximum of 650 holds.
it.each([
  [390, 844, 390],
  [900, 1200, 580],
  [1280, 800, 630 - statusBarHeight / 2],
  [1920, 1080, 650],
])('gives the main column of a %i × %i device %i points', (width, height, expected) => {
  const window = jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 1, fontScale: 1 });
  expect(getMainContentWidth()).toBe(expected);
  window.mockRestore();
});

it('uses the default of a widget only where the design does not mention it', () => {
  const silent = stateAfter(withDesign({ homeConfig: {} }));
  expect([isWidgetTracksActive(silent), isWidgetTipsActive(silent)]).toEqual([true, false]);
  expect(isWidgetTracksActive(stateAfter(withDesign({ homeConfig: { tracks: { position: 1 } } })))).toBe(false);
});

// The third row is the reason for `isSet`: the text 'false' must read as not disabled.
it.each([
  [true, false],
  ['true', false],
  ['false', true],
  [undefined, true],
])('reads rankingDisabled %p as active: %p', (rankingDisabled, expected) => {
  expect(isRankingActive(stateAfter(withDesign({ rankingDisabled })))).toBe(expected);
});

it('lets the named groups decide who creates live sessions', () => {
  const design = (liveCreationInAppEnabled: boolean) =>
    withDesign({ liveCreationInAppEnabled, liveCreationInAppGroupRestrictions: ['trainers'] });
  // The switch is on, but this user belongs to no named group. The second check turns both round:
  // switch off, user in the group.
  expect(isLiveCreationEnabled(stateAfter(design(true)))).toBe(false);
  expect(
    isLiveCreationEnabled(
      stateAfter(design(false), answered(Types.FETCH_USER_GROUPS, { results: [{ _id: 'trainers' }] })),
    ),
  ).toBe(true);
});

describe('a shared device', () => {
  const answer = (isSharedDevice: boolean) => ({ type: Context.CHANGE_IS_SHARED_DEVICE, isSharedDevice });

  // An answer overrules 'shared' and 'mixed'. It changes nothing where the type is missing, since
  // that counts as personal, and an integration type rules sharing out before the type is looked
  // at.
  it.each([
    ['shared', [], true],
    ['shared', [answer(false)], false],
    ['shared', [inLms], false],
    ['mixed', [], false],
    ['mixed', [answer(true)], true],
    [undefined, [answer(true)], false],
  ] as const)('of type %s after %j: %p', (type, actions, expected) => {
    expect(isSharedDevice(stateAfter(withDesign({ devices: { type } }), ...actions))).toBe(expected);
  });

  // 0 is a duration in its own right. A fallback by `||` would turn it into the default of one
  // hour.
  it('may ask for a login at once', () => {
    expect(getNeedLoginDuration(stateAfter(withDesign({ devices: { needLoginDuration: 0 } })))).toBe(0);
    expect(getNeedLoginDuration(stateAfter())).toBe(3_600_000);
  });
});

it("asks for a secured account by the applied organisation's level", () => {
  const open = configOf('open');
  const strict = configOf('strict', { securityLevel: 'ENTERPRISE' });
  // `strict` stands first, so the check on `open` would fail if the first configuration were taken
  // instead of the applied one.
  const apply = (currentConfig: object) =>
    answered(Types.FETCH_USER_CONFIG, { allConfigs: [strict, open], currentConfig });

  expect(mustHaveASecuredAccount(stateAfter(apply(open)))).toBe(false);
  expect(mustHaveASecuredAccount(stateAfter(apply(strict)))).toBe(true);
  // The strict level alone asks for validation. The two checks after it each lift the demand in
  // one way: by an integration type, or by an account that is already secured.
  expect(doesUserNeedsAccountValidation(stateAfter(apply(strict)))).toBe(true);
  expect(doesUserNeedsAccountValidation(stateAfter(apply(strict), inLms))).toBe(false);
  expect(
    doesUserNeedsAccountValidation(stateAfter(apply(strict), answered(Types.LOGIN, { isAccountSecured: true }))),
  ).toBe(false);
});

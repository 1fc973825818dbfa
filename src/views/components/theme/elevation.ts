/*
 * Turns an elevation level into the shadow style of the platform it runs on: `elevation` on
 * Android, a three-part `boxShadow` in a browser, one computed shadow elsewhere. Both sheets are
 * built once, at load, with the same function that serves callers with an unusual level. That step
 * reads the shadow table and the opacities, so both must stay declared above the sheets.
 */
import { Platform, type ViewStyle } from 'react-native';
import { bodyText } from './palette';

type Level = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12;
type ElevationSheet = Readonly<Record<`lvl${Level}`, ViewStyle>>;
type Shadow = readonly [y: number, blur: number, spread: number];

/** Three shadows make up each level on the web, from level 1 on. */
const WEB_SHADOWS: readonly (readonly Shadow[])[] = [
  [
    [1, 0, -1],
    [1, 1, 0],
    [1, 2, 0],
  ],
  [
    [2, 1, -1],
    [1, 1, 0],
    [1, 3, 0],
  ],
  [
    [3, 1, -2],
    [2, 2, 0],
    [1, 5, 0],
  ],
  [
    [3, 3, -2],
    [3, 4, 0],
    [1, 8, 0],
  ],
  [
    [2, 4, -1],
    [4, 5, 0],
    [1, 10, 0],
  ],
  [
    [3, 5, -1],
    [5, 8, 0],
    [1, 14, 0],
  ],
  [
    [3, 5, -1],
    [6, 10, 0],
    [1, 18, 0],
  ],
  [
    [4, 5, -2],
    [7, 10, 1],
    [2, 16, 1],
  ],
  [
    [5, 5, -3],
    [8, 10, 1],
    [3, 14, 2],
  ],
  [
    [5, 6, -3],
    [9, 12, 1],
    [3, 16, 2],
  ],
  [
    [6, 6, -3],
    [10, 14, 1],
    [4, 18, 3],
  ],
  [
    [6, 7, -4],
    [11, 15, 1],
    [4, 20, 3],
  ],
];
/**
 * One opacity for each of a level's three shadows, matched by position.
 */
const WEB_SHADOW_ALPHAS = [0.11, 0.09, 0.08];

export const elevationStyles = buildSheet(false);

/** Shadows cast upwards, for a block attached to the bottom of a screen. */
export const shadowsTop = buildSheet(true);

/**
 * Android ignores `top`. Upward shadows bypass the web table, and so does a level without a row
 * there, such as 13. At level 5 the computed shadow has radius 4.2, drop 3 and opacity 0.1875;
 * cast upwards, it has radius 2.7 and drop -3.
 */
export function createElevationStyle(level: number, top = false): ViewStyle {
  if (Platform.OS === 'android') return { elevation: level };
  if (top) return singleShadow(level, 0.54 * level, -0.6 * level);
  const shadows = Platform.OS === 'web' ? WEB_SHADOWS[level - 1] : undefined;
  if (shadows) return { boxShadow: shadows.map(toCss).join(', ') };
  return singleShadow(level, 0.84 * level, 0.6 * level);
}

/** Like `createElevationStyle`, but the same object for each usual level, and no shadow for level 0. */
export function getElevationStyle(level: number | undefined): ViewStyle {
  if (typeof level !== 'number' || !level) return {};
  const sheet: Readonly<Record<string, ViewStyle>> = elevationStyles;
  // A level between the steps, such as 2.5, has no entry and is computed anew at each call.
  return sheet[`lvl${level}`] ?? createElevationStyle(level);
}

export function resetElevationStyle(): ViewStyle {
  if (Platform.OS === 'android') return { elevation: 0 };
  if (Platform.OS === 'web') return { boxShadow: 'none' };
  return { shadowColor: 'transparent', shadowOpacity: 0, shadowRadius: 0, shadowOffset: { width: 0, height: 0 } };
}

/**
 * The rows of the web table set the number of levels on all platforms. The cast hides a mismatch,
 * so a new row needs a wider `Level` too.
 */
function buildSheet(top: boolean) {
  const entries = WEB_SHADOWS.map((_, index) => [`lvl${index + 1}`, createElevationStyle(index + 1, top)]);
  return Object.fromEntries(entries) as ElevationSheet;
}

function singleShadow(level: number, radius: number, drop: number): ViewStyle {
  return {
    shadowColor: bodyText,
    shadowOpacity: 0.0015 * level + 0.18,
    shadowRadius: radius,
    shadowOffset: { width: 0, height: drop },
  };
}

/**
 * The first shadow of level 1 becomes `0px 1px 0px -1px rgba(0, 0, 0, 0.11)`.
 */
function toCss([y, blur, spread]: Shadow, index: number) {
  return `0px ${y}px ${blur}px ${spread}px rgba(0, 0, 0, ${WEB_SHADOW_ALPHAS[index]})`;
}

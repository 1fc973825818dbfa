import type { CSSAnimationKeyframes } from 'react-native-reanimated';

export type CustomAnimationName = 'bigPulse' | 'bouncy';

const registry = new Map<CustomAnimationName, CSSAnimationKeyframes>();

export function initCustomAnimations() {
  registry.set('bigPulse', scaleThrough([1, 1.5, 1]));
  registry.set('bouncy', scaleThrough([1, 0.97, 1.03, 0.97, 1.03, 1]));
}

/** For the `animationName` of an animated view, with a duration of the screen's choice. */
export const getCustomAnimation = (name: CustomAnimationName) => registry.get(name);

const scaleThrough = (scales: readonly number[]): CSSAnimationKeyframes =>
  Object.fromEntries(
    scales.map((scale, step) => [`${(100 * step) / (scales.length - 1)}%`, { transform: [{ scale }] }]),
  );

import type { ComponentProps } from 'react';
import { Easing } from 'react-native';
import { useRunningNumber } from '../animation/useRunningNumber';
import { Ring } from './Ring';

const EASING = Easing.out(Easing.ease);

/** A `Ring` with round ends, which runs up to its fill. */
export function SweepingRing({ fill, ...ring }: ComponentProps<typeof Ring>) {
  const drawn = useRunningNumber({ toValue: fill || 0, duration: 500, easing: EASING });
  // A round end would draw a dot where there is nothing.
  return <Ring {...ring} fill={drawn} hasRoundEnds={drawn > 0} />;
}

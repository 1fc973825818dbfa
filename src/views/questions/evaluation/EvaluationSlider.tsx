/*
 * Joins the scale slider to the gauge through one animated value, which the slider's settling
 * moves and the picture reads.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { ScaleSlider, type SliderProps } from '../scale/ScaleSlider';
import { getGaugePosition } from '../scale/scalePositions';
import { EvaluationGaugeAnimation } from './EvaluationGaugeAnimation';

/** The needle moves once for each gesture, when the knob is let go. */
export function EvaluationSlider(props: SliderProps) {
  const count = props.choices.length;
  // Without choices the division would give NaN, so the needle starts at 0. With index 2 of 5 it
  // starts at 0.4.
  const progress = useAnimationValue(count ? props.selectedIndex / count : 0);
  const pointAt = (index: number) =>
    Animated.spring(progress, { toValue: getGaugePosition(index, count), useNativeDriver: NATIVE_DRIVER }).start();

  // An effect event reads the current props, so the effect below can run on mount alone and not at
  // each change of selection.
  const pointAtSelection = useEffectEvent(() => pointAt(props.selectedIndex));
  useEffect(() => pointAtSelection(), []);

  return (
    <ScaleSlider
      {...props}
      onSettle={pointAt}
      renderPicture={(size) => <EvaluationGaugeAnimation size={size} progress={progress} />}
    />
  );
}

/*
 * Draws a horizontal slider whose range may start above zero. `useSlider` handles dragging, keys
 * and screen readers on a scale from 0, and this component shifts values by `min` on the way in
 * and out. The thumb is placed from `value`, so it moves only when the owner passes the new one
 * back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayout } from '../hooks/useLayout';
import { barTrack } from '../theme/palette';
import { OWN_GESTURES } from './dragStyles';
import { useSlider } from './useSlider';

type Props = {
  /** What a screen reader calls the slider, says of it, and reads as its value. */
  label: string;
  hint?: string;
  valueText?: string;
  mainColor: string;
  min?: number;
  max?: number;
  step?: number;
  /** How far an arrow key moves, when that is more than a step. */
  keyStep?: number;
  value?: number;
  onValueChange?: (value: number) => void;
  /** Once it is let go. */
  onChangeFinish?: (value: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const THUMB = 20;

export function ValueSlider(props: Props) {
  const { min = 5, max = 25, step = 5, value = 5, mainColor, onValueChange } = props;
  const { width, onLayout } = useLayout();
  // The thumb's centre stays half a thumb away from either end, so a width of 220 leaves 200 to
  // travel. The minimum of 1 keeps `useSlider` from dividing by zero while the width is 0.
  const length = Math.max(width - THUMB, 1);
  const { sliderProps } = useSlider({
    value: value - min,
    max: max - min,
    step,
    keyStep: props.keyStep,
    length,
    inset: THUMB / 2,
    onChange: (aboveMin) => onValueChange?.(min + aboveMin),
    onChangeFinish: (aboveMin) => props.onChangeFinish?.(min + aboveMin),
  });
  // With the default range of 5 to 25, a value of 15 and a length of 200, this is 10 / 20 * 200 =
  // 100. `max` must be greater than `min`, and `value` must lie between them, as nothing here
  // clamps it.
  const filled = ((value - min) / (max - min)) * length;

  return (
    <View
      {...sliderProps}
      aria-label={props.label}
      accessibilityHint={props.hint}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={props.valueText}
      onLayout={onLayout}
      style={[styles.slider, OWN_GESTURES, props.containerStyle]}
    >
      <View style={styles.track}>
        <View style={[styles.filled, { width: filled, backgroundColor: mainColor }]} />
      </View>
      <View style={[styles.thumb, { left: filled, backgroundColor: mainColor }]} />
    </View>
  );
}

/**
 * Track and thumb ignore pointers so that touches land on the slider itself: `useSlider` finds the
 * left edge from `locationX`, which is relative to the touched view.
 */
const styles = StyleSheet.create({
  slider: { width: '100%', height: 44, justifyContent: 'center' },
  track: { height: 4, marginHorizontal: THUMB / 2, borderRadius: 2, backgroundColor: barTrack, pointerEvents: 'none' },
  filled: { height: 4, borderRadius: 2 },
  thumb: { position: 'absolute', width: THUMB, height: THUMB, borderRadius: THUMB / 2, pointerEvents: 'none' },
});

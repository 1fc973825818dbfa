/*
 * Shows a position as a thumb on a thin track and lets the user move it. `useSlider` takes the
 * props and returns what the view needs for input, together with the pressed state; the component
 * turns the value into pixels and ARIA values. The thumb is placed from the `value` prop, so it
 * moves only when the caller passes a new one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatTime } from '#/models/video/formatTime';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { useSlider } from '#/views/components/gestures/useSlider';

type Props = {
  /** Like `max` and `step`, in milliseconds. */
  value: number;
  max: number;
  step: number;
  length: number;
  color: string;
  thumbSize: number;
  pressedThumbSize?: number;
  /** The height that takes touches. */
  touchHeight?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onChange: (value: number) => void;
  onChangeFinish: (value: number) => void;
};

const KEY_STEP_MS = 5000;
/**
 * With the default `touchHeight` of 38, `hitSlop` adds (38 - 24) / 2 = 7 above and below.
 */
const HEIGHT = 24;

/** A position in a sound or a video: to drag, to tap, or to move by the arrow keys and a screen reader. */
export function SeekSlider(props: Props) {
  const { value, max, length, color, thumbSize } = props;
  const { pressedThumbSize = thumbSize, touchHeight = 38 } = props;
  const t = useTranslation();
  const { sliderProps, isPressed } = useSlider({ ...props, keyStep: KEY_STEP_MS });

  // Keeps the thumb on the track when `value` is negative or beyond `max`.
  const position = Math.min(Math.max(value, 0), max);
  // A `max` of 0 would make the division NaN. Otherwise 30000 of 120000 on a length of 200 gives
  // 50.
  const played = max > 0 ? (position / max) * length : 0;
  // Half of this is taken off `left`, so the thumb stays centred on the position when a press
  // changes its size.
  const size = isPressed ? pressedThumbSize : thumbSize;
  return (
    <View
      {...sliderProps}
      aria-label={t('global-user:accessibilityLabel.media.position')}
      aria-valuemin={0}
      aria-valuemax={Math.round(max / 1000)}
      aria-valuenow={Math.round(position / 1000)}
      aria-valuetext={`${formatTime(value)} / ${formatTime(max)}`}
      hitSlop={{ top: (touchHeight - HEIGHT) / 2, bottom: (touchHeight - HEIGHT) / 2 }}
      style={[styles.slider, OWN_GESTURES, { width: length }, props.style]}
    >
      <View style={styles.track}>
        <View style={[styles.played, { width: played, backgroundColor: color }]} />
      </View>
      <View style={[styles.thumb, { left: played - size / 2, width: size, height: size, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  track: { height: 2, backgroundColor: '#CECECE', pointerEvents: 'none' },
  played: { height: 2 },
  thumb: { position: 'absolute', borderRadius: 20, pointerEvents: 'none' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { toPoints } from '#/models/tips/video/strip';
import { formatTimeWithMs } from '#/models/video/formatTime';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { useSlider } from '#/views/components/gestures/useSlider';

type Props = {
  label: string;
  /** In milliseconds, like `max` and `step`. */
  value: number;
  max: number;
  step: number;
  /** How far the touch area reaches to the left and to the right of the value. */
  reach: readonly [left: number, right: number];
  onGrab?: () => void;
  onMove: (value: number) => void;
  onRelease: () => void;
  children: (isPressed: boolean) => ReactNode;
};

/** A point in time, to drag along a strip. The strip itself can still be scrolled beside it. */
export function StripHandle({ label, value, max, step, reach: [left, right], children, ...on }: Props) {
  const { sliderProps, isPressed } = useSlider({
    value,
    max,
    step,
    length: toPoints(max),
    isThumb: true,
    onGrab: on.onGrab,
    onChange: on.onMove,
    onChangeFinish: on.onRelease,
  });
  return (
    <View
      {...sliderProps}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={formatTimeWithMs(value)}
      style={[styles.area, OWN_GESTURES, { left: toPoints(value) - left, width: left + right }]}
    >
      <View style={[styles.drawing, { left }]}>{children(isPressed)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, height: '100%' },
  drawing: { position: 'absolute', top: 0, height: '100%', pointerEvents: 'none' },
});

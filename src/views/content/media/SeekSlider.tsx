import { useRef, useState } from 'react';
import { type GestureResponderEvent, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatTime } from './formatTime';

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
const HEIGHT = 24;

/** A position in a sound or a video: to drag, to tap, or to move by the arrow keys and a screen reader. */
export function SeekSlider(props: Props) {
  const { value, max, step, length, color, thumbSize, disabled, onChange, onChangeFinish } = props;
  const { pressedThumbSize = thumbSize, touchHeight = 38 } = props;
  const t = useTranslation();
  const [isPressed, setIsPressed] = useState(false);
  const drag = useRef({ left: 0, value: 0 });

  const bounded = (wanted: number) => Math.min(Math.max(wanted, 0), max);
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.pageX - drag.current.left) / length;
    drag.current.value = bounded(Math.round((share * max) / step) * step);
    onChange(drag.current.value);
  };
  const grab = (event: GestureResponderEvent) => {
    drag.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
    setIsPressed(true);
    follow(event);
    // Keeps a native pager around the slider from taking the drag.
    return true;
  };
  const letGo = () => {
    setIsPressed(false);
    onChangeFinish(drag.current.value);
  };
  const jumpTo = (wanted: number) => {
    if (disabled) return;
    onChange(bounded(wanted));
    onChangeFinish(bounded(wanted));
  };

  const back = value - KEY_STEP_MS;
  const forward = value + KEY_STEP_MS;
  const onKeyDown = (event: { key: string; preventDefault(): void }) => {
    const targets = { ArrowLeft: back, ArrowDown: back, ArrowRight: forward, ArrowUp: forward, Home: 0, End: max };
    const [, target] = Object.entries(targets).find(([key]) => key === event.key) ?? [];
    if (target === undefined) return;
    event.preventDefault();
    jumpTo(target);
  };

  const played = max > 0 ? (bounded(value) / max) * length : 0;
  const size = isPressed ? pressedThumbSize : thumbSize;
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={t('global-user:accessibilityLabel.media.position')}
      aria-disabled={disabled}
      aria-valuemin={0}
      aria-valuemax={Math.round(max / 1000)}
      aria-valuenow={Math.round(bounded(value) / 1000)}
      aria-valuetext={`${formatTime(value)} / ${formatTime(max)}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => jumpTo(nativeEvent.actionName === 'increment' ? forward : back)}
      {...(Platform.OS === 'web' && { onKeyDown })}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
      onResponderRelease={letGo}
      onResponderTerminate={letGo}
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

const OWN_GESTURES: object | undefined = Platform.select({
  web: { touchAction: 'none', userSelect: 'none', cursor: 'pointer' },
});

const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  track: { height: 2, backgroundColor: '#CECECE', pointerEvents: 'none' },
  played: { height: 2 },
  thumb: { position: 'absolute', borderRadius: 20, pointerEvents: 'none' },
});

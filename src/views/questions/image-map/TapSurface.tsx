import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { onKeys } from '#/views/components/gestures/onKeys';
import { black, white } from '#/views/components/theme/palette';

type Props = { size: number; disabled: boolean; onTap: (x: number, y: number) => void };

/** An arrow key moves the sight by so much of the side. */
const KEY_STEP = 1 / 40;
const SIGHT = 22;
/** A finger that has gone further than this was not tapping. */
const SLOP = 12;

/** Covers a square, and says where it is tapped. With a keyboard, a sight is aimed instead. */
export function TapSurface({ size, disabled, onTap }: Props) {
  const t = useTranslation();
  const [sight, setSight] = useState<{ x: number; y: number }>();
  const start = useRef({ pageX: 0, pageY: 0, locationX: 0, locationY: 0 });

  const press = ({ nativeEvent: { pageX, pageY, locationX, locationY } }: GestureResponderEvent) => {
    start.current = { pageX, pageY, locationX, locationY };
    setSight(undefined);
  };
  const release = (event: GestureResponderEvent) => {
    // Or a browser would send a click after the finger, onto whatever the tap has opened.
    event.preventDefault();
    const { nativeEvent } = event;
    const { pageX, pageY, locationX, locationY } = start.current;
    if (Math.hypot(nativeEvent.pageX - pageX, nativeEvent.pageY - pageY) <= SLOP) onTap(locationX, locationY);
  };
  const aim = (right: number, down: number) => () =>
    setSight(({ x, y } = { x: 0.5, y: 0.5 }) => ({ x: moved(x, right), y: moved(y, down) }));
  const fire = sight ? () => onTap(sight.x * size, sight.y * size) : aim(0, 0);
  const keys = {
    ArrowLeft: aim(-1, 0),
    ArrowRight: aim(1, 0),
    ArrowUp: aim(0, -1),
    ArrowDown: aim(0, 1),
    Enter: fire,
    ' ': fire,
  };

  return (
    <View
      accessible
      role="button"
      tabIndex={0}
      aria-label={t('global-user:accessibilityLabel.quizz.imageMap')}
      aria-disabled={disabled}
      {...(!disabled && onKeys(keys))}
      onStartShouldSetResponder={() => !disabled}
      onResponderGrant={press}
      onResponderRelease={release}
      style={[StyleSheet.absoluteFill, styles.surface]}
    >
      {sight && <View style={[styles.sight, { left: sight.x * size - SIGHT / 2, top: sight.y * size - SIGHT / 2 }]} />}
    </View>
  );
}

const moved = (share: number, steps: number) => Math.min(Math.max(share + steps * KEY_STEP, 0), 1);

const styles = StyleSheet.create({
  surface: { cursor: 'pointer', outlineOffset: -3 },
  sight: {
    position: 'absolute',
    width: SIGHT,
    height: SIGHT,
    borderRadius: SIGHT / 2,
    borderWidth: 3,
    borderColor: black,
    outlineStyle: 'solid',
    outlineWidth: 2,
    outlineColor: white,
    pointerEvents: 'none',
  },
});

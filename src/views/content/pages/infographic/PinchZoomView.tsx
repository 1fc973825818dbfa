/*
 * Turns touches, wheel and keys into calls on one PanZoom, which holds the position and scale and
 * writes them to animated values. Moving the content therefore needs no render; rendering only
 * brings new sizes.
 */
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { OWN_GESTURES } from '../../media/ownGestures';
import type { Size } from './infographicSize';
import { PanZoom } from './panZoom';

type Props = { visibleSize: Size; contentSize: Size; label: string; children: ReactNode };

const KEY_STEP = 80;

/** A content to pinch, double-tap and drag. In a browser the wheel and the arrow keys move it too, and "+" and "-" zoom. */
export function PinchZoomView({ visibleSize, contentSize, label, children }: Props) {
  const [zoom] = useState(() => new PanZoom());
  // Callers may pass new size objects at every render: resizing keeps the scale and only brings
  // the corner back within its limits.
  useLayoutEffect(() => zoom.resize(visibleSize, contentSize), [zoom, visibleSize, contentSize]);

  // Arrows move the content the opposite way: ArrowUp pushes it 80 down, to show what is above.
  const keys: Record<string, () => void> = {
    ArrowUp: () => zoom.panBy(0, KEY_STEP),
    ArrowDown: () => zoom.panBy(0, -KEY_STEP),
    ArrowLeft: () => zoom.panBy(KEY_STEP, 0),
    ArrowRight: () => zoom.panBy(-KEY_STEP, 0),
    '+': () => zoom.zoomBy(1.5),
    '-': () => zoom.zoomBy(1 / 1.5),
  };
  const inBrowser = {
    onKeyDown: ({ key }: KeyboardEvent) => keys[key]?.(),
    onWheel: ({ deltaX, deltaY }: WheelEvent) => zoom.panBy(-deltaX, -deltaY),
  };

  const { x, y, scale } = zoom.animated;
  return (
    <View
      accessible
      role="img"
      aria-label={label}
      tabIndex={0}
      {...(Platform.OS === 'web' && inBrowser)}
      style={[StyleSheet.absoluteFill, styles.view, OWN_GESTURES]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent: { pageX, pageY, locationX, locationY, touches } }) =>
        zoom.grab({ x: pageX - locationX, y: pageY - locationY }, touches)
      }
      onResponderMove={({ nativeEvent }) => zoom.follow(nativeEvent.touches)}
    >
      <Animated.View
        style={[styles.content, contentSize, { transform: [{ translateX: x }, { translateY: y }, { scale }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * Scaling from the left top keeps the corner where PanZoom puts it. The content takes no touches,
 * so their location is measured from the view, as `grab` needs.
 */
const styles = StyleSheet.create({
  view: { overflow: 'hidden' },
  content: { position: 'absolute', transformOrigin: 'left top', pointerEvents: 'none' },
});

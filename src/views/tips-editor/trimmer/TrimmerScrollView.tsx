/*
 * A horizontal scroll view that keeps a marker in sight. When the screen gets focus and its width
 * is known it jumps to put the marker in the middle; after that it scrolls only as far as
 * `followMarker` asks when the marker moves. The refs hold the scroll offset and the last marker,
 * as neither needs a new render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { followMarker } from '#/models/tips/video/strip';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { useLayout } from '#/views/components/hooks/useLayout';
import { useMouseScroll } from '../strip/useMouseScroll';

type Props = ScrollViewProps & {
  /** In points from the start of the content. The view keeps it in sight. */
  markerPosition: number;
  /**
   * Governs both touch scrolling and dragging with the mouse.
   */
  enableScroll: boolean;
};

export function TrimmerScrollView({ markerPosition, enableScroll, children, ...props }: Props) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const lastMarker = useRef(markerPosition);
  const { width, onLayout } = useLayout();
  const isFocused = useIsFocused();
  const { dragProps, isDragged } = useMouseScroll({ view, offset, disabled: !enableScroll });

  const centreMarker = useEffectEvent(() => {
    // A width of 300 and a marker at 500 give 350, which leaves 150 points on either side. A
    // marker at 0 needs no scroll.
    if (markerPosition) view.current?.scrollTo({ x: markerPosition - width / 2, animated: false });
  });
  // The effect depends on this and not on the width, so a later change of size doesn't pull the
  // strip back to the marker.
  const hasWidth = width > 0;
  useEffect(() => {
    if (isFocused && hasWidth) return runAfterInteractionsWithDelay(() => centreMarker(), 1);
  }, [isFocused, hasWidth]);

  const follow = useEffectEvent((marker: number) => {
    // The move is judged from the old marker to the new one, so the ref may be updated only after
    // this call. Undefined means that the strip can stay where it is.
    const x = followMarker({ width, offset: offset.current }, lastMarker.current, marker);
    lastMarker.current = marker;
    if (x !== undefined) view.current?.scrollTo({ x, animated: true });
  });
  useEffect(() => {
    // On the first render the two are equal, which leaves the first position to `centreMarker`.
    if (markerPosition !== lastMarker.current) follow(markerPosition);
  }, [markerPosition]);

  return (
    <View {...dragProps} onLayout={onLayout} style={styles.frame}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...props}
        ref={view}
        scrollEnabled={enableScroll}
        onScroll={(event) => {
          // Following the marker and dragging with the mouse both start from this offset. The
          // handler comes after the spread props, so an `onScroll` from the caller is replaced.
          offset.current = event.nativeEvent.contentOffset.x;
        }}
        style={isDragged && styles.letThrough}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', userSelect: 'none' },
  letThrough: { pointerEvents: 'none' },
  // A short strip stands in the middle of a wide window.
  content: { flexGrow: 1, justifyContent: 'center' },
});

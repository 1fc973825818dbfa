/*
 * Turns between pages by a finger or by the `index` prop. One animated `position`, counted in
 * pages, drives every face: a touch's start is noted, a sideways move claims the gesture and sets
 * `position`, and the release asks for a new index. The parent decides, and an effect then
 * animates to whatever `index` holds.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { useLayout } from '../hooks/useLayout';
import { HoldCarouselContext } from './SlideCarousel';

type Props = {
  index: number;
  /** The learner has swiped towards another page. Unless `index` follows, the cube turns back. */
  onIndexChange: (index: number) => void;
  /** Each needs a key. */
  pages: readonly ReactElement[];
};

const SLOP = 12;
const SWIPE_DISTANCE = 60;

/** Pages that turn like the faces of a cube. All stay mounted; only the one in front can be reached. */
export function CubePager({ index, onIndexChange, pages }: Props) {
  const { width, onLayout } = useLayout();
  const position = useAnimationValue(index);
  const [isDragged, setIsDragged] = useState(false);
  // Set from within a page through `HoldCarouselContext`; while true, no new swipe can begin.
  const [isHeld, setIsHeld] = useState(false);
  const start = useRef({ pageX: 0, pageY: 0 });

  useEffect(() => {
    // Letting go changes `isDragged`, so this runs even when `index` stays the same, and turns the
    // cube back.
    if (!isDragged)
      Animated.timing(position, { toValue: index, duration: 300, useNativeDriver: NATIVE_DRIVER }).start();
  }, [position, index, isDragged]);

  const distanceOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.pageX;
  // A finger moving right brings the page before: at index 1, a distance of 80 gives 0. Beyond the
  // ends the result is -1 or `pages.length`, which `in pages` rejects.
  const targetOf = (event: GestureResponderEvent) => index - Math.sign(distanceOf(event));
  // Travel across has to exceed twice the travel up or down, which leaves scrolling to the page:
  // with 20 down, 30 across is too little and 41 is enough.
  const isSwipe = (event: GestureResponderEvent) =>
    !isHeld &&
    !isMouse(event) &&
    targetOf(event) in pages &&
    Math.abs(distanceOf(event)) > Math.max(SLOP, 2 * Math.abs(event.nativeEvent.pageY - start.current.pageY));

  // During a drag at index 1, with a width of 400, a finger 100 to the left sets `position` to
  // 1.25. Past the first or last page it stays at `index`.
  return (
    <View
      onLayout={onLayout}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        start.current = { pageX, pageY };
        // The start is only noted here; claiming the touch would take taps away from the controls
        // in the page.
        return false;
      }}
      onMoveShouldSetResponder={isSwipe}
      onResponderGrant={() => setIsDragged(true)}
      onResponderMove={(event) =>
        position.setValue(targetOf(event) in pages ? index - distanceOf(event) / width : index)
      }
      onResponderTerminationRequest={() => false}
      onResponderRelease={(event) => {
        setIsDragged(false);
        if (Math.abs(distanceOf(event)) > SWIPE_DISTANCE && targetOf(event) in pages) onIndexChange(targetOf(event));
      }}
      onResponderTerminate={() => setIsDragged(false)}
      style={[styles.cube, UNSCROLLABLE]}
    >
      <HoldCarouselContext value={setIsHeld}>
        {pages.map((page, face) => (
          <Animated.View
            key={page.key}
            style={[StyleSheet.absoluteFill, face !== index && styles.aside, getFaceStyle(position, face, width)]}
          >
            <Inert when={face !== index}>{page}</Inert>
          </Animated.View>
        ))}
      </HoldCarouselContext>
    </View>
  );
}

/** A mouse that drags selects text. */
const isMouse = ({ nativeEvent }: GestureResponderEvent) => 'type' in nativeEvent && nativeEvent.type === 'mousemove';

/** A face slides, and swings about the edge that it shares with its neighbour: the left one as it comes, then the right. */
function getFaceStyle(position: Animated.Value, face: number, width: number) {
  // At offset -1 the face waits at the right, at 0 it is in front, at 1 it has left to the left.
  // Around 0 the hinge changes from its left edge to its right one, unseen, because the angle is 0
  // there and the two shifts cancel out.
  const inputRange = [-1, -0.001, 0, 0.001, 1].map((offset) => face + offset);
  const through = (outputRange: number[] | string[]) =>
    position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const half = width / 2;
  // Transforms apply from last to first: the hinge edge is shifted onto the axis, the face turns,
  // and the edge is carried to its place. Half way, two neighbours meet in the middle at about 45
  // and -45 degrees.
  return {
    opacity: position.interpolate({
      inputRange: [face - 1, face - 0.9, face, face + 0.9, face + 1],
      outputRange: [0, 0.5, 1, 0.5, 0],
      extrapolate: 'clamp',
    }),
    transform: [
      { perspective: 1200 },
      { translateX: through([half, -half, 0, half, -half]) },
      { rotateY: through(['90deg', '0deg', '0deg', '0deg', '-90deg']) },
      { translateX: through([half, half, 0, -half, -half]) },
    ],
  };
}

/**
 * Later faces lie on top of earlier ones even when transparent; without `aside` they would catch
 * touches meant for the one in front.
 */
const styles = StyleSheet.create({ cube: { flex: 1, overflow: 'hidden' }, aside: { pointerEvents: 'none' } });

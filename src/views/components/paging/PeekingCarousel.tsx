/*
 * Shifts a row of slides so that the one at `index` stands in the middle, and turns a sideways
 * drag into a change of index. The parent owns the index: a release only reports the neighbour,
 * and the new index then alters the resting shift, to which the effect slides the row. A drag that
 * leads nowhere slides back from where it was let go.
 */
import type { ReactElement } from 'react';
import { useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import { Inert } from '#/platform/input/Inert';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';

type Props = {
  index: number;
  onIndexChange: (index: number) => void;
  width: number;
  slideWidth: number;
  children: readonly ReactElement[];
};

/**
 * A drag of exactly 40 still slides back; it takes more to change the slide.
 */
const SWIPE_DISTANCE = 40;

/** One slide in the middle, whose neighbours peep in. A finger or the mouse drags it; only that slide can be reached. */
export function PeekingCarousel({ index, onIndexChange, width, slideWidth, children }: Props) {
  // The shift that centres the slide: with a width of 300, slides of 200 and index 1 it is 50 -
  // 200 = -150, which puts that slide from 50 to 250.
  const rest = (width - slideWidth) / 2 - index * slideWidth;
  const translateX = useAnimationValue(rest);
  const start = useRef({ pageX: 0, pageY: 0 });

  useEffect(() => slideTo(translateX, rest), [translateX, rest]);

  // Page coordinates, because the row itself moves along with the finger.
  const distanceOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current.pageX;
  const release = (distance: number) => {
    // A drag to the left is negative and leads onwards: -60 at index 1 gives 2. However long the
    // drag, it moves by one slide.
    const next = Math.abs(distance) > SWIPE_DISTANCE ? index - Math.sign(distance) : index;
    // Past either end there is no child, so the row slides back. Otherwise the parent must take
    // the new index, as only a changed `rest` sets the row moving again.
    if (next !== index && children[next]) onIndexChange(next);
    else slideTo(translateX, rest);
  };

  return (
    <Animated.View
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        // Only notes the start and leaves the touch to the slide, so that taps get through. The
        // row takes over once the move exceeds 10 sideways and is greater sideways than up or
        // down.
        start.current = { pageX, pageY };
        return false;
      }}
      onMoveShouldSetResponderCapture={(event) =>
        Math.abs(distanceOf(event)) > Math.max(10, Math.abs(event.nativeEvent.pageY - start.current.pageY))
      }
      onResponderMove={(event) => translateX.setValue(rest + distanceOf(event))}
      onResponderTerminationRequest={() => false}
      onResponderRelease={(event) => release(distanceOf(event))}
      onResponderTerminate={() => release(0)}
      style={[styles.row, { transform: [{ translateX }] }]}
    >
      {children.map((slide, position) => (
        <View key={slide.key} style={[styles.slide, { width: slideWidth }, position !== index && styles.aside]}>
          <Inert when={position !== index}>{slide}</Inert>
        </View>
      ))}
    </Animated.View>
  );
}

/**
 * Starting a new slide ends one still running on the same value.
 */
function slideTo(value: Animated.Value, toValue: number) {
  Animated.timing(value, { toValue, duration: 220, useNativeDriver: NATIVE_DRIVER }).start();
}

const styles = StyleSheet.create({
  row: { flex: 1, alignSelf: 'flex-start', flexDirection: 'row', userSelect: 'none', pointerEvents: 'box-none' },
  slide: { alignItems: 'center', pointerEvents: 'box-none' },
  aside: { opacity: 0.7, transform: [{ scale: 0.92 }] },
});

/*
 * Recreates pull to refresh in the browser from touch events. A touch moves through three phases:
 * begin notes where it starts, move switches between pulled and rest, and end asks for the refresh
 * and waits in released. The indicator springs down while the finger has pulled or the refresh it
 * asked for is running.
 */
import { useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimationValue } from '#/views/components/animation/animationValues';
import { PulseSpinner } from '#/views/components/loaders/spinners';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import type { PullToRefreshProps } from './PullToRefreshView';

/** A finger that has gone further down than this has pulled. */
const MIN_PULL_DISTANCE = 10;
/**
 * Counted from the indicator's resting place, 10 above the view: it stops at 100 below the top.
 */
const PULLED_OFFSET = 110;
const INDICATOR_SIZE = 36;

/** A browser's scroll view has no refresh control: a finger that is drawn down from the top asks for a refresh. */
export function PullToRefreshView({ design, isOff, isRefreshing, onRefresh, children, ...props }: PullToRefreshProps) {
  const isDisabled = props.isDisabled || isOff;
  // Where the current touch began, or undefined when the touch doesn't count. Being a ref, it
  // changes without a render.
  const start = useRef<{ pageX: number; pageY: number }>(undefined);
  const [phase, setPhase] = useState<'rest' | 'pulled' | 'released'>('rest');
  const offset = useAnimationValue(0);
  // A refresh that began elsewhere leaves the phase at rest, so it doesn't bring the indicator
  // down.
  const isDown = !isDisabled && (phase === 'pulled' || (phase === 'released' && isRefreshing));
  // Set during the render, so React starts over at once with the new phase. It ends the wait when
  // the refresh is over, and also when a release started none.
  if (phase === 'released' && !isRefreshing) setPhase('rest');

  useEffect(() => {
    Animated.spring(offset, { toValue: isDown ? PULLED_OFFSET : 0, speed: 30, useNativeDriver: false }).start();
  }, [isDown, offset]);

  const begin = ({ nativeEvent, currentTarget, target }: GestureResponderEvent) => {
    // The touches of a sheet that the page has opened arrive here too.
    const isOnPage = currentTarget instanceof Node && target instanceof Node && currentTarget.contains(target);
    // A touch that begins while the pull is disabled or a refresh runs is ignored up to its end,
    // even if that changes meanwhile.
    start.current = isOnPage && !isDisabled && !isRefreshing ? nativeEvent.changedTouches[0] : undefined;
  };
  // The finger must have gone down by more than 10 and by more than it went sideways. Down 30 and
  // across 12 is a pull, since 30 > 12; down 30 and across 40 is a swipe.
  const hasPulled = ({ nativeEvent }: GestureResponderEvent) => {
    const [from, to] = [start.current, nativeEvent.changedTouches[0]];
    return from && to && to.pageY - from.pageY > Math.max(MIN_PULL_DISTANCE, Math.abs(to.pageX - from.pageX));
  };
  // Judged afresh at each move, so a finger that goes back up takes the pull back.
  const move = (event: GestureResponderEvent) => start.current && setPhase(hasPulled(event) ? 'pulled' : 'rest');
  // Tests the distance again at the release, so only a finger that is still far enough down asks
  // for a refresh. A cancelled touch goes to rest without asking.
  const end = (event: GestureResponderEvent) => {
    if (hasPulled(event)) onRefresh();
    if (start.current) setPhase('released');
  };

  // Clamped because the spring can overshoot at both ends: 0.6 at rest, 0.8 at 7.5, and 1 from 15
  // on.
  const opacity = offset.interpolate({ inputRange: [0, 15], outputRange: [0.6, 1], extrapolate: 'clamp' });
  return (
    <View
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={() => setPhase('rest')}
      style={styles.root}
    >
      {children}
      {!isOff && (
        <Animated.View aria-hidden style={[styles.indicator, { opacity, transform: [{ translateY: offset }] }]}>
          {isDown && <PulseSpinner size={INDICATOR_SIZE} color={design.mainColor} />}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  // At rest it lies under the header.
  indicator: {
    position: 'absolute',
    top: -10,
    alignSelf: 'center',
    width: INDICATOR_SIZE,
    height: INDICATOR_SIZE,
    borderRadius: INDICATOR_SIZE / 2,
    backgroundColor: white,
    pointerEvents: 'none',
    ...elevationStyles.lvl8,
  },
});

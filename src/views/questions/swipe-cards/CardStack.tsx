/*
 * Shows the top three cards of a pile and turns a vertical drag of the first into a throw. The
 * pile is controlled: `thrown` decides the depth of each card, and a drag is only reported through
 * `onThrow`. The card flies off once the parent has added its side to `thrown`, so a side added by
 * a button sends it away in the same way. Each card owns its animated values, which follow changes
 * of its depth and side.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { SwipeCard as Card } from '#/models/quizz/question';
import type { Side } from '#/models/quizz/rules/swipeCards';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { secondaryText } from '#/views/components/theme/palette';
import { SwipeCard } from './SwipeCard';

type Props = {
  cards: readonly Card[];
  /** Where each card has gone so far. The next one is on top. */
  thrown: readonly Side[];
  size: number;
  onThrow: (side: Side) => void;
};

const STACK_SIZE = 3;
/** How much of each card beneath shows. */
const EDGE = 8;
const MIN_HEIGHT = 64;
const FLIGHT = 420;

/** A pile whose top card can be thrown up or down. In a low window the cards are lower than wide. */
export function CardStack({ cards, thrown, size, onThrow }: Props) {
  const t = useTranslation();
  const { height, onLayout } = useLayout();
  // Keeps (2 * 3 - 1) * 8 = 40 free for the edges, so an area 300 high gives cards of at most 260.
  // A height of 0 sets no limit.
  const maxHeight = height ? Math.max(height - (2 * STACK_SIZE - 1) * EDGE, MIN_HEIGHT) : undefined;

  return (
    <View onLayout={onLayout} style={styles.area}>
      {thrown.length === cards.length && (
        <Text style={styles.done}>{t('global-user:lesson.chapter.quizz.swipecards.noMoreCard')}</Text>
      )}
      {cards.map((card, position) => {
        // With two cards thrown, card 2 is on top at depth 0, cards 3 and 4 lie beneath it, card 1
        // is flying off at -1 and card 0 is gone.
        const depth = position - thrown.length;
        // The card that was thrown last is still in the air.
        if (depth < -1 || depth >= STACK_SIZE) return null;
        // The key must stay with the card while its depth changes, because the values that carry
        // it up the pile and away live in the component.
        return (
          <StackedCard key={card._id ?? position} depth={depth} thrownTo={thrown[position]} onThrow={onThrow}>
            <SwipeCard card={card} size={size} maxHeight={maxHeight} />
          </StackedCard>
        );
      })}
    </View>
  );
}

type StackedProps = Pick<Props, 'onThrow'> & { depth: number; thrownTo?: Side; children: ReactNode };

function StackedCard({ depth, thrownTo, onThrow, children }: StackedProps) {
  const travel = useAnimationValue(0);
  // Starts at the depth of mounting, so a card that joins the bottom of the pile appears in place.
  const level = useAnimationValue(depth);
  const start = useRef({ y: 0, time: 0 });
  const isOnTop = depth === 0;

  // A thrown card has depth -1 but is held at level 0, so it leaves from the top place.
  useEffect(() => moveTo(level, Math.max(depth, 0)), [level, depth]);
  // Side 0 flies up to -420 and side 1 down to 420. If the side is taken away again, a card that
  // is still mounted comes back to 0.
  useEffect(() => moveTo(travel, thrownTo === undefined ? 0 : ([-FLIGHT, FLIGHT][thrownTo] ?? 0)), [travel, thrownTo]);

  const grab = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = { y: nativeEvent.pageY, time: nativeEvent.timestamp };
    // Keeps a native pager around the stack from taking the drag.
    return true;
  };
  // A negative distance is upwards and gives side 0. A drag of 50 down in 150 ms exceeds 30 and
  // gives side 1; the same 50 in 300 ms falls short of 70, and the card slides back.
  const letGo = ({ nativeEvent }: GestureResponderEvent) => {
    const distance = nativeEvent.pageY - start.current.y;
    // A press on an answer button can take the card off the top during the drag. It is then flying
    // already, and must be neither thrown again nor pulled back.
    if (isOnTop && isThrow(distance, nativeEvent.timestamp - start.current.time)) onThrow(distance < 0 ? 0 : 1);
    else if (isOnTop) moveTo(travel, 0);
  };

  // For the opacity this means full up to 210 either way, then a fade that ends with the flight at
  // 420.
  const flight = (outputRange: number[] | string[]) =>
    travel.interpolate({ inputRange: [-FLIGHT, -FLIGHT / 2, FLIGHT / 2, FLIGHT], outputRange });
  // Only levels 0 and 1 are given. Interpolation carries the line on, so level 2 lies 16 lower and
  // is 0.9 as wide.
  const perLevel = (outputRange: number[]) => level.interpolate({ inputRange: [0, 1], outputRange });

  return (
    <Animated.View
      testID={isOnTop ? 'top-card' : undefined}
      aria-hidden={!isOnTop}
      onStartShouldSetResponder={() => isOnTop}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={({ nativeEvent }) => travel.setValue(nativeEvent.pageY - start.current.y)}
      onResponderRelease={letGo}
      onResponderTerminate={() => moveTo(travel, 0)}
      style={[
        styles.card,
        isOnTop ? OWN_GESTURES : styles.untouchable,
        {
          zIndex: STACK_SIZE - depth,
          opacity: flight([0, 1, 1, 0]),
          transform: [
            { translateY: travel },
            { rotate: flight(['-8deg', '-4deg', '4deg', '8deg']) },
            { translateY: perLevel([0, EDGE]) },
            { scaleX: perLevel([1, 0.95]) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** Far enough, or a short flick. */
const isThrow = (distance: number, duration: number) => Math.abs(distance) > (duration < 200 ? 30 : 70);

/**
 * Starting an animation stops the one already running on the same value, so a new target takes
 * over from the current position.
 */
const moveTo = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 250, useNativeDriver: NATIVE_DRIVER }).start();

const styles = StyleSheet.create({
  area: { flex: 1, zIndex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  card: { position: 'absolute' },
  untouchable: { pointerEvents: 'none' },
  done: { fontSize: 16, color: secondaryText },
});

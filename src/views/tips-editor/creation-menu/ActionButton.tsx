/*
 * Shows a floating button and, while it is open, a second copy of it in a portal, with a backdrop
 * and a column of choices. The outer component owns only whether the dial is open; the dial owns
 * its animations and reports back once it has closed. A choice therefore travels from the item
 * through the closing animation to `onClosed`, which removes the dial and only then calls
 * `onItemPress`. The page's button is measured while the dial is open, so that the copy and the
 * column line up with it.
 */
import Plus from 'lucide-react-native/icons/plus';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useLayoutMeasure } from '#/views/components/hooks/useLayoutMeasure';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { bodyText, white } from '#/views/components/theme/palette';

type Item<Value> = { readonly value: Value; readonly label: string; readonly Icon: IconComponent };

type Props<Value> = {
  design: Design;
  btnStyle?: StyleProp<ViewStyle>;
  items: readonly Item<Value>[];
  onItemPress: (value: Value) => void;
};

const PlusIcon = lineIcon(Plus);

const OPENING = { duration: 250, easing: Easing.inOut(Easing.quad), useNativeDriver: NATIVE_DRIVER };
const CLOSING = { duration: 225, easing: Easing.out(Easing.quad), useNativeDriver: NATIVE_DRIVER };
const SPRING = { tension: 45, friction: 7, useNativeDriver: NATIVE_DRIVER };

/** A round button that opens a column of choices above itself, over the darkened screen. */
export function ActionButton<Value extends string>({ design, btnStyle, items, onItemPress }: Props<Value>) {
  const label = useTranslation()('global-user:tipsEdit.createTips');
  const [isOpen, setIsOpen] = useState(false);
  const button = useRef<View>(null);
  // Comes last in the style of the dial's button, so the measured distance wins over a `right` in
  // `btnStyle`.
  const right = useDistanceToRight(button, isOpen);
  return (
    <>
      <RoundFloatingButton
        ref={button}
        accessibilityLabel={label}
        Icon={PlusIcon}
        btnColor={design.mainColor}
        iconColor={design.mainColorText}
        onPress={() => setIsOpen(true)}
        style={[styles.button, btnStyle]}
      />
      {isOpen && (
        <LoggedPortal name="action-button" onFailure={() => setIsOpen(false)}>
          <SpeedDial
            label={label}
            design={design}
            btnStyle={[btnStyle, { right }]}
            right={right}
            items={items}
            onClosed={(value) => {
              // The dial is taken away before the choice is reported, so whatever the choice opens
              // does not share the screen with it. Closing by the backdrop, the back action or the
              // button gives no value, and nothing is reported.
              setIsOpen(false);
              if (value) onItemPress(value);
            }}
          />
        </LoggedPortal>
      )}
    </>
  );
}

/** On a large screen the button may stand at the edge of a column. */
function useDistanceToRight(button: RefObject<View | null>, isOpen: boolean) {
  const [place] = useLayoutMeasure(button, isOpen);
  const { width } = useWindowDimensions();
  // In a window 1000 wide, a button at 600 that is 56 wide lies 1000 - 600 - 56 = 344 from the
  // right edge. Until there is a measure, the plain margin is used.
  return place ? width - place.px - place.width : MARGIN;
}

type DialProps<Value> = Omit<Props<Value>, 'onItemPress'> & {
  label: string;
  right: number;
  /** After the closing animation, with what was chosen. */
  onClosed: (value?: Value) => void;
};

function SpeedDial<Value extends string>({ label, design, btnStyle, right, items, onClosed }: DialProps<Value>) {
  const progress = useAnimationValue(0);
  const [isClosing, setIsClosing] = useState(false);
  // A ref rather than state, because it changes at once: a second press that comes before the next
  // render must already see it.
  const hasClosed = useRef(false);

  // The dial is mounted only while it is open, so the opening animation belongs to the mount.
  useEffect(() => Animated.timing(progress, { toValue: 1, ...OPENING }).start(), [progress]);

  const close = (value?: Value) => {
    // The first way of closing wins. Without this, a second press during the closing animation
    // would start another one and call `onClosed` twice.
    if (hasClosed.current) return;
    hasClosed.current = true;
    // Makes the items leave at the same time as the backdrop fades, as each of them runs its own
    // animation.
    setIsClosing(true);
    Animated.timing(progress, { toValue: 0, ...CLOSING }).start(() => onClosed(value));
  };

  return (
    <ModalLayer label={label} onBack={() => close()}>
      <Backdrop opacity={progress} onPress={() => close()} style={styles.backdrop} />
      <View style={[styles.column, { right }]}>
        {items.map((item, index) => (
          <DialItem
            key={item.value}
            item={item}
            delay={(400 / items.length) * (items.length - 1 - index)}
            isClosing={isClosing}
            onPress={() => close(item.value)}
          />
        ))}
      </View>
      <RoundFloatingButton
        accessibilityLabel={label}
        aria-expanded
        Icon={PlusIcon}
        btnColor={design.mainColor}
        iconColor={design.mainColorText}
        onPress={() => close()}
        style={[
          styles.button,
          btnStyle,
          { transform: [{ rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '45deg'] }) }] },
        ]}
      />
    </ModalLayer>
  );
}

type ItemProps = { item: Item<string>; delay: number; isClosing: boolean; onPress: () => void };

/**
 * Fades and slides one choice in with a spring, and out with the closing timing. The dial's delays
 * run from the last item to the first: with three items they are about 267, 133 and 0 ms, so the
 * lowest one, nearest to the button, moves first.
 */
function DialItem({ item: { label, Icon }, delay, isClosing, onPress }: ItemProps) {
  const presence = useAnimationValue(0);
  // Keeps the delay of the first render. If the number of items changed while the dial is open, a
  // new delay would otherwise run the effect below again.
  const [firstDelay] = useState(delay);

  useEffect(() => {
    const motion = isClosing
      ? Animated.timing(presence, { toValue: 0, ...CLOSING })
      : Animated.spring(presence, { toValue: 1, delay: firstDelay, ...SPRING });
    motion.start();
    // Stops the spring before the closing motion takes over the same value, also when an item
    // still waits for its delay.
    return () => motion.stop();
  }, [presence, isClosing, firstDelay]);

  const translateX = presence.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });
  return (
    <Animated.View style={{ opacity: presence, transform: [{ translateX }] }}>
      <Touchable onPress={onPress} style={styles.item}>
        <Icon style={styles.icon} />
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const MARGIN = 16;

/**
 * The column's bottom comes to 16 + 56 + 16 = 88, which puts it above the button, whose own bottom
 * is 16.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', right: MARGIN, bottom: MARGIN },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.65)' },
  column: { position: 'absolute', bottom: MARGIN + 56 + 16, alignItems: 'flex-end', gap: 12 },
  item: {
    width: 270,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    borderRadius: 30,
    backgroundColor: white,
    ...elevationStyles.lvl4,
  },
  icon: { width: 24, height: 24 },
  label: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: bodyText },
});

/*
 * Draws one round button of a true/false pair and animates it once a side is chosen. The parent
 * owns the choice: a press is only reported, comes back as `value`, and that starts the animation,
 * whose end calls the parent a second time. Both buttons of a pair need the same `value`, since
 * each works out from it whether to grow or to shrink.
 */
import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { toggleState } from '#/views/components/buttons/toggleState';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { getSide } from './sides';

type Props = {
  /** Which of the two buttons this is. */
  isTrue: boolean;
  /** The side that is chosen: its button grows, the other shrinks. */
  value?: boolean;
  design: Design;
  isDisabled?: boolean;
  /**
   * Called at once on a press; the size changes only when `value` follows.
   */
  onPress: (isTrue: boolean) => void;
  /** When the growth has ended, or has been cut short. */
  onFinalPress: () => void;
};

export function TrueFalseButton({ isTrue, value, design, isDisabled, onPress, onFinalPress }: Props) {
  const scale = useAnimationValue(1);
  // Reads the latest callback without being a dependency of the effect. As a dependency, a
  // function made anew by each parent render would restart the animation.
  const onGrown = useEffectEvent(onFinalPress);

  // Both buttons animate, but only the chosen one reports the end, so one choice is not reported
  // by the pair twice over. With true chosen, the true button goes to 1.2 and reports, while the
  // false one goes to 0.8 in silence.
  useEffect(() => {
    if (value === undefined) return;
    const isChosen = value === isTrue;
    const bounce = { duration: 450, easing: Easing.bounce, useNativeDriver: NATIVE_DRIVER };
    Animated.timing(scale, { ...bounce, toValue: isChosen ? 1.2 : 0.8 }).start(() => isChosen && onGrown());
    // Setting the value also stops a running animation, which makes its end callback run, and lets
    // the next one start from 1.
    return () => scale.setValue(1);
  }, [value, isTrue, scale]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable
        {...{ dataSet: { filled: '' } }}
        role="button"
        {...toggleState(value === isTrue)}
        disabled={isDisabled}
        onPress={() => onPress(isTrue)}
        style={[styles.circle, { backgroundColor: design.mainColor }]}
      >
        <Face isTrue={isTrue} color={design.mainColorText} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * Icon and label come from the same side record, so they cannot disagree.
 */
function Face({ isTrue, color }: { isTrue: boolean; color: string }) {
  const t = useTranslation();
  const { Icon, labelKey } = getSide(isTrue);
  return (
    <>
      <Icon fill={color} style={styles.icon} />
      <Text style={[styles.label, { color }]}>{t(labelKey)}</Text>
    </>
  );
}

/**
 * A transform leaves the layout alone: the circle of 86 is drawn 103.2 wide at 1.2 and 68.8 at
 * 0.8, without moving its neighbour.
 */
const styles = StyleSheet.create({
  circle: {
    width: 86,
    height: 86,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 43,
    ...focusRingApart,
    ...elevationStyles.lvl3,
  },
  icon: { width: 28, height: 28 },
  label: { fontWeight: 'bold', userSelect: 'none' },
});

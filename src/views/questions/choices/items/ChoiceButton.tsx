/*
 * Wraps the content of a choice in a pressable that reports its selected state and swells briefly
 * when picked. The selection comes from the parent, so the pulse follows the prop rather than the
 * press. The hook compares each value with the last to tell a new pick from a choice that was
 * already selected.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';

type Props = {
  isSelected: boolean;
  onPress: () => void;
  /** For a choice without a text. */
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What all choices have in common: they stay pressed, and pulse on being picked. */
export function ChoiceButton({ isSelected, onPress, label, containerStyle, style, children }: Props) {
  const scale = usePulse(isSelected);
  return (
    <Animated.View style={[containerStyle, { transform: [{ scale }] }]}>
      <Touchable {...toggleState(isSelected)} aria-label={label} activeOpacity={0.8} onPress={onPress} style={style}>
        {children}
      </Touchable>
    </Animated.View>
  );
}

const PULSE_DURATION = 600;

/** A choice that is first shown selected stays still. */
function usePulse(isSelected: boolean) {
  const progress = useAnimationValue(0);
  const wasSelected = useRef(isSelected);

  useEffect(() => {
    const isJustPicked = isSelected && !wasSelected.current;
    wasSelected.current = isSelected;
    if (!isJustPicked) return;
    Animated.timing(progress, { toValue: 1, duration: PULSE_DURATION, useNativeDriver: NATIVE_DRIVER }).start();
    // Runs when the choice is deselected or removed. Without this reset the value would stay at 1,
    // and the next pick would animate from 1 to 1, with no pulse.
    return () => progress.setValue(0);
  }, [isSelected, progress]);

  // Grows to 1.05 halfway and comes back to 1. Both ends give the same size, so resetting after a
  // finished pulse can't be seen.
  return progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.05, 1] });
}

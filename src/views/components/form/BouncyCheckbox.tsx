/*
 * Draws a round check box with an optional text. `BouncyCheckbox` only adds a default tick and
 * leaves the rest to `DefaultBouncyCheckbox`. A press and the space bar both end in `toggle`,
 * which sets the box's own state and reports the new value. A parent that passes `isChecked` has
 * to pass the new value back, or the box stays as it was.
 */
import Check from 'lucide-react-native/icons/check';
import { type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { lineIcon } from '../icons/icon';
import { Text } from '../text/Text';
import { hitslop } from '../theme/accessibility';
import { darkGrey500, kelvoraPurpleBO, white } from '../theme/palette';

type Props = {
  ref?: Ref<View>;
  /** Without it, the box keeps its own state. */
  isChecked?: boolean;
  /** Given the state that the learner asks for. */
  onPress?: (isChecked: boolean) => void;
  disabled?: boolean;
  /**
   * Also the name that a screen reader gets, unless there is an `accessibilityLabel`.
   */
  text?: string;
  /** For a box without a `text`. */
  accessibilityLabel?: string;
  size?: number;
  fillColor?: string;
  unfillColor?: string;
  /** What a checked box holds. */
  iconComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const DEFAULT_SIZE = 25;

const CheckIcon = lineIcon(Check, { strokeWidth: 4 });

/** A round check box that bounces under the finger. */
export function BouncyCheckbox({
  checkIconFill = white,
  checkIconStyle,
  ...props
}: Props & { checkIconFill?: string; checkIconStyle?: StyleProp<ViewStyle> }) {
  // The tick is half as wide as the disc: 12.5 for the default size of 25.
  const half = (props.size ?? DEFAULT_SIZE) / 2;
  const tick = <CheckIcon fill={checkIconFill} style={[{ width: half, height: half }, checkIconStyle]} />;
  // `ref` is still among `props`, so it reaches the pressable as well.
  return <DefaultBouncyCheckbox {...props} iconComponent={props.iconComponent ?? tick} />;
}

/** The same without the tick. */
export function DefaultBouncyCheckbox({ ref, ...props }: Props) {
  const { size = DEFAULT_SIZE, fillColor = kelvoraPurpleBO, unfillColor = 'transparent', text, disabled } = props;
  const [ownState, setOwnState] = useState(false);
  // With `??`, a false from the parent wins over an own state of true; `||` would let the own
  // state through.
  const isChecked = props.isChecked ?? ownState;
  const scale = useAnimationValue(1);

  // A new spring on the same value takes over from the running one, so after a quick tap the disc
  // returns to 1 from wherever it has got to.
  const bounceTo = (toValue: number) =>
    Animated.spring(scale, { toValue, bounciness: 20, useNativeDriver: NATIVE_DRIVER }).start();
  // Both steps start from the state on show, not from `ownState`, which may differ while a parent
  // decides.
  const toggle = () => {
    setOwnState(!isChecked);
    props.onPress?.(!isChecked);
  };
  // In a browser, the space bar presses only what has the role of a button.
  const onKeyDown = (event: { key: string; preventDefault: () => void }) => {
    // This path calls `toggle` without passing through `onPress`, so it has to test `disabled`
    // itself.
    if (event.key !== ' ' || disabled) return;
    // Otherwise the browser would also scroll the page, as it does by default on a space.
    event.preventDefault();
    toggle();
  };

  const disc = { width: size, height: size, borderRadius: size / 2, borderColor: fillColor };
  // The scale comes after `iconStyle`, so a `transform` given there is replaced and the bounce
  // stays.
  return (
    <Pressable
      ref={ref}
      role="checkbox"
      aria-checked={isChecked}
      aria-label={props.accessibilityLabel ?? text}
      disabled={disabled}
      hitSlop={hitslop}
      onPress={toggle}
      onPressIn={() => bounceTo(0.85)}
      onPressOut={() => bounceTo(1)}
      {...{ onKeyDown }}
      style={[styles.row, props.style]}
    >
      <Animated.View
        style={[
          styles.box,
          disc,
          { backgroundColor: isChecked ? fillColor : unfillColor },
          props.iconStyle,
          { transform: [{ scale }] },
        ]}
      >
        {isChecked && props.iconComponent}
      </Animated.View>
      {text ? <Text style={[styles.text, props.textStyle]}>{text}</Text> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
  text: { flexShrink: 1, fontSize: 16, color: darkGrey500 },
});

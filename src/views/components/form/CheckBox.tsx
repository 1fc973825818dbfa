/*
 * Draws a pressable box, radio or toggle with an optional label, and leaves the checked state to
 * the caller. The exported wrappers set a variant or add content, and hand their props to
 * `CommonCheckBoxComponent`. There `getIcon` chooses the drawing and `getFillColor` its colour,
 * both from the same `isChecked`. A press just reports `value` through `onCheck`, so the look
 * stays as it is until the caller passes a new `isChecked`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { toggleState } from '../buttons/toggleState';
import { Text } from '../text/Text';
import { darkGrey100, darkGrey300, kelvoraPurpleBO } from '../theme/palette';
import { type CheckBoxLook, CheckboxVariant, getIcon } from './checkBoxIcons';

type Fills = { fill?: string; disabledFill?: string; uncheckedFill?: string };

export type CheckBoxProps<Value = undefined> = CheckBoxLook &
  Fills & {
    label?: string;
    /** For a control without a `label`. */
    accessibilityLabel?: string;
    value?: Value;
    /** Given `value`. The caller flips `isChecked`. */
    onCheck?: (value: Value) => void;
    isDisabled?: boolean;
    isReadOnly?: boolean;
    /** Colours the drawing only, whereas `fill` also colours the label. */
    iconFill?: string;
    labelBeforeBox?: boolean;
    labelNumberOfLines?: number;
    /**
     * Replaces the whole text, so `labelStyle` and `labelNumberOfLines` have no effect with it. It
     * is called even when `label` is missing.
     */
    renderLabel?: (label: { label?: string; color: string }) => ReactNode;
    labelStyle?: StyleProp<TextStyle>;
    wrapperStyle?: StyleProp<ViewStyle>;
    iconStyle?: StyleProp<ViewStyle>;
  };

export function CheckBox<Value = undefined>(props: CheckBoxProps<Value>) {
  return <CommonCheckBoxComponent {...props} />;
}

export function Radio<Value = undefined>(props: CheckBoxProps<Value>) {
  return <CommonCheckBoxComponent variant={CheckboxVariant.RADIO} {...props} />;
}

export function Toggle<Value = undefined>(props: CheckBoxProps<Value>) {
  return <CommonCheckBoxComponent variant={CheckboxVariant.TOGGLE} {...props} />;
}

type WithContent = { children?: ReactNode; style?: StyleProp<ViewStyle> };

export function CheckBoxWithContentOnCheck<Value = undefined>({
  children,
  style,
  ...props
}: CheckBoxProps<Value> & WithContent) {
  // The content lies outside the pressable part, so a press on it does not count as a press on the
  // box.
  return (
    <View style={style}>
      <CommonCheckBoxComponent {...props} />
      {props.isChecked && children}
    </View>
  );
}

export function CommonCheckBoxComponent<Value = undefined>(props: CheckBoxProps<Value>) {
  const { label, isChecked = false, labelBeforeBox, fill, disabledFill, uncheckedFill } = props;
  const disabled = Boolean(props.isDisabled || props.isReadOnly);
  const Icon = getIcon(props);
  // An unchecked label stays `darkGrey300` even when disabled or given `uncheckedFill`; a checked
  // and disabled one takes `disabledFill`.
  const color = isChecked ? getFillColor({ disabled, isChecked, fill, disabledFill }) : darkGrey300;

  // `Boolean` turns an empty label into `false`, so that no bare string ends up inside the `View`.
  const text = props.renderLabel
    ? props.renderLabel({ label, color })
    : Boolean(label) && (
        <Text
          numberOfLines={labelBeforeBox ? undefined : props.labelNumberOfLines}
          style={[styles.label, { color }, props.labelStyle]}
        >
          {label}
        </Text>
      );

  // With the default styles and no label, a box of 16 with 5 of padding above and below is 26
  // high. `hitSlop` adds 9 on each side, which makes 44 to press.
  return (
    <Pressable
      role="button"
      {...toggleState(isChecked)}
      aria-label={props.accessibilityLabel}
      disabled={disabled}
      hitSlop={9}
      onPress={() => props.onCheck?.(props.value as Value)}
      style={disabled && styles.inert}
    >
      <View style={[styles.row, props.wrapperStyle]}>
        {labelBeforeBox && text}
        <Icon
          fill={getFillColor({ disabled, isChecked, fill: fill ?? props.iconFill, disabledFill, uncheckedFill })}
          style={[props.variant === CheckboxVariant.TOGGLE ? styles.toggle : styles.box, props.iconStyle]}
        />
        {!labelBeforeBox && text}
      </View>
    </Pressable>
  );
}

/**
 * `disabled` is tested first, so a disabled control has one colour whether checked or not. With no
 * colours given, `isChecked` alone yields `kelvoraPurpleBO`, and adding `disabled` yields
 * `darkGrey100`.
 */
export function getFillColor(state: Fills & { disabled?: boolean; isChecked?: boolean }) {
  const { fill = kelvoraPurpleBO, disabledFill = darkGrey100, uncheckedFill = darkGrey300 } = state;
  if (state.disabled) return disabledFill;
  return state.isChecked ? fill : uncheckedFill;
}

const styles = StyleSheet.create({
  inert: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 5 },
  box: { width: 16, height: 16 },
  toggle: { width: 36, height: 20 },
  label: { flexShrink: 1, paddingHorizontal: 15, fontSize: 14, fontWeight: '600' },
});

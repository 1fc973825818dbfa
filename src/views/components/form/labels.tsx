/*
 * Lays out label texts in a row, alone or beside an icon or a toggle. `Label` draws the text and
 * an optional status after it, and the other two components wrap it in a row of their own. In
 * those two, `style` is for the outer row and `labelStyle` for the label's row inside it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { Text } from '../text/Text';
import { altDangerousRed, darkGrey300, kelvoraPurpleBO } from '../theme/palette';
import { type CheckBoxProps, Toggle } from './CheckBox';

export type LabelProps = {
  children?: ReactNode;
  /** Follows the label, to say that its field is required or optional. */
  statusLabel?: string;
  /**
   * Has no effect without a `statusLabel`, since both the asterisk and the colour belong to that
   * text.
   */
  isRequired?: boolean;
  isOptional?: boolean;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  statusLabelStyle?: StyleProp<TextStyle>;
  /**
   * Spread after `numberOfLines`, so it can override the line limit. A `style` in it is replaced,
   * so text styles belong in `labelTextStyle`.
   */
  labelTextProps?: TextProps;
  statusLabelTextProps?: TextProps;
};

/**
 * With a status of "required", `isRequired` shows "*required" in red. If `isOptional` is set too,
 * the required colour wins, because it comes later in the style list.
 */
export function Label(props: LabelProps) {
  const { statusLabel, isRequired, numberOfLines = 2 } = props;
  return (
    <View style={[styles.row, props.style]}>
      <Text numberOfLines={numberOfLines} {...props.labelTextProps} style={[styles.label, props.labelTextStyle]}>
        {props.children}
      </Text>
      {statusLabel ? (
        <Text
          numberOfLines={2}
          {...props.statusLabelTextProps}
          style={[
            styles.status,
            props.isOptional && styles.optional,
            isRequired && styles.required,
            props.statusLabelStyle,
          ]}
        >
          {isRequired ? `*${statusLabel}` : statusLabel}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * The icon is drawn only when `Icon` is given, and without one no empty wrapper is left in the
 * row.
 */
export type LabelWithIconProps = LabelProps & {
  Icon?: IconComponent;
  iconFill?: string;
  iconStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
};

export function LabelWithIcon({
  Icon,
  iconFill = darkGrey300,
  iconStyle,
  iconWrapperStyle,
  labelStyle,
  style,
  ...label
}: LabelWithIconProps) {
  return (
    <View style={[styles.row, style]}>
      {Icon && (
        <View style={iconWrapperStyle}>
          <Icon fill={iconFill} style={[styles.icon, iconStyle]} />
        </View>
      )}
      <Label {...label} style={labelStyle} />
    </View>
  );
}

/**
 * The toggle's own `label` and `labelStyle` are dropped, because here the text comes from
 * `children` and `labelStyle` styles its row.
 */
type LabelWithToggleProps = Pick<LabelProps, 'children' | 'isRequired' | 'isOptional' | 'statusLabel' | 'style'> &
  Omit<CheckBoxProps, 'label' | 'labelStyle'> & { labelStyle?: StyleProp<ViewStyle> };

export function LabelWithToggle(props: LabelWithToggleProps) {
  const { children, isRequired, isOptional, statusLabel, labelStyle, style, ...toggle } = props;
  // The toggle takes its accessible name from the children only when they are plain text. For
  // other children the caller should pass `accessibilityLabel`, which also wins over the text
  // because it is spread later. The label is given no press handler, so presses are handled by the
  // toggle.
  return (
    <View style={[styles.row, style]}>
      <Toggle
        fill={kelvoraPurpleBO}
        accessibilityLabel={typeof children === 'string' ? children : undefined}
        {...toggle}
      />
      <Label {...{ isRequired, isOptional, statusLabel }} style={labelStyle}>
        {children}
      </Label>
    </View>
  );
}

/**
 * `flexShrink` lets a long text wrap or be cut off within the row instead of pushing its
 * neighbours out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: darkGrey300 },
  status: { flexShrink: 1, fontSize: 12, fontStyle: 'italic' },
  optional: { color: darkGrey300 },
  required: { color: altDangerousRed },
  icon: { width: 14, height: 14 },
});

/*
 * Draws the rows of a select's list, and the notice for when there are none. `OptionCell` takes
 * the choice and the callback and returns a `renderItem`, which works out the look of a row.
 * `PressableOption` handles the press and the hovering, and `Option` inside it draws the icon and
 * the label.
 */
import { type ReactElement, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { alpha } from '#/models/design/colors';
import { toggleState } from '../buttons/toggleState';
import { Text } from '../text/Text';
import { darkBlue100, darkBlue400, darkGrey100 } from '../theme/palette';
import { NOOP, SELECT_HEIGHT, type SelectOption } from './selectConstants';

type CellOptions = {
  onSelectOption?: (value: string) => void;
  selectedOptionValue?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Makes the `renderItem` of a list of options. */
export type RenderCell = (options: CellOptions) => (row: { item: SelectOption; index: number }) => ReactElement;

export const OptionCell: RenderCell = ({ onSelectOption, selectedOptionValue, containerStyle }) => {
  'use no memo'; // Called as a function, in spite of its name.
  // The list calls this as a plain function, so it is no place for hooks. The hover state lives in
  // `PressableOption`, which is a component.
  return ({ item, index }) => {
    const isSelected = item.value === selectedOptionValue;
    // An option with a colour of its own gets it here at 0.2 alpha, under a label in the full
    // colour. The same look marks a selected row and a hovered one.
    const selectedLook = { backgroundColor: item.color ? alpha(item.color, 0.2) : darkBlue100 };
    return (
      <PressableOption
        item={item}
        isSelected={isSelected}
        onSelectOption={onSelectOption}
        containerStyle={[isSelected && selectedLook, index === 0 && styles.first, containerStyle]}
        labelStyle={{ color: item.color ?? darkBlue400 }}
        hoverStyle={selectedLook}
      />
    );
  };
};

type OptionProps = {
  item: SelectOption;
  /**
   * An option's `color` is not applied to its icon, which takes this fill.
   */
  iconFill?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

type PressableOptionProps = OptionProps &
  Pick<CellOptions, 'onSelectOption'> & { isSelected?: boolean; hoverStyle?: StyleProp<ViewStyle> };

export function PressableOption({
  onSelectOption = NOOP,
  isSelected = false,
  hoverStyle,
  ...option
}: PressableOptionProps) {
  const [isHovered, setIsHovered] = useState(false);
  const { value } = option.item;
  // An empty `value` disables the row, so `onSelectOption` is not called with it from here. The
  // hover look lies on the pressable, behind any background that `containerStyle` gives the option
  // inside.
  return (
    <Pressable
      role="button"
      {...toggleState(isSelected)}
      disabled={!value}
      onPress={() => onSelectOption(value)}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      style={[styles.target, isHovered && [styles.hovered, hoverStyle]]}
    >
      <Option {...option} />
    </Pressable>
  );
}

export function Option({ item: { Icon, label }, iconFill = darkBlue400, containerStyle, labelStyle }: OptionProps) {
  // The label is tested with a ternary because `&&` would leave an empty label as a bare string in
  // the view, and React Native wants strings inside `Text`.
  return (
    <View style={[styles.option, containerStyle]}>
      {Icon && <Icon fill={iconFill} style={styles.icon} />}
      {label ? (
        <Text numberOfLines={2} style={[styles.label, labelStyle]}>
          {label}
        </Text>
      ) : null}
    </View>
  );
}

type NoOptionsProps = { noOptionsLabel?: string; fill?: string; style?: StyleProp<ViewStyle> };

export function NoOptionsDropdown({ noOptionsLabel, fill = darkBlue400, style }: NoOptionsProps) {
  // As high as one option row, so it can fill an empty list or stand alone as the menu.
  return (
    <View style={[styles.empty, style]}>
      <Text numberOfLines={1} style={{ color: fill }}>
        {noOptionsLabel}
      </Text>
    </View>
  );
}

/**
 * The negative offset draws the outline inside the row, as the menu cuts off what reaches beyond
 * its edges.
 */
const styles = StyleSheet.create({
  target: { outlineOffset: -2 },
  hovered: { opacity: 0.8 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: SELECT_HEIGHT,
    borderTopWidth: 1,
    borderTopColor: darkGrey100,
  },
  first: { borderTopWidth: 0 },
  icon: { width: 16, height: 16, marginLeft: 10 },
  label: { flexShrink: 1, marginLeft: 10, paddingRight: 8, color: darkBlue400 },
  empty: { height: SELECT_HEIGHT, justifyContent: 'center', paddingHorizontal: 10 },
});

/*
 * Draws possible values as pressable chips, for choosing one or several. `ValueChipsArea` lays the
 * chips out and hands each the same choice props. Each `ValueChip` works out whether it is
 * selected and reports its own value when pressed. The selection belongs to the owner, and a chip
 * remembers only whether the mouse is over it.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { alpha } from '#/models/design/colors';
import type { PossibleValue } from '#/models/forms/fieldDefinition';
import { capitalizeFirstLetter } from '#/models/helpers/capitalizeFirstLetter';
import { toggleState } from '../../buttons/toggleState';
import { Text } from '../../text/Text';
import { darkBlue100, darkBlue200, darkBlue300, darkBlue400, darkBlue500 } from '../../theme/palette';
import { CheckboxVariant, getIcon } from '../checkBoxIcons';

type Choice = {
  value?: unknown;
  onSelect?: (value: unknown) => void;
  isMulti?: boolean;
  isDisabled?: boolean;
  /**
   * Leaves out the radio or checkbox icon, which otherwise shows on chips that have a description.
   */
  isIconDisabled?: boolean;
  /** Says which chips are selected, in the place of `value`. */
  onCheckForValueSelected?: (value: unknown) => boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Passed to the icon, label and description alike, so that they change colour together.
 */
type Look = { isSelected?: boolean; isHovered?: boolean };

/**
 * `style` applies to the area and isn't passed on to the chips.
 */
export function ValueChipsArea({
  possibleValues,
  isLarge,
  style,
  ...choice
}: Choice & { possibleValues?: readonly PossibleValue[]; isLarge?: boolean }) {
  // The keys are the values as strings, so 1 and '1' can't both be offered. A chip without a
  // description is as wide as its label. One with a description fills a row, or with `isLarge`
  // about half: two bases of 40% fit on a row, a third doesn't, and `flexGrow` shares out the
  // rest.
  return (
    <View style={[styles.area, style]}>
      {possibleValues?.map(({ value, label, description }) => (
        <ValueChip
          key={String(value)}
          {...choice}
          chipValue={value}
          chipLabel={label}
          chipDescription={description}
          style={Boolean(description) && (isLarge ? styles.half : styles.whole)}
        />
      ))}
    </View>
  );
}

export function ValueChip(props: Choice & { chipValue: unknown; chipLabel?: string; chipDescription?: string }) {
  const { chipValue, chipLabel, chipDescription, isDisabled } = props;
  const [isHovered, setIsHovered] = useState(false);
  // An answer of false from the check is final. Only without a check is the chip's value compared
  // with `value`, by `===`, so objects must be the same instance to match.
  const isSelected = props.onCheckForValueSelected?.(chipValue) ?? props.value === chipValue;
  const look = { isSelected, isHovered };

  // The hover style of a selected chip sets only the background, so the border from `selected`
  // remains.
  return (
    <Pressable
      role="button"
      {...toggleState(isSelected)}
      disabled={isDisabled}
      onPress={() => props.onSelect?.(chipValue)}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      style={[
        styles.chip,
        isSelected && styles.selected,
        isHovered && (isSelected ? styles.selectedHovered : styles.hovered),
        props.style,
      ]}
    >
      <View style={styles.line}>
        {chipDescription ? (
          <ValueChipIcon {...look} isMulti={props.isMulti} isIconDisabled={props.isIconDisabled} />
        ) : null}
        <ValueChipLabel {...look} label={chipLabel} />
      </View>
      <ValueChipDescription {...look} description={chipDescription} />
    </Pressable>
  );
}

export function ValueChipIcon(props: Look & Pick<Choice, 'isMulti' | 'isIconDisabled' | 'style'>) {
  if (props.isIconDisabled) return null;
  // The shape tells the user whether choices add up (checkbox) or replace each other (radio).
  const variant = props.isMulti ? CheckboxVariant.CHECKBOX : CheckboxVariant.RADIO;
  const Icon = getIcon({ variant, isChecked: props.isSelected });
  return <Icon fill={colorOf(props)} style={[styles.icon, props.style]} />;
}

/**
 * The caller's `style` comes last, so it can override even the colour of the state.
 */
export function ValueChipLabel({ label, style, ...look }: Look & { label?: string; style?: StyleProp<TextStyle> }) {
  if (!label) return null;
  return <Text style={[styles.label, { color: colorOf(look) }, style]}>{capitalizeFirstLetter(label)}</Text>;
}

/**
 * Reuses the label for its colour, its capital letter and its rendering of nothing when empty.
 * `description` then overrides the size and weight.
 */
export function ValueChipDescription({
  description,
  style,
  ...look
}: Look & { description?: string; style?: StyleProp<TextStyle> }) {
  return <ValueChipLabel {...look} label={description} style={[styles.description, style]} />;
}

/**
 * Hovering changes the text colour of a selected chip only: darkBlue400 becomes darkBlue300. An
 * unselected chip keeps darkBlue500 and shows the hover in its background.
 */
function colorOf({ isSelected, isHovered }: Look) {
  if (!isSelected) return darkBlue500;
  return isHovered ? darkBlue300 : darkBlue400;
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  whole: { width: '100%' },
  half: { flexGrow: 1, flexBasis: '40%' },
  chip: {
    maxWidth: '100%',
    minHeight: 44,
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: darkBlue200,
  },
  selected: { backgroundColor: darkBlue100, borderColor: darkBlue300 },
  selectedHovered: { backgroundColor: '#D1D7DD' },
  hovered: { backgroundColor: alpha(darkBlue100, 0.5) },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 16, height: 16 },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '600' },
  description: { fontSize: 13, lineHeight: 18, fontWeight: 'normal' },
});

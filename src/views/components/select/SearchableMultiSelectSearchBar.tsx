/*
 * Draws the search field of a select's list, with an icon over its left end. The owner holds the
 * text, which comes in as `searchValue` and goes out through `onSearch`.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LabeledTextInput } from '../form/LabeledTextInput';
import { NavSearchIcon } from '../icons/NavSearchIcon';
import { darkGrey100, darkGrey300 } from '../theme/palette';

type Props = {
  searchValue?: string;
  onSearch?: (text: string) => void;
  searchPlaceholder?: string;
  mainColor?: string;
  style?: StyleProp<TextStyle>;
};

export function SearchableMultiSelectSearchBar({ searchValue, onSearch, searchPlaceholder, mainColor, style }: Props) {
  const t = useTranslation();
  return (
    <LabeledTextInput
      value={searchValue}
      onChange={onSearch}
      placeholder={searchPlaceholder}
      accessibilityLabel={searchPlaceholder || t('global-user:search.search')}
      autoComplete="off"
      mainColor={mainColor}
      displayIcon={<NavSearchIcon fill={darkGrey300} style={styles.icon} />}
      iconProps={styles.iconPlace}
      style={[styles.field, style]}
    />
  );
}

/**
 * The icon spans 10.5 to 24.5 from the left, and the padding of 34 keeps the text clear of it. In
 * the height of 35, a top of 10.5 centres its 14. Without `pointerEvents`, it would catch presses
 * meant for the field.
 */
const styles = StyleSheet.create({
  icon: { width: 14, height: 14 },
  iconPlace: { position: 'absolute', top: 10.5, left: 10.5, pointerEvents: 'none' },
  field: { height: 35, paddingLeft: 34, paddingVertical: 0, borderColor: darkGrey100, borderRadius: 0, fontSize: 14 },
});

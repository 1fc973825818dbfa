/*
 * Draws the options of a select in a floating, scrolling list, below a search bar if `onSearch` is
 * given. It does no filtering: the owner hears the text and passes the matching `options` back in.
 * `renderCell` is called with the choice and the callback, and returns the function that draws the
 * rows.
 */
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { kelvoraBlue500 } from '../theme/palette';
import { NoOptionsDropdown, OptionCell, type RenderCell } from './optionRows';
import { SearchableMultiSelectSearchBar } from './SearchableMultiSelectSearchBar';
import { MENU_LIST_MAX_ITEMS_DISPLAYED, menuStyle, SELECT_HEIGHT, type SelectOption } from './selectConstants';

export type MenuListProps = Omit<FlatListProps<SelectOption>, 'data' | 'renderItem'> & {
  options?: readonly SelectOption[];
  selectedOptionValue?: string;
  onSelectOption?: (value: string) => void;
  searchValue?: string;
  /** With it, a search bar stands above the options. */
  onSearch?: (text: string) => void;
  searchPlaceholder?: string;
  noOptionsLabel?: string;
  renderCell?: RenderCell;
  listContainerStyle?: StyleProp<ViewStyle>;
};

export function MenuListSimple({
  options = [],
  selectedOptionValue,
  onSelectOption,
  searchValue = '',
  onSearch,
  searchPlaceholder,
  noOptionsLabel,
  renderCell = OptionCell,
  listContainerStyle,
  style,
  ...list
}: MenuListProps) {
  // Options with an empty `value` are keyed by their index, as they would otherwise share a key.
  // 'handled' lets a row react to the first tap while the keyboard is up. `list` is spread after
  // these settings and can override them.
  return (
    <View style={[menuStyle, listContainerStyle]}>
      {onSearch && (
        <SearchableMultiSelectSearchBar
          searchValue={searchValue}
          onSearch={onSearch}
          searchPlaceholder={searchPlaceholder}
          mainColor={kelvoraBlue500}
          style={styles.search}
        />
      )}
      <FlatList
        data={options}
        keyExtractor={({ value }, index) => value || String(index)}
        renderItem={renderCell({ onSelectOption, selectedOptionValue })}
        ListEmptyComponent={<NoOptionsDropdown noOptionsLabel={noOptionsLabel} />}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        {...list}
        style={[styles.list, style]}
      />
    </View>
  );
}

/**
 * Five rows of 40 make 200, after which the list scrolls.
 */
const styles = StyleSheet.create({
  search: { borderTopWidth: 0, borderLeftWidth: 0, borderRightWidth: 0 },
  list: { maxHeight: SELECT_HEIGHT * MENU_LIST_MAX_ITEMS_DISPLAYED },
});

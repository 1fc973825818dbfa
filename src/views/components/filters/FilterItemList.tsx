/*
 * Shows a filter's options as pills in a `FlatList`, after an optional row that clears the filter.
 * The choice lives with the caller: `activeValue` decides which row looks selected, and each press
 * goes straight to `onFilterChange`. Options without a label of their own have their key
 * translated here.
 */
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { FilterValue } from '#/models/filters/filterKeys';
import type { IconComponent } from '../icons/icon';
import { FilterItem } from './FilterItem';
import type { FilterOption } from './filterOption';

type Props = Omit<FlatListProps<FilterOption>, 'data' | 'renderItem'> & {
  /**
   * Undefined counts as an empty list, and an empty list has no "all" row either.
   */
  filters: readonly FilterOption[] | undefined;
  /**
   * Left out or null, it means that nothing is chosen, and the "all" row looks selected.
   */
  activeValue?: FilterValue | null;
  onFilterChange: (value: FilterValue | null) => void;
  design: Design;
  /** With it, a row that clears the filter stands first. */
  selectAllLabel?: string;
  selectAllIcon?: IconComponent;
  hideCloseIcon?: boolean;
  showItemPastille?: (option: FilterOption) => boolean;
};

/** The options of one filter, of which the learner picks one. */
export function FilterItemList({
  filters = [],
  activeValue = null,
  onFilterChange,
  design,
  selectAllLabel,
  selectAllIcon,
  hideCloseIcon,
  showItemPastille,
  style,
  ...list
}: Props) {
  const t = useTranslation();
  // Shared by the "all" row and the options. Pressing the selected option also ends in
  // `onFilterChange(null)`, just as the "all" row does.
  const row = { design, hideCloseIcon, onPress: onFilterChange, style: styles.row };

  // The caller's list props are spread after the ones set here and replace them, except `style`,
  // which is merged. A list as value makes a joined key, such as "digital,digital-mobile"; an
  // empty value falls back to the row's index.
  return (
    <FlatList
      bounces={false}
      overScrollMode="never"
      data={filters}
      keyExtractor={({ value }, index) => String(value || index)}
      ListHeaderComponent={
        selectAllLabel && filters.length > 0 ? (
          <FilterItem
            {...row}
            value={null}
            label={selectAllLabel}
            Icon={selectAllIcon}
            nbFilters={filters.length}
            isSelected={activeValue === null}
            textStyle={activeValue !== null && styles.inactive}
          />
        ) : null
      }
      renderItem={({ item }) => (
        <FilterItem
          {...row}
          value={item.value}
          label={item.label ?? (item.labelKey && t(item.labelKey))}
          Icon={item.Icon}
          isSelected={item.value === activeValue}
          showPastille={showItemPastille?.(item)}
        />
      )}
      {...list}
      style={[styles.list, style]}
    />
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  row: { paddingVertical: 6, marginVertical: 3 },
  inactive: { color: 'lightgrey' },
});

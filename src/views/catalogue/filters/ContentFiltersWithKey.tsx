/*
 * Shows the filter panel: a header with a clear button, the live number of lessons, the scrolling
 * filter rows and an optional apply button. Pressing a row stores its options and field in local
 * state, which opens the chooser. A choice there goes through useFilters under the given filterKey
 * and closes the chooser again. The lesson count comes in from the parent, so this component never
 * computes it.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesToFilterList } from '#/models/categories/categoryLists';
import { getCategoriesById } from '#/models/categories/selectors';
import { getUsedRootCategories } from '#/models/categories/usedCategories';
import type { FilterName, FilterValue } from '#/models/filters/filterKeys';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FiltersChooserModal } from '#/views/components/filters/FiltersChooserModal';
import type { FilterOption } from '#/views/components/filters/filterOption';
import { lineIcon } from '#/views/components/icons/icon';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { bodyText, newNeutral100 } from '#/views/components/theme/palette';
import type { FilterSheetProps } from './filterProps';
import type { RowFilterName } from './MainFiltersList';
import { MainFiltersList } from './MainFiltersList';
import { useFilters } from './useFilters';

/**
 * Without onApply there is no apply button, which suits a place where the panel has nothing to
 * close.
 */
type Props = FilterSheetProps & { onApply?: () => void; style?: StyleProp<ViewStyle> };

const LessonsIcon = lineIcon(BookOpen);

/** The panel of the filter sheet. A choice counts at once: "Apply" only closes it. */
export function ContentFiltersWithKey({ filterKey, design, nbLessons, onApply, style, ...hidden }: Props) {
  const t = useTranslation();
  const { filters, count, update, reset } = useFilters(filterKey);
  const categoriesById = useAppSelector(getCategoriesById);
  const roots = useAppSelector(getUsedRootCategories);
  // Undefined means that the chooser is closed. The options are those the row passed when pressed
  // and stay fixed while it is open, whereas the current filters are read afresh on each render.
  const [chooser, setChooser] = useState<{ options: readonly FilterOption[]; field: RowFilterName }>();
  // The plural starts at 2, so 0 and 1 both take the singular word.
  const noun = t(nbLessons > 1 ? 'global-user:lessons_plural' : 'global-user:lessons').toLowerCase();

  // Choosing a value and resetting a field both end here, so either one closes the chooser. Any
  // falsy value, such as an empty string, is stored as null, which leaves a single form for a
  // filter that is not set.
  const choose = (field: FilterName, value: FilterValue | null) => {
    update(field, value || null);
    setChooser(undefined);
  };

  // The count sits in a live region with the status role, so a screen reader can announce the new
  // number after a choice without moving the focus. Clearing is disabled while no filter counts as
  // active.
  return (
    <View style={[styles.panel, style]}>
      <View style={styles.top}>
        <Text role="heading" style={styles.title}>
          {t('global-user:filters')}
        </Text>
        <RoundedButton
          variant="outlined"
          text={t('global-user:clearAll')}
          textColor={newNeutral100}
          disabled={count === 0}
          disabledStyle={styles.disabled}
          onPress={reset}
          btnStyle={styles.clear}
        />
      </View>
      <LiveRegion role="status" style={styles.count}>
        <LessonsIcon fill={design.mainColor} style={styles.countIcon} />
        <Text numberOfLines={1} style={{ color: design.mainColor }}>{`${nbLessons} ${noun}`}</Text>
      </LiveRegion>
      <ScrollView bounces={false} style={styles.rows}>
        <MainFiltersList
          {...hidden}
          {...{ filters, categoriesById, design }}
          categoryOptions={getCategoriesToFilterList(roots)}
          onPress={(options, field) => setChooser({ options, field })}
        />
      </ScrollView>
      {onApply && (
        <RoundedButton
          look="primary"
          size="large"
          text={t('global-user:applyFilters')}
          onPress={onApply}
          btnStyle={styles.apply}
        />
      )}
      {chooser && (
        <FiltersChooserModal
          filterName={chooser.field}
          filters={filters}
          activeFilters={chooser.options}
          onFilterChange={(value) => choose(chooser.field, value)}
          onReset={(field) => choose(field, null)}
          onClose={() => setChooser(undefined)}
        />
      )}
    </View>
  );
}

/**
 * The rows take all the height left over, so only they scroll, and the header and the apply button
 * stay in view.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { fontSize: 24, fontWeight: 'bold', color: bodyText },
  clear: { paddingHorizontal: 16 },
  disabled: { opacity: 0.5 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4, marginBottom: 12 },
  countIcon: { width: 15, height: 15 },
  rows: { flex: 1 },
  apply: { marginTop: 16 },
});

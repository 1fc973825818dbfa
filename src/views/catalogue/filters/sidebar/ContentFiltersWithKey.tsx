/*
 * Puts the social and lesson type filters under one heading, as two lists built by the same
 * helper. Each list shows its active value from useFilters and stores a change at once under its
 * own field, so there is no step to apply. The two hide flags decide which lists appear.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { FilterName } from '#/models/filters/filterKeys';
import { FilterItemList } from '#/views/components/filters/FilterItemList';
import type { FilterOption } from '#/views/components/filters/filterOption';
import { LESSON_TYPES_DESKTOP_FILTERS_LIST } from '#/views/components/filters/lessonTypesData';
import { LESSON_SOCIAL_FILTERS_LIST } from '#/views/components/filters/socialFiltersData';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { divider } from '#/views/components/theme/palette';
import type { FilterProps } from '../filterProps';
import { useFilters } from '../useFilters';

type Props = Omit<FilterProps, 'hideCategory'> & {
  hideSocialFilter?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** The orders and the learning types. They scroll with the sidebar. */
export function ContentFiltersWithKey({ filterKey, design, hideSocialFilter, hideTypeFilter, ...props }: Props) {
  const t = useTranslation();
  const { filters, update } = useFilters(filterKey);
  // With both lists hidden, the heading would stand alone, so nothing is rendered. The return
  // comes after the hooks, which must run in the same order on every render.
  if (hideSocialFilter && hideTypeFilter) return null;

  // field selects both the value read and the value written, so a list cannot show one filter and
  // change another. The separator below needs both lists: with one hidden, it goes too.
  const list = (field: FilterName, options: readonly FilterOption[]) => (
    <FilterItemList
      scrollEnabled={false}
      design={design}
      filters={options}
      activeValue={filters[field]}
      onFilterChange={(value) => update(field, value)}
    />
  );
  return (
    <View style={props.style}>
      <View style={[styles.content, props.contentContainerStyle]}>
        <SectionTitle title={t('global-user:sort')} barColor={design.mainColor} />
        {!hideSocialFilter && list('social', LESSON_SOCIAL_FILTERS_LIST)}
        {!hideSocialFilter && !hideTypeFilter && <View style={styles.separator} />}
        {!hideTypeFilter && list('types', LESSON_TYPES_DESKTOP_FILTERS_LIST)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 }, separator: { height: 1, backgroundColor: divider } });

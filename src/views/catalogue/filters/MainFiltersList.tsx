/*
 * Lists the main filters as rows that show the current choice and lead on to their options. It
 * neither reads nor changes the stored filters: the parent passes the values in, and a press hands
 * back the row's options with its field name. MAIN_FILTERS_DATA supplies each row's labels, and
 * the design's main colour marks a row with a choice.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Filters } from '#/models/app-context/filters';
import type { Category } from '#/models/categories/category';
import { getCategoriesToFilterList } from '#/models/categories/categoryLists';
import { getChildCategories, getRootCategory } from '#/models/categories/categoryTree';
import type { FilterValue } from '#/models/filters/filterKeys';
import type { ById } from '#/models/types';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { FilterOption } from '#/views/components/filters/filterOption';
import { LESSON_TYPES_DESKTOP_FILTERS_LIST } from '#/views/components/filters/lessonTypesData';
import { MAIN_FILTERS_DATA } from '#/views/components/filters/mainFiltersData';
import { LESSON_SOCIAL_FILTERS_LIST } from '#/views/components/filters/socialFiltersData';
import { lineIcon } from '#/views/components/icons/icon';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { darkGrey300, divider } from '#/views/components/theme/palette';
import type { FilterProps } from './filterProps';

/**
 * Taken from the keys of the data, so a row cannot name a field that has no labels there. The same
 * name indexes filters for the active value.
 */
export type RowFilterName = keyof typeof MAIN_FILTERS_DATA;

/**
 * Receives the options the row was built with, so the handler need not work them out again from
 * the field.
 */
type OnPress = (options: readonly FilterOption[], field: RowFilterName) => void;

type Props = Omit<FilterProps, 'filterKey'> & {
  filters: Filters;
  categoryOptions: readonly FilterOption[];
  categoriesById: ById<Category>;
  onPress: OnPress;
};

const OpenIcon = lineIcon(ChevronRight);

export function MainFiltersList({ filters, categoryOptions, categoriesById, design, onPress, ...props }: Props) {
  // The second row offers the children of this root, so its options follow the chosen category.
  // The ?? turns a null id into undefined before the call.
  const root = getRootCategory(filters.categoryId ?? undefined, categoriesById);
  const row = (filterName: RowFilterName, options: readonly FilterOption[]) => (
    <MainFilterRow
      {...{ filterName, options, onPress }}
      activeValue={filters[filterName]}
      barColor={design.mainColor}
    />
  );
  return (
    <>
      {!props.hideCategory && row('categoryId', categoryOptions)}
      {!props.hideCategory && row('subCategoryId', getCategoriesToFilterList(getChildCategories(categoriesById, root)))}
      {!props.hideTypeFilter && row('types', LESSON_TYPES_DESKTOP_FILTERS_LIST)}
      {row('social', LESSON_SOCIAL_FILTERS_LIST)}
    </>
  );
}

type RowProps = {
  filterName: RowFilterName;
  options: readonly FilterOption[];
  activeValue: FilterValue | null | undefined;
  barColor: string;
  onPress: OnPress;
};

/**
 * Resolves the active value to one of the options, then takes the text, colour and icon from it.
 */
function MainFilterRow({ filterName, options, activeValue, barColor, onPress }: RowProps) {
  const t = useTranslation();
  // A row with nothing to choose is left out, so a sub-category row with an empty option list
  // takes no space. The hook above must stay before this return.
  if (options.length === 0) return null;
  const { labelKey, defaultLabelKey } = MAIN_FILTERS_DATA[filterName];
  // When no option has the active value, chosen is undefined and the row shows its default label
  // in grey without an icon. When one matches, its own label comes first, then its translated
  // labelKey, then the default label.
  const chosen = options.find(({ value }) => value === activeValue);
  return (
    <Touchable onPress={() => onPress(options, filterName)} style={styles.row}>
      <SectionTitle
        title={t(labelKey)}
        barColor={barColor}
        additionalText={chosen?.label ?? t(chosen?.labelKey ?? defaultLabelKey)}
        additionalTextColor={chosen ? barColor : darkGrey300}
        IconAdditional={chosen?.Icon}
        titleStyle={styles.title}
        containerStyle={styles.texts}
      />
      <OpenIcon fill={darkGrey300} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 62,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: divider,
    outlineOffset: -2,
  },
  texts: { flex: 1 },
  title: { fontSize: 17 },
  arrow: { width: 18, height: 18 },
});

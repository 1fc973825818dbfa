/*
 * Shows a heading that sums up the used categories, then a scrolling list of roots in which the
 * selected root unfolds its children. Roots, children and totals come from store selectors, while
 * the selection is read and written through useFilters. A press in either level goes up as an id
 * or null and is stored under categoryId or subCategoryId; the new filters then flow back down as
 * isSelected and selectedId.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Categories } from '#/models/categories/category';
import { getChildOfCategory } from '#/models/categories/categoryTree';
import {
  getCategoriesUsedInAllContent,
  getNbrOfUsedRootCategories,
  getNbrOfUsedSubCategories,
  getUsedRootCategories,
} from '#/models/categories/usedCategories';
import type { Design } from '#/models/design/design';
import type { Id, Maybe } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { ColoredSideBar, SectionTitle } from '#/views/components/text/SectionTitle';
import { darkGrey300 } from '#/views/components/theme/palette';
import type { FilterProps } from '../filterProps';
import { useFilters } from '../useFilters';
import { CategoryChooserItem } from './CategoryChooserItem';

type Props = Pick<FilterProps, 'filterKey' | 'design'> & { style?: StyleProp<ViewStyle> };

const TEXTS = 'global-user:catalog.categoryChooser';
/**
 * Used both as the height of the fade and as the bottom padding of the rows. The two must match so
 * that the last row can scroll clear of the fade.
 */
const FADE_HEIGHT = 30;

/** The categories that hold something. The chosen one unfolds its sub-categories. */
export function CategoryChooserWithFilterKey({ filterKey, design, style }: Props) {
  const t = useTranslation();
  const nbRoots = useAppSelector(getNbrOfUsedRootCategories);
  const nbSubCategories = useAppSelector(getNbrOfUsedSubCategories);
  // Each part is a text or false, and the falsy ones are dropped before joining. With 4 roots and
  // no sub-categories only the first part remains; with 0 roots and 3 sub-categories both show;
  // with none at all the text is empty.
  const summary = [
    nbRoots + nbSubCategories > 0 && t(`${TEXTS}.nbRootCategories`, { count: nbRoots }),
    nbSubCategories > 0 && t(`${TEXTS}.nbSubCategories`, { count: nbSubCategories }),
  ];
  return (
    <View style={style}>
      <SectionTitle
        title={t(`${TEXTS}.chooseCategory`)}
        additionalText={summary.filter(Boolean).join(' ')}
        additionalTextColor={darkGrey300}
        barColor={design.mainColor}
      />
      {nbRoots > 0 && <CategoryChooserList filterKey={filterKey} design={design} />}
    </View>
  );
}

/**
 * Mounted only when there is at least one used root.
 */
function CategoryChooserList({ filterKey, design }: Props) {
  const { filters, update } = useFilters(filterKey);
  const roots = useAppSelector(getUsedRootCategories);
  const used = useAppSelector(getCategoriesUsedInAllContent);
  return (
    <View style={styles.list}>
      <ScrollView nestedScrollEnabled contentContainerStyle={styles.rows}>
        {roots.map((root) => {
          // Children are looked up among the used categories only, so an unused sub-category
          // neither appears nor causes an arrow.
          const children = getChildOfCategory(root, used);
          // With no category chosen, no root matches and no branch is open. Pressing the selected
          // root sends null, which closes its branch once the store has changed.
          const isSelected = root._id === filters.categoryId;
          return (
            <View key={root._id}>
              <CategoryChooserItem
                {...{ design, isSelected }}
                category={root}
                hasSubCategories={children.length > 0}
                onPress={(id) => update('categoryId', id)}
              />
              {isSelected && children.length > 0 && (
                <SubCategoryChooserList
                  categories={children}
                  design={design}
                  selectedId={filters.subCategoryId}
                  onPress={(id) => update('subCategoryId', id)}
                />
              )}
            </View>
          );
        })}
      </ScrollView>
      <WhiteFade height={FADE_HEIGHT} />
    </View>
  );
}

type SubListProps = { categories: Categories; design: Design; selectedId: Maybe<Id>; onPress: (id: Id | null) => void };

/**
 * item holds design and onPress, which each row receives unchanged. A null or undefined selectedId
 * matches no category, so no row is marked.
 */
function SubCategoryChooserList({ categories, selectedId, ...item }: SubListProps) {
  return (
    <View style={styles.branch}>
      <ColoredSideBar barColor={item.design.mainColor} barStyle={styles.bar} />
      <UniversalFlatlist
        useBasicView
        data={categories}
        keyExtractor={({ _id }) => _id}
        style={styles.leaves}
        renderItem={({ item: category }) => (
          <CategoryChooserItem {...item} category={category} isSelected={category._id === selectedId} />
        )}
      />
    </View>
  );
}

/**
 * flexShrink lets the list give way when the parent's style limits the height, such as the
 * sidebar's 290, so that the rows scroll instead of spilling out.
 */
const styles = StyleSheet.create({
  list: { flexShrink: 1, marginTop: 8 },
  rows: { paddingBottom: FADE_HEIGHT },
  branch: { flexDirection: 'row', marginLeft: 15 },
  bar: { width: 3, marginVertical: 4 },
  leaves: { flex: 1 },
});

/*
 * Shows the root categories with the most content as tiles, up to a limit that depends on the
 * design and the screen size. A tile sets the catalogue's filters to its category and then opens
 * Explore; the "show more" button clears the filters first. The filters are the link between the
 * two pages, as the navigation action carries no category.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import {
  getCatalogMaxElementCountOnLargeScreen,
  getCatalogMaxElementCountOnSmallScreen,
} from '#/models/app-context/homeWidgets';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { sortCategoryByNbrOfContent } from '#/models/categories/categoryCounts';
import { getCategoriesById, selectRootCategories } from '#/models/categories/selectors';
import { getNbrOfUsedRootCategories } from '#/models/categories/usedCategories';
import { FILTER_KEYS, MAIN_FILTERS } from '#/models/filters/filterKeys';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { getTips } from '#/models/tips/tipsSelectors';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import type { Id } from '#/models/types';
import { goToExplore } from '#/navigation/actions/drawer';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState } from '#/store/types';
import { useFilters } from '#/views/catalogue/filters/useFilters';
import { TitleWithShowMore } from '#/views/components/text/SectionTitle';
import type { WidgetProps } from '../widgetProps';
import { CatalogItem } from './CatalogItem';

/**
 * Must be the key that the catalogue page filters by, or a press here would open it unfiltered.
 */
const filterKey = FILTER_KEYS.CATALOG;

/** The fullest categories, each of which opens in the Explore tab. */
export function CatalogCategoriesWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const { update, reset } = useFilters(filterKey);
  // Picks the selector for the screen size first, then calls it with the design.
  const limit = (isLarge ? getCatalogMaxElementCountOnLargeScreen : getCatalogMaxElementCountOnSmallScreen)(design);
  const nbUsed = useAppSelector(getNbrOfUsedRootCategories);
  const categories = useAppSelector((state) => getFullestCategories(state, limit));
  // Comes after the hooks, which have to run in the same order on each render. The title goes away
  // with the tiles.
  if (nbUsed === 0) return null;

  const showAll = () => {
    // Clears filters left from an earlier visit, so that Explore opens on everything.
    reset();
    dispatch(goToExplore());
  };
  const show = (categoryId: Id) => {
    update(MAIN_FILTERS.CATEGORY, categoryId);
    // A subcategory left from before may belong to another category, and together the two filters
    // could match nothing.
    update(MAIN_FILTERS.SUBCATEGORY, null);
    dispatch(goToExplore());
  };

  // The title's count is what the limit leaves out: with 10 used categories and 6 tiles it is 4.
  return (
    <View style={containerStyle}>
      <TitleWithShowMore
        title={t('global-user:widgets.catalog.title')}
        barColor={design.mainColor}
        showMoreBtnTextColor={design.mainColor}
        nbrOfRemainingItems={nbUsed - categories.length}
        onShowMorePress={showAll}
      />
      <View style={styles.tiles}>
        {categories.map((category) => (
          <View key={category._id} style={[styles.tile, isLarge && styles.largeTile]}>
            <CatalogItem
              {...{ category, isLarge }}
              color={design.mainColor}
              textColor={design.mainColorText}
              onPress={show}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Ranking counts tips, lessons and tracks, so a change in any of these can reorder the tiles. The
 * limit is applied by the sort function itself.
 */
const getFullestCategories = (state: RootState, limit: number) =>
  sortCategoryByNbrOfContent(
    selectRootCategories(state),
    getCategoriesById(state),
    getTips(state),
    getAllAvailableLessons(state),
    getTracksWithContent(state),
    limit,
  );

/**
 * The negative margin of 6 cancels the tiles' outer padding, so their edges line up with the title
 * while neighbours stay 12 apart. On a small screen two tiles fill a row, and growing lets an odd
 * last one take the full width: five make rows of 2, 2 and 1. On a large screen as many fit as
 * there is room for at 240 each.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -6, marginTop: 6 },
  tile: { flexGrow: 1, flexBasis: '50%', padding: 6 },
  largeTile: { flexBasis: 240 },
});

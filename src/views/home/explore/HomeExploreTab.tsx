/*
 * Switches between a list of category cards and the contents of one category, according to the
 * category in the catalogue's filters. Pressing a card writes its id to those filters; the
 * filtered content then comes back with a category, and the tab shows that one instead. Both views
 * get the same list props, the shared scroll value among them. The filter bar floats over the list
 * except on desktop, and slides away as the list scrolls.
 */
import { use, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { isDesktop, isLargeScreen } from '#/models/app-context/screenSelectors';
import { getUsedRootCategories } from '#/models/categories/usedCategories';
import { alpha } from '#/models/design/colors';
import { FILTER_KEYS, MAIN_FILTERS } from '#/models/filters/filterKeys';
import { refreshCatalog, refreshExternalPrivateLessons } from '#/services/lessons/listActions';
import { useAppSelector } from '#/store/hooks';
import { FilterChooserBarWithFilterKey } from '#/views/catalogue/filters/FilterChooserBarWithFilterKey';
import { useFilteredContent } from '#/views/catalogue/filters/useFilteredContent';
import { useFilters } from '#/views/catalogue/filters/useFilters';
import { listStyles } from '#/views/catalogue/lists/listStyles';
import { AllContentsInner } from '#/views/catalogue/search/AllContentsInner';
import { useScrollTranslateYAnimation } from '#/views/components/animation/scrollAnimations';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { useDesign } from '#/views/components/theme/useDesign';
import { HomeRoutesContext } from '../HomeRoutesContext';
import { CategoryDetailedList } from './CategoryDetailedList';

/**
 * The bar, the filter state and the filtered content must all use this one key, or a choice in one
 * would not reach the others.
 */
const filterKey = FILTER_KEYS.CATALOG;

/** The catalogue by category. A chosen category takes the whole tab. */
export function HomeExploreTab() {
  const design = useDesign();
  const { scrollAnimation } = use(HomeRoutesContext);
  const isLarge = useAppSelector(isLargeScreen);
  const isDesktopScreen = useAppSelector(isDesktop);
  const hasLessonTypes = useAppSelector(hasLxpOption);
  const roots = useAppSelector(getUsedRootCategories);
  const { count, update } = useFilters(filterKey);
  // The category is taken out because it decides which view is shown; the rest is passed on to
  // either view as its content.
  const { category, ...content } = useFilteredContent(filterKey);
  const slide = useScrollTranslateYAnimation({
    animationValue: scrollAnimation,
    from: 0,
    to: 40,
    translateValue: -100,
  });
  useRefreshOnMount(refreshCatalog);
  useRefreshOnMount(refreshExternalPrivateLessons);

  // Each category is a new list, at its top: the header and the filter bar come back with it.
  const categoryId = category?._id;
  // Depends on the id and not on the category object, so a new object for the same category leaves
  // the scroll position alone.
  useEffect(() => {
    scrollAnimation?.stopAnimation();
    scrollAnimation?.setValue(0);
  }, [categoryId, scrollAnimation]);

  // The bar is absolute and takes no room, so the list has to leave it some. The bar starts at 80
  // with 16 of padding, which on a phone leaves 146 - 96 = 50 for what it holds.
  const belowBar = isLarge ? styles.tablet : styles.phone;
  const onDesktop = category ? listStyles.desktopCard : styles.desktop;
  const list = {
    ...content,
    design,
    isLarge,
    scrollAnimation,
    contentContainerStyle: isDesktopScreen ? onDesktop : belowBar,
  };

  // The tint is for an unfiltered catalogue off the desktop; it goes as soon as `count` is above
  // 0.
  return (
    <View style={[styles.tab, !isDesktopScreen && count === 0 && { backgroundColor: alpha(design.mainColor, 0.06) }]}>
      {!isDesktopScreen && (
        <FilterChooserBarWithFilterKey
          {...{ filterKey, design }}
          hideTypeFilter={!hasLessonTypes}
          nbLessons={content.lessons.length}
          style={[styles.bar, slide]}
        />
      )}
      {category ? (
        <AllContentsInner key={category._id} {...list} category={category} />
      ) : (
        <CategoryDetailedList
          {...list}
          categories={roots}
          onItemPress={({ _id }) => update(MAIN_FILTERS.CATEGORY, _id)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  bar: { position: 'absolute', top: 80, zIndex: 1, paddingTop: 16 },
  phone: { paddingTop: 146, paddingBottom: 10, paddingHorizontal: 16 },
  tablet: { paddingTop: 150, paddingBottom: 30, paddingHorizontal: 30 },
  desktop: { paddingVertical: 30, paddingHorizontal: 2 },
});

import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getNbFilters } from '#/models/app-context/filters';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import type { Lesson } from '#/models/lessons/lesson';
import { getCreationLiveLessons } from '#/models/lessons/lists/screenFilters';
import { filterLessonByCategoriesAndTextSearch } from '#/models/lessons/lists/textSearch';
import { useAppSelector } from '#/store/hooks';
import { FilterButton } from '#/views/catalogue/filters/FilterButton';
import { FilterModal } from '#/views/catalogue/filters/FilterModal';
import { FiltersSidebar } from '#/views/catalogue/filters/FiltersSidebar';
import { LessonItemList } from '#/views/catalogue/lists/LessonItemList';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';
import { CloseHeader } from '#/views/components/page/header/CloseHeader';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { SearchInput } from '#/views/components/search/SearchInput';
import { hitslop } from '#/views/components/theme/accessibility';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveCreationLessonItem } from './creation/LiveCreationLessonItem';

const filterKey = FILTER_KEYS.LIVE_SESSION_CREATION;

type LayoutProps = { design: Design; lessons: readonly Lesson[]; search: ReactNode; hideTypeFilter: boolean };

/** Where a presenter picks the lesson to give live. */
export function LiveSessionCreation() {
  const t = useTranslation();
  const design = useDesign();
  const [searchText, setSearchText] = useState('');
  const usable = useAppSelector((state) => getCreationLiveLessons(state, filterKey));
  const hideTypeFilter = !useAppSelector(hasLxpOption);
  const Layout = useAppSelector(isDesktop) ? LiveSessionCreationLarge : LiveSessionCreationSmall;
  const search = (
    <SearchInput
      value={searchText}
      placeholder={t('global-user:live.creation.search')}
      onChange={setSearchText}
      onReset={() => setSearchText('')}
      style={styles.search}
    />
  );

  return (
    <View style={styles.page}>
      <CloseHeader design={design} title={t('global-user:live.creation.header')} />
      <View style={[styles.fill, { backgroundColor: alpha(design.mainColor, 0.05) }]}>
        <Layout
          {...{ design, search, hideTypeFilter }}
          lessons={filterLessonByCategoriesAndTextSearch(usable, searchText)}
        />
      </View>
    </View>
  );
}

function LiveSessionCreationSmall({ search, hideTypeFilter, ...list }: LayoutProps) {
  const { design, lessons } = list;
  const nbFilters = useAppSelector((state) => getNbFilters(state, filterKey));
  const [isFiltering, setIsFiltering] = useState(false);

  return (
    <>
      <View style={[styles.searchRow, elevationStyles.lvl1]}>
        {search}
        <FilterButton
          design={design}
          count={nbFilters}
          hitSlop={hitslop}
          onPress={() => setIsFiltering(true)}
          iconStyle={styles.filterIcon}
          badgeStyle={styles.badge}
        />
      </View>
      <Lessons {...list} style={styles.smallList} />
      {isFiltering && (
        <LoggedPortal onFailure={() => setIsFiltering(false)}>
          <FilterModal
            {...{ filterKey, design, hideTypeFilter }}
            nbLessons={lessons.length}
            onClose={() => setIsFiltering(false)}
          />
        </LoggedPortal>
      )}
    </>
  );
}

function LiveSessionCreationLarge({ search, hideTypeFilter, ...list }: LayoutProps) {
  const sidebar = (
    <>
      <View style={[styles.searchRow, styles.searchCard]}>{search}</View>
      <FiltersSidebar {...{ filterKey, hideTypeFilter }} design={list.design} hideSocialFilter />
    </>
  );
  return (
    <DesktopLayout renderSidebar={sidebar}>
      <Lessons {...list} style={styles.largeList} />
    </DesktopLayout>
  );
}

function Lessons({
  lessons,
  design,
  style,
}: Pick<LayoutProps, 'lessons' | 'design'> & { style: StyleProp<ViewStyle> }) {
  return (
    <LessonItemList
      lessons={lessons}
      mainColor={design.mainColor}
      showLessonType={false}
      LessonItemComponent={LiveCreationLessonItem}
      contentContainerStyle={style}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  fill: { flex: 1 },
  search: { flex: 1 },
  searchRow: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 12, backgroundColor: white },
  searchCard: { marginBottom: 20, borderRadius: 5, ...elevationStyles.lvl3 },
  filterIcon: { width: 24, height: 24 },
  badge: { position: 'absolute', top: -6, right: -6, width: 15, height: 15 },
  smallList: { padding: 12 },
  largeList: { paddingHorizontal: 4, paddingVertical: DESKTOP_CONTAINER_PADDING },
});

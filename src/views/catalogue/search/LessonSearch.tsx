/*
 * Keeps the search text and narrows the content by it. LessonSearch owns the text and copies it to
 * the route's parameters after a pause; SearchPage draws the page from it. There the filters are
 * applied first, through useFilteredContent, and the text then picks from what they leave. Edits
 * and resets from the header go back up through onTextChange.
 */
import type { NavigationProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNbFilters } from '#/models/app-context/filters';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { isDesktop, isLargeScreen } from '#/models/app-context/screenSelectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { filterLessonsOnlyAvailableInTracks } from '#/models/lessons/lists/filters';
import { filterLessonByTextSearch } from '#/models/lessons/lists/textSearch';
import { selectTipsFromSearch } from '#/models/tips/editing/editSearch';
import { selectTracksFromSearch } from '#/models/tracks/trackLists';
import type { MainScreenProps, MainStackParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { useDebouncedEffect } from '#/views/components/hooks/useDebouncedEffect';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { FiltersSidebar } from '../filters/FiltersSidebar';
import { useFilteredContent } from '../filters/useFilteredContent';
import { listStyles } from '../lists/listStyles';
import { AllContentsInner } from './AllContentsInner';
import { LessonSearchHeader } from './LessonSearchHeader';
import { useLessonSearchQuery } from './useLessonSearchQuery';
import { useSpokenCount } from './useSpokenCount';

/**
 * One key for the filter count, the filtered content and the sidebar; with different keys the
 * sidebar would change filters that the results do not follow.
 */
const filterKey = FILTER_KEYS.SEARCH;

/** Searches the tracks, tips and lessons that the device holds. The text is kept in the address. */
export function LessonSearch({ route }: MainScreenProps<'LessonSearch'>) {
  const navigation = useNavigation<NavigationProp<MainStackParams, 'LessonSearch'>>();
  const asked = route.params?.search ?? '';
  // The route gives only the first value; a later change of its search parameter does not alter
  // the text. In the effect below, the comparison with asked avoids a needless setParams, such as
  // at mounting, when the two are equal.
  const [text, setText] = useState(asked);
  // Telling the navigator draws it all again, which must not stand between a key and its letter.
  useDebouncedEffect(() => text !== asked && navigation.setParams({ search: text }), [text], 300);

  // The store is read in SearchPage and not here, because a wrapper can hold back only what is
  // rendered beneath it. The text lives above the wrapper.
  return (
    <PausedWhileCovered>
      <SearchPage text={text} onTextChange={setText} />
    </PausedWhileCovered>
  );
}

function SearchPage({ text, onTextChange }: { text: string; onTextChange: (text: string) => void }) {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);

  // Not the same question as isLarge: this one sets the header's layout and the list's card style,
  // while isLarge chooses the kind of lesson list and its padding.
  const isDesktopScreen = useAppSelector(isDesktop);
  const hasLessonTypes = useAppSelector(hasLxpOption);
  const nbFilters = useAppSelector((state) => getNbFilters(state, filterKey));
  const content = useFilteredContent(filterKey);
  useLessonSearchQuery({ searchText: text });

  // The text search works on lessons the filters have already narrowed, so a lesson must pass
  // both.
  const lessons = filterLessonByTextSearch(content.lessons, text);
  // Counted after the same filter that AllContentsInner applies, so the number handed over here
  // equals the one in the subtitle of the lesson list.
  useSpokenCount(text, filterLessonsOnlyAvailableInTracks(lessons).length);
  // Used below the desktop layout only; a desktop screen takes listStyles.desktopCard instead.
  const padding = isLarge ? styles.tablet : styles.phone;

  return (
    <View style={styles.page}>
      <LessonSearchHeader
        {...{ design, nbFilters }}
        isLarge={isDesktopScreen}
        nbLessons={lessons.length}
        hideTypeFilter={!hasLessonTypes}
        searchValue={text}
        onSearchChange={onTextChange}
        onSearchReset={() => onTextChange('')}
      />
      <DesktopLayout renderSidebar={<FiltersSidebar filterKey={filterKey} design={design} hideTypeFilter />}>
        <AllContentsInner
          {...{ lessons, design, isLarge }}
          category={content.category}
          tracks={selectTracksFromSearch(content.tracks, text)}
          tips={selectTipsFromSearch(content.tips, text)}
          contentContainerStyle={isDesktopScreen ? listStyles.desktopCard : padding}
        />
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  phone: { padding: 16 },
  tablet: { padding: DESKTOP_CONTAINER_PADDING },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen, isTabletteMode } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import type { Design } from '#/models/design/design';
import { canShowLoader } from '#/models/helpers/canShowLoader';
import type { Lessons } from '#/models/lessons/lesson';
import { getLessonsOfTrack } from '#/models/lessons/lists/filters';
import { filterAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import { filterLessonByTextSearch } from '#/models/lessons/lists/textSearch';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { hasFetchMainLessons, isLoadingMainLessons } from '#/models/lessons/selectors';
import { getTrackById, getTracks, hasFetchTracks, isLoadingTracks } from '#/models/tracks/selectors';
import type { Track } from '#/models/tracks/track';
import type { Id } from '#/models/types';
import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { NoAccessToTrack } from './page/NoAccessToTrack';
import { TrackLessonGroupedList } from './page/TrackLessonGroupedList';
import { TrackLessonList } from './page/TrackLessonList';
import { TrackPageHeader } from './page/TrackPageHeader';
import { TrackSummaryLarge, TrackSummarySmall, TrackSummaryTablet } from './page/trackSummaries';

export function TrackPage({ route }: MainScreenProps<'TrackPage'>) {
  const trackId = route.params?.trackId;
  return (
    <PausedWhileCovered>
      <SearchableTrack key={trackId} trackId={trackId} />
    </PausedWhileCovered>
  );
}

function SearchableTrack({ trackId }: { trackId: Id }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const [search, setSearch] = useState('');
  const track = useAppSelector((state) => getTrackById(state, trackId));
  const lessons = useAppSelector((state) => getLessonsOfTrack(getAllAvailableLessons(state), trackId));
  const haveTracksFailed = useAppSelector((state) => state.tracks.status === 'loading-error');
  const areTracksLoading = useAppSelector((state) =>
    canShowLoader({ data: getTracks(state), hasFetch: hasFetchTracks(state), isLoading: isLoadingTracks(state) }),
  );
  const areLessonsLoading = useAppSelector((state) =>
    canShowLoader({ data: lessons, hasFetch: hasFetchMainLessons(state), isLoading: isLoadingMainLessons(state) }),
  );

  function getBody() {
    if (areTracksLoading) return <Loading label={t('global-user:loadingTracks')} />;
    if (areLessonsLoading) return <Loading label={t('global-user:loadingLessons')} />;
    if (track) return <TrackContent {...{ track, lessons, search, design }} />;
    return haveTracksFailed ? (
      <LoadFailure onRetry={() => fireAndForget(dispatch(fetchAll()))} />
    ) : (
      <NoAccessToTrack design={design} />
    );
  }

  return (
    <View style={styles.page}>
      <TrackPageHeader
        track={track}
        design={design}
        searchValue={search}
        onSearch={setSearch}
        onResetValue={() => setSearch('')}
      />
      <View style={[styles.body, !areLessonsLoading && { backgroundColor: alpha(design.mainColor, 0.06) }]}>
        {getBody()}
      </View>
    </View>
  );
}

type ContentProps = { track: Track; lessons: Lessons; search: string; design: Design };

function TrackContent({ track, lessons, search, design }: ContentProps) {
  const isLarge = useAppSelector(isLargeScreen);
  const isTablet = useAppSelector(isTabletteMode);
  const shown = filterLessonByTextSearch(lessons, search);
  const summary = { track, design, availableLessons: shown, achievedLessons: filterAchievedLessons(shown) };
  const list = { track, design, isSearching: search !== '' };

  if (!isLarge)
    return <TrackLessonList {...list} availableLessons={shown} renderHeader={<TrackSummarySmall {...summary} />} />;
  if (isTablet) {
    const header = <TrackSummaryTablet {...summary} style={styles.tabletSummary} />;
    return (
      <TrackLessonGroupedList
        {...list}
        lessons={shown}
        ListHeaderComponent={header}
        contentContainerStyle={styles.tablet}
      />
    );
  }
  return (
    <DesktopLayout renderSidebar={<TrackSummaryLarge {...summary} />} containerStyle={styles.untinted}>
      <TrackLessonGroupedList {...list} lessons={shown} contentContainerStyle={styles.desktop} />
    </DesktopLayout>
  );
}

function Loading({ label }: { label: string }) {
  const { mainColor } = useDesign();
  return (
    <LiveRegion role="status" style={styles.loading}>
      <GridSpinner size={56} color={mainColor} />
      <Text style={{ color: mainColor }}>{label}</Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  body: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  tabletSummary: { marginBottom: 30 },
  tablet: { paddingTop: 30, paddingHorizontal: 30 },
  desktop: { paddingTop: 30, paddingHorizontal: 2 },
  untinted: { backgroundColor: 'transparent' },
});

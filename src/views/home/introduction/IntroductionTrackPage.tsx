import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLessonsOfTrack } from '#/models/lessons/lists/filters';
import { filterLessonByTextSearch } from '#/models/lessons/lists/textSearch';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import type { Track } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { TrackLessonList } from '#/views/catalogue/tracks/page/TrackLessonList';
import { TrackPageHeader } from '#/views/catalogue/tracks/page/TrackPageHeader';
import { pageBackground } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LessonStartPage } from '#/views/lesson-start/LessonStartPage';

export function IntroductionTrackPage({ track }: { track: Track }) {
  const design = useDesign();
  const [search, setSearch] = useState('');
  const lessons = useAppSelector((state) => getLessonsOfTrack(getAllAvailableLessons(state), track._id));
  const [first] = lessons;

  if (first && lessons.length === 1) return <LessonStartPage isIntroduction lessonId={first._id} />;
  return (
    <View style={styles.page}>
      <TrackPageHeader
        isIntroduction
        track={track}
        design={design}
        searchValue={search}
        onSearch={setSearch}
        onResetValue={() => setSearch('')}
      />
      <TrackLessonList
        availableLessons={filterLessonByTextSearch(lessons, search)}
        track={track}
        design={design}
        isSearching={search !== ''}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: pageBackground } });

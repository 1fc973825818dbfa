/*
 * Lays out a track's lessons as a list of cards, one for each group. The lessons, the track and
 * the preferred language go into `getSortedLessonsArrayGroupBySubtracks`, and each resulting group
 * is drawn by `Group` as an optional heading with a completed count, followed by its lessons. When
 * there are no groups, `EmptyTrack` takes their place.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getCategoriesById } from '#/models/categories/selectors';
import type { Design } from '#/models/design/design';
import { getPreferedLocale } from '#/models/language/selectors';
import type { Lessons } from '#/models/lessons/lesson';
import { filterAchievedLessons } from '#/models/lessons/lists/learnerLessons';
import { getSortedLessonsArrayGroupBySubtracks } from '#/models/lessons/lists/subTrackGroups';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { Track } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, white } from '#/views/components/theme/palette';
import { LessonDetailedCardItem } from '../../lessons/cards/LessonDetailedCardItem';
import { CompletedLine } from './CompletedLine';
import { EmptyTrack } from './EmptyTrack';

/**
 * `contentContainerStyle` and `ListHeaderComponent` are not read by name below: they travel in the
 * rest props to the list. They are spread first, so the list's own settings win over them.
 */
type Props = {
  lessons: Lessons;
  track: Track;
  design: Design;
  isSearching?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ListHeaderComponent?: ReactElement;
};

/** A track's lessons on a large screen: one card for each sub-track, then one for the other lessons. */
export function TrackLessonGroupedList({ lessons, track, design, isSearching, ...list }: Props) {
  const t = useTranslation();
  const lang = useAppSelector(getPreferedLocale);
  // A group without a `subTrackId` is keyed 'others', which is unique only while there is at most
  // one such group.
  const groups = getSortedLessonsArrayGroupBySubtracks(lessons, track, lang);
  // The label for other lessons makes sense only beside another group. With a single group that
  // has no label of its own, this is undefined, and `Group` leaves out the heading and the
  // completed count with it.
  const othersLabel = groups.length > 1 ? t('global-user:otherLessons') : undefined;
  return (
    <UniversalFlatlist
      {...list}
      data={groups}
      keyExtractor={({ subTrackId }) => subTrackId ?? 'others'}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      ListEmptyComponent={
        <View>
          <EmptyTrack isSearching={isSearching} color={darkGrey300} />
        </View>
      }
      renderItem={({ item }) => (
        <Group label={item.subTrackLabel || othersLabel} lessons={item.lessons} design={design} />
      )}
    />
  );
}

/**
 * The lessons of a group are all drawn together, as the list works by group and not by lesson. Its
 * initial 3 items therefore mean three whole cards, however many lessons they hold.
 */
function Group({ label, lessons, design }: { label?: string; lessons: Lessons; design: Design }) {
  const activities = useAppSelector(getLessonsActivities);
  const categories = useAppSelector(getCategoriesById);
  // The selector returns a number, which compares equal as long as the count is unchanged.
  // Returning the filtered array could redraw the group on unrelated store changes, because a new
  // array never equals the previous one.
  const achieved = useAppSelector((state) => filterAchievedLessons(lessons, selectAllActiveLessons(state)).length);
  return (
    <View style={styles.card}>
      {!!label && (
        <View style={styles.header}>
          <SectionTitle title={label} barColor={design.mainColor} containerStyle={styles.title} />
          <CompletedLine achieved={achieved} total={lessons.length} />
        </View>
      )}
      {lessons.map((lesson) => (
        <LessonDetailedCardItem
          key={lesson._id}
          {...{ lesson, design, categories }}
          lessonActivity={getLessonActivity(activities, lesson._id)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, marginBottom: 30, padding: 24, borderRadius: 5, backgroundColor: white, ...elevationStyles.lvl3 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});

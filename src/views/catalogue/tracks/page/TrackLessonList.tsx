/*
 * Lists a track's lessons as rows, where neighbouring rows of one sub-track look like a single
 * card. `lessonsWithSubTrack` prepares the lessons, and `TrackLessonRow` reads the marks for the
 * first and last of a sub-track to place the rounded corners, the spacing and the
 * `SubTrackHeader`. An empty set of lessons takes a separate path that shows `EmptyTrack` in place
 * of the list.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { getPreferedLocale } from '#/models/language/selectors';
import type { Lesson, LessonActivity, Lessons } from '#/models/lessons/lesson';
import { lessonsWithSubTrack } from '#/models/lessons/lists/subTrackGroups';
import { getLessonActivity, getLessonsActivities } from '#/models/lessons/selectors';
import type { Track } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, darkGrey500, divider, white } from '#/views/components/theme/palette';
import { lessonKey } from '../../lessons/cards/listProps';
import { LessonItem } from '../../lessons/rows/LessonItem';
import { EmptyTrack } from './EmptyTrack';

type Props = {
  availableLessons: Lessons;
  track: Track;
  design: Design;
  isSearching?: boolean;
  renderHeader?: ReactElement;
};

/** A track's lessons as rows. Those of one sub-track join into a block. */
export function TrackLessonList({ availableLessons, track, design, isSearching, renderHeader }: Props) {
  const lang = useAppSelector(getPreferedLocale);
  const activities = useAppSelector(getLessonsActivities);
  // The hooks have to stay above this return: React needs the same hooks on each render, and a
  // search can take the lessons from some to none and back. `renderHeader` is not drawn on this
  // path.
  if (availableLessons.length === 0) {
    return (
      <View style={styles.empty}>
        <EmptyTrack isSearching={isSearching} color={design.mainColor} />
      </View>
    );
  }
  // The 'handled' setting lets a tap on a row act at once while the keyboard is open, instead of
  // only closing the keyboard.
  return (
    <UniversalFlatlist
      data={lessonsWithSubTrack(availableLessons, track, lang)}
      keyExtractor={lessonKey}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={renderHeader}
      contentContainerStyle={styles.list}
      renderItem={({ item, index }) => (
        <TrackLessonRow
          lesson={item}
          lessonActivity={getLessonActivity(activities, item._id)}
          design={design}
          isFirst={index === 0}
        />
      )}
    />
  );
}

/**
 * `isFirst` speaks of the whole list, whereas `firstOfTrack` on the lesson speaks of its
 * sub-track. A row can have either one without the other.
 */
type RowProps = { lesson: Lesson; lessonActivity?: LessonActivity; design: Design; isFirst: boolean };

function TrackLessonRow({ lesson, lessonActivity, design, isFirst }: RowProps) {
  // A lesson outside any sub-track is a block of its own, so it both opens and closes one. In a
  // sub-track of three, the first row opens the block, the second does neither and the third
  // closes it, which rounds only the outer corners.
  const opensBlock = !lesson.subTrack || lesson.firstOfTrack;
  const closesBlock = !lesson.subTrack || lesson.lastOfTrack;
  // Later styles win, so the order sets the top padding: 1 for a row inside a block, 6 for one
  // that opens a block, 12 for the first of the list. Two blocks in a row end up 12 apart, 6 below
  // the one and 6 above the other.
  return (
    <View
      style={[
        styles.cell,
        opensBlock && styles.spacedAbove,
        isFirst && styles.first,
        closesBlock && styles.spacedBelow,
      ]}
    >
      <View style={[styles.card, opensBlock && styles.roundAbove, closesBlock && styles.roundBelow]}>
        {lesson.firstOfTrack && <SubTrackHeader lesson={lesson} />}
        <LessonItem lesson={lesson} lessonActivity={lessonActivity} mainColor={design.mainColor} style={styles.item} />
      </View>
    </View>
  );
}

/** `lesson` is the first of its sub-track, and carries its counts. */
function SubTrackHeader({ lesson }: { lesson: Lesson }) {
  const t = useTranslation();
  // A lesson without a completed count is shown as 0.
  const count = lesson.nbCompletedInTrack ?? 0;
  return (
    <View style={styles.header}>
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {lesson.subTrack?.name}
      </Text>
      <View style={styles.counts}>
        <Text style={styles.total}>
          <Text style={styles.achieved}>{count}</Text> {t('global-user:track.on')} {lesson.nbTotalInTrack}
        </Text>
        <Text style={styles.caption}>{t('global-user:track.completedCapsule', { count })}</Text>
      </View>
    </View>
  );
}

/**
 * Rows stop growing at a width of 380 and are centred beyond it. The minimum width of `counts`
 * keeps the dividing line at the same place from one header to the next while the counts fit in
 * it.
 */
const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', backgroundColor: white },
  list: { paddingBottom: 20 },
  cell: { alignItems: 'center', paddingTop: 1, paddingHorizontal: 10 },
  spacedAbove: { paddingTop: 6 },
  first: { paddingTop: 12 },
  spacedBelow: { paddingBottom: 6 },
  card: { width: '100%', maxWidth: 380, backgroundColor: white, ...elevationStyles.lvl2 },
  roundAbove: { borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  roundBelow: { borderBottomLeftRadius: 5, borderBottomRightRadius: 5 },
  item: { marginHorizontal: 10, marginVertical: 3 },
  header: { height: 60, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderColor: divider },
  name: { flex: 1, paddingHorizontal: 12, fontSize: 16, fontWeight: 'bold', color: darkGrey500 },
  counts: { minWidth: 124, alignItems: 'center', paddingHorizontal: 8, borderLeftWidth: 1, borderColor: divider },
  total: { fontSize: 13, color: darkGrey500 },
  achieved: { fontSize: 20, fontWeight: 'bold' },
  caption: { fontSize: 11, color: darkGrey300 },
});

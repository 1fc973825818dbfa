/*
 * Draws a row of square thumbnails for those of the given lessons that belong to one track, then a
 * tile with the number left out. The row measures its own width, and that width and
 * `maxLessonsDisplayed` together limit how many thumbnails appear.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { Lessons } from '#/models/lessons/lesson';
import { filterFromTrack } from '#/models/lessons/lists/filters';
import type { Track } from '#/models/tracks/track';
import { useLayout } from '#/views/components/hooks/useLayout';
import { Text } from '#/views/components/text/Text';
import { darkGrey200, darkGrey500 } from '#/views/components/theme/palette';
import { LessonThumbnail } from '../../lessons/LessonThumbnail';

type Props = {
  track: Track;
  lessons: Lessons;
  maxLessonsDisplayed: number;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** As many of a track's lessons as fit in a row, and how many more there are. */
export function TrackRemainingLessons({ track, lessons, maxLessonsDisplayed, small, style }: Props) {
  const { width, onLayout } = useLayout();
  const own = filterFromTrack(lessons, track._id);
  if (own.length === 0) return null;

  const [size, gap] = small ? [24, 3] : [35, 5];
  // One slot is kept back for the count tile. At a width of 200 and the larger size, 200 / (35 +
  // 5) gives 5 slots, so `room` is 4. A width of 0 would give -1, which is raised to 0.
  const room = Math.max(0, Math.floor(width / (size + gap)) - 1);
  const shown = own.slice(0, Math.min(room, maxLessonsDisplayed));
  // With 10 lessons, a `room` of 4 and a maximum of 6, 4 are shown and the tile reads +6.
  const remaining = own.length - shown.length;
  const tile = [styles.tile, { width: size, height: size }];

  return (
    <View onLayout={onLayout} style={[styles.row, { height: size, gap }, style]}>
      {shown.map((lesson) => (
        <LessonThumbnail key={lesson._id} lesson={lesson} style={tile} />
      ))}
      {width > 0 && remaining > 0 && (
        <View style={[tile, styles.more]}>
          <Text style={styles.count}>{`+${remaining}`}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tile: { borderRadius: 3 },
  more: { alignItems: 'center', justifyContent: 'center', backgroundColor: darkGrey200 },
  count: { fontSize: 10, color: darkGrey500 },
});

/*
 * Supplies the title, progress label and progress bar from which a track card is put together. The
 * label and the bar each call `getTrackProgress`, so a card must give both the same track and
 * lessons for their figures to agree.
 */
import type { StyleProp, TextProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import type { Track } from '#/models/tracks/track';
import { getTrackProgress } from '#/models/tracks/trackContent';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500 } from '#/views/components/theme/palette';

type ProgressProps = { track: Track; lessons: Lessons };

/**
 * The caller's style comes last and can replace the font size and line height, as the small card
 * does. `numberOfLines` arrives through the rest props.
 */
export function TrackTitle({ track, style, ...text }: TextProps & { track: Track }) {
  return (
    <Text {...text} style={[styles.title, style]}>
      {track.title}
    </Text>
  );
}

/**
 * One line is only the default here: `text` is spread after it and may carry another
 * `numberOfLines`.
 */
export function TrackProgressLabel({ track, lessons, style, ...text }: TextProps & ProgressProps) {
  const t = useTranslation();
  const { achieved, total } = getTrackProgress(track, lessons);
  // Without lessons to count, the label would speak of 0 out of 0, so nothing is drawn.
  if (total === 0) return null;
  return (
    <Text numberOfLines={1} {...text} style={[styles.label, style]}>
      {t('global-user:track.progressLabel', { nbrAchievedLessons: achieved, totalNbrOfLessons: total })}
    </Text>
  );
}

export function TrackProgressBar({
  track,
  lessons,
  design,
  style,
}: ProgressProps & { design: Design; style?: StyleProp<ViewStyle> }) {
  // `percent` feeds both the bar and the figure beside it. It is printed as it comes, so 40 reads
  // as 40%.
  const { percent } = getTrackProgress(track, lessons);
  return (
    <View style={[styles.progress, style]}>
      <SlidingProgressBar progress={percent} barColor={design.mainColor} containerStyle={styles.bar} />
      <Text style={[styles.percent, { color: design.mainColor }]}>{`${percent}%`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: 13, lineHeight: 16, fontWeight: 'bold', color: darkGrey500 },
  label: { fontSize: 12, color: darkGrey300 },
  progress: { height: 12, flexDirection: 'row', alignItems: 'center', gap: 5 },
  bar: { flex: 1, width: 'auto' },
  percent: { fontSize: 10, lineHeight: 12 },
});

/*
 * Sums up a track by its picture and completed count, in one layout each for small, tablet and
 * large screens. The three take the same props and get their figures from the lengths of the two
 * lesson lists. The tablet and large layouts share `Facts` for their text, while the small one has
 * only a `CompletedLine` and no title.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Lessons } from '#/models/lessons/lesson';
import type { Track } from '#/models/tracks/track';
import { useAppSelector } from '#/store/hooks';
import { TrackPreviewImage } from '#/views/components/images/TrackPreviewImage';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, white } from '#/views/components/theme/palette';
import { CompletedLine } from './CompletedLine';

type Props = {
  track: Track;
  availableLessons: Lessons;
  /**
   * Expected to be a part of `availableLessons`. Only the lengths are used and nothing here
   * compares the two lists, so a lesson missing from the other list could push the count above the
   * total.
   */
  achievedLessons: Lessons;
  design: Design;
  style?: StyleProp<ViewStyle>;
};

export function TrackSummarySmall({ track, availableLessons, achievedLessons, design, style }: Props) {
  // On a low screen the picture shrinks to a width of 200 and the count moves beside it, which
  // saves height.
  const isLow = useAppSelector(isLowScreen);
  return (
    <View style={[styles.block, isLow && styles.sideBySide, style]}>
      <TrackPreviewImage track={track} style={[styles.square, isLow && styles.lowPicture]} imageStyle={styles.square} />
      <CompletedLine
        achieved={achievedLessons.length}
        total={availableLessons.length}
        style={styles.smallLine}
        countStyle={[styles.smallCount, { color: design.mainColor }]}
      />
    </View>
  );
}

/**
 * `row` follows `card`, so its gap of 24 replaces the 16. It also brings its own elevation; `card`
 * has none, because the large layout adds a different level.
 */
export function TrackSummaryTablet(props: Props) {
  return (
    <View style={[styles.card, styles.row, props.style]}>
      <TrackPreviewImage track={props.track} style={styles.tabletPicture} />
      <Facts {...props} />
    </View>
  );
}

export function TrackSummaryLarge(props: Props) {
  return (
    <View style={[styles.card, elevationStyles.lvl3, props.style]}>
      <TrackPreviewImage track={props.track} />
      <Facts {...props} />
    </View>
  );
}

function Facts({ track, availableLessons, achievedLessons, design }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.facts}>
      <SectionTitle title={track.title} barColor={design.mainColor} />
      <Text style={styles.available}>
        {t('global-user:track.availableCapsuleWithCount', { count: availableLessons.length })}
      </Text>
      <CompletedLine achieved={achievedLessons.length} total={availableLessons.length} />
    </View>
  );
}

/**
 * `flexShrink` on `facts` lets the text wrap beside the tablet's 280 wide picture instead of
 * running out of the card.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: white, ...elevationStyles.lvl3 },
  square: { borderRadius: 0 },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  lowPicture: { width: 200 },
  smallLine: { padding: 12, textAlign: 'center' },
  smallCount: { fontSize: 20 },
  card: { gap: 16, padding: 16, borderRadius: 5, backgroundColor: white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, ...elevationStyles.lvl2 },
  tabletPicture: { width: 280 },
  facts: { flexShrink: 1, gap: 8 },
  available: { fontSize: 15, color: darkGrey300 },
});

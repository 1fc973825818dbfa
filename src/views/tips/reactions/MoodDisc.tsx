/*
 * Draws moods as small round badges, one at a time or as an overlapping group. A mood's name with
 * an "s" added is its metric's name, and that one key finds the icon, the colour and the count.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { getMetricCount } from '#/models/tips/moods/moodSelectors';
import { MOODS, type Mood } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import { white } from '#/views/components/theme/palette';
import { getTipMetricColor, getTipMetricIcon } from '../tipLooks';

/**
 * The icon takes 0.55 of the disc, so 9.9 in a disc of 18. `style` is applied last and can
 * override the size or the colour.
 */
export function MoodDisc({ mood, size = 18, style }: { mood: Mood; size?: number; style?: StyleProp<ViewStyle> }) {
  const Icon = getTipMetricIcon(`${mood}s`);
  return (
    <View style={[styles.disc, { width: size, height: size, backgroundColor: getTipMetricColor(`${mood}s`) }, style]}>
      <Icon fill={white} style={{ width: 0.55 * size, height: 0.55 * size }} />
    </View>
  );
}

type DiscsProps = { counts: TipMetrics; size?: number; isStacked?: boolean };

/** The moods that were given. The commoner one leads, and lies partly over the other. */
export function MoodDiscs({ counts, size = 18, isStacked }: DiscsProps) {
  // On a tie the likes lead.
  const likesLead = getMetricCount(counts, 'likes') >= getMetricCount(counts, 'usefulls');
  // Later siblings are painted over earlier ones, so the leader goes last, and the reversed flex
  // direction then brings it to the front of the row. With 3 likes and 5 usefulls the order is
  // like, usefull: the usefull disc stands left and on top.
  const fromBack = likesLead ? [MOODS.USEFULL, MOODS.LIKE] : [MOODS.LIKE, MOODS.USEFULL];
  // At size 18 the discs overlap by 4.5 in a row and by 6 in a stack. The margin goes to the
  // second disc left after filtering, so a lone disc is not shifted.
  const overlap = isStacked ? { marginBottom: -size / 3 } : { marginRight: -size / 4 };
  return (
    <View style={isStacked ? styles.stacked : styles.sideBySide}>
      {fromBack
        .filter((mood) => getMetricCount(counts, `${mood}s`) > 0)
        .map((mood, index) => (
          <MoodDisc key={mood} mood={mood} size={size} style={index > 0 && overlap} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sideBySide: { flexDirection: 'row-reverse' },
  stacked: { flexDirection: 'column-reverse' },
  disc: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 999, borderColor: white },
});

/*
 * Draws a progress bar for one category, followed by the rounded percentage unless a label is
 * given. The label goes to the bar instead, so the progress is either written out or named.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { getCategoryBadgeProgress } from '#/models/badges/badgeLevels';
import type { Design } from '#/models/design/design';
import type { CategoryProgression } from '#/models/profile/profilePage';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';

type Props = {
  categoryProgression: CategoryProgression | undefined;
  design: Design;
  /** Named for a screen reader, in place of the written figure. */
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** The way through the current badge level of one category. */
export function BadgeCategoryProgressionBar({ categoryProgression, design, label, style }: Props) {
  // Used unrounded for the bar and rounded for the text: 41.6 fills the bar to 41.6 and reads
  // "42%".
  const progress = getCategoryBadgeProgress(categoryProgression);
  // The test is for undefined, not for emptiness, so an empty label also hides the figure.
  return (
    <View style={[styles.row, style]}>
      <SlidingProgressBar {...{ progress, label }} barColor={design.mainColor} containerStyle={styles.bar} />
      {label === undefined && <Text style={styles.figure}>{`${Math.round(progress)}%`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 12, flexDirection: 'row', alignItems: 'center', gap: 5 },
  bar: { flex: 1, width: 'auto' },
  figure: { fontSize: 10, fontWeight: 'bold', color: darkGrey500 },
});

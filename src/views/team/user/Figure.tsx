/*
 * Draws one statistic as a column: an icon on a disc, then the value, then the label. Formatting
 * is left to the caller, who passes dates and rates ready to show.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500 } from '#/views/components/theme/palette';

type Props = {
  Icon: IconComponent;
  iconColor: string;
  /** Behind the icon. */
  discColor?: string;
  value: string | number;
  valueColor?: string;
  label: string;
  style?: StyleProp<ViewStyle>;
};

/** An icon over a value and its label. Those of a row share its width. */
export function Figure({ Icon, iconColor, discColor, value, valueColor = darkGrey500, label, style }: Props) {
  // `accessible` makes the column a single stop for a screen reader. Without `discColor` the disc
  // has no fill but keeps its size, so icons in a row stay level.
  return (
    <View accessible style={[styles.figure, style]}>
      <View style={[styles.disc, { backgroundColor: discColor }]}>
        <Icon fill={iconColor} style={styles.icon} />
      </View>
      <Text style={[styles.value, { color: valueColor }]}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/**
 * `flex: 1` is what shares out the row. The disc is a circle because its radius, 15, is half its
 * side, 30.
 */
const styles = StyleSheet.create({
  figure: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 8, paddingHorizontal: 2 },
  disc: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  icon: { width: 18, height: 18 },
  value: { fontSize: 14, fontWeight: 'bold' },
  label: { fontSize: 11, textAlign: 'center', color: darkGrey300 },
});

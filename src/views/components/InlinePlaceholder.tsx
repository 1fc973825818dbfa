/*
 * Draws a hammer icon and a short sentence built from `feature`: "Quiz" gives "Quiz: not available
 * yet". The icon is hidden from screen readers, as the sentence says it all. The caller's `style`
 * goes on the outer view, so it can place the line without replacing its padding or background.
 */
import Hammer from 'lucide-react-native/icons/hammer';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './text/Text';
import { darkGrey300, lightGrey100 } from './theme/palette';

/** One quiet line that stands where a block of a real screen will. */
export function InlinePlaceholder({ feature, style }: { feature: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <View style={styles.line}>
        <Hammer size={14} color={darkGrey300} aria-hidden />
        <Text style={styles.text}>{`${feature}: not available yet`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: lightGrey100,
  },
  text: { flexShrink: 1, fontSize: 13, color: darkGrey300 },
});

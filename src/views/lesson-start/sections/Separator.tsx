import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { darkBlue100 } from '#/views/components/theme/palette';

export function Separator({ horizontal, style }: { horizontal?: boolean; style?: StyleProp<ViewStyle> }) {
  return <View style={[horizontal ? styles.horizontal : styles.vertical, style]} />;
}

const styles = StyleSheet.create({
  vertical: { width: 1, height: 20, backgroundColor: darkBlue100 },
  horizontal: { width: 20, height: 1, backgroundColor: darkBlue100 },
});

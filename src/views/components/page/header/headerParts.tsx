import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '../../theme/palette';

const SIDE_WIDTH = 60;

/** For the button at the left of a header. */
export const sideButtonStyle = {
  width: SIDE_WIDTH,
  height: '100%',
  paddingLeft: 16,
  alignItems: 'flex-start',
} as const;

export function HeaderTitle({ title, style }: { title?: string; style?: StyleProp<TextStyle> }) {
  return (
    <Text role={title ? 'heading' : undefined} numberOfLines={1} style={[styles.title, style]}>
      {title}
    </Text>
  );
}

/** Stands opposite the button, and keeps the title centred. */
export function HeaderSpacer() {
  return <View style={styles.spacer} />;
}

const styles = StyleSheet.create({
  title: { flex: 1, textAlign: 'center', fontSize: 18, letterSpacing: -0.25, color: bodyText },
  spacer: { width: SIDE_WIDTH, height: '100%' },
});

import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '#/views/components/text/Text';

type Props = { children: string; onPress: () => void; style?: StyleProp<TextStyle> };

/** A link inside a sentence. */
export function InlineLink({ children, onPress, style }: Props) {
  // A browser presses only real anchors by the Enter key.
  const keyboard = Platform.OS === 'web' && { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress() };
  return (
    <Text role="link" onPress={onPress} {...keyboard} style={[styles.link, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { fontWeight: 'bold', textDecorationLine: 'underline' },
});

import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that stands in for it
import { Text as NativeText, Platform, StyleSheet, type TextProps } from 'react-native';

/** The app's text: the platform's, with the default font and without the system's font scaling. */
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  return (
    <NativeText allowFontScaling={false} {...props} style={[styles.font, style, isLostWeight(style) && styles.bold]} />
  );
}

/** Of a named family, android has a regular and a bold, and draws everything below 700 as regular. */
const isLostWeight = (style: TextProps['style']) =>
  Platform.OS === 'android' && Number(StyleSheet.flatten(style)?.fontWeight) === 600;

/** The layout runs from the left in every language. A browser would move Arabic lines to the right of it. */
const LEFT_ON_WEB = Platform.select({ web: { textAlign: 'left' } as const });

const styles = StyleSheet.create({
  // Without a named family, some android phones cut off the ends of texts.
  font: { fontFamily: Platform.select({ android: 'lucida grande', ios: 'Helvetica' }), ...LEFT_ON_WEB },
  bold: { fontWeight: 'bold' },
});

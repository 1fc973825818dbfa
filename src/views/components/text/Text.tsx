import type { Ref } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is the one that stands in for it
import { Text as NativeText, Platform, StyleSheet, type TextProps } from 'react-native';

/** The app's text: the platform's, with the default font and without the system's font scaling. */
export function Text({ style, ...props }: TextProps & { ref?: Ref<NativeText> }) {
  return <NativeText allowFontScaling={false} {...props} style={[styles.font, style]} />;
}

const styles = StyleSheet.create({
  // Without a named family, some android phones cut off the ends of texts.
  font: { fontFamily: Platform.select({ android: 'lucida grande', ios: 'Helvetica' }) },
});

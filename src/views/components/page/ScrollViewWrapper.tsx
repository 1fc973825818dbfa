import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { isIE } from '#/platform/browser/isIE';

/** A scroll view without the transform that makes old Microsoft browsers blur what it holds. */
export function ScrollViewWrapper({ style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  return <ScrollView {...props} style={[style, isIE() && styles.untransformed]} />;
}

const styles = StyleSheet.create({ untransformed: { transform: 'none' } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps the keyboard and screen readers out of content that is mounted but covered, or off the screen. */
export function Inert({ when, children }: { when: boolean; children: ReactNode }) {
  return (
    <View style={styles.root} aria-hidden={when} {...{ inert: when }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });

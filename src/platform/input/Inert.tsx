import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { when: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Keeps the keyboard and screen readers out of content that is mounted but covered, or off the screen. */
export function Inert({ when, style, children }: Props) {
  return (
    <View style={[styles.root, style]} aria-hidden={when} {...{ inert: when }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });

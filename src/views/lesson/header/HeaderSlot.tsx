import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One end of a lesson's header. It keeps its width when empty, so that the middle stays centred. */
export function HeaderSlot({ children }: { children?: ReactNode }) {
  return <View style={styles.slot}>{children}</View>;
}

const styles = StyleSheet.create({
  slot: { width: 50, height: '100%', alignItems: 'center', justifyContent: 'center' },
});

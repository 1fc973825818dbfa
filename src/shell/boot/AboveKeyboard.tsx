import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardShown } from '#/platform/input/useKeyboardShown';

/**
 * Ends where the on-screen keyboard begins: android draws edge to edge, and then no more shrinks the window for it than
 * ios does. It must begin at the top of the safe area.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const isShown = useKeyboardShown();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // It knows its own place only within its parent.
      keyboardVerticalOffset={top}
      // Android reports a hidden keyboard as one that lies above the window's foot.
      enabled={isShown || Platform.OS !== 'android'}
      style={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

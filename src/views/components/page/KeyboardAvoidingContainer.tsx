/*
 * Gives content with text fields one of two ways to clear the keyboard. With `useScrollView`, a
 * scroll view adjusts its own insets; otherwise a `KeyboardAvoidingView` moves or shrinks, and a
 * view inside it closes the keyboard when a tap lands on no control.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, KeyboardAvoidingView, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { white } from '../theme/palette';

type Props = {
  useScrollView?: boolean;
  /** Shows behind the content while it is moved. */
  offsetColor?: string;
  /**
   * Extra distance from the keyboard, without effect under `useScrollView`. If the view ends at
   * 800 and the keyboard starts at 500, the default of 25 makes it give way by 325 instead of 300.
   */
  bottomOffset?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Without `useScrollView` it counts only on iOS, as React Native applies it just for the
   * `position` behavior.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const HAS_SCREEN_KEYBOARD = Platform.OS !== 'web';

/** Keeps a field above the keyboard, which a tap beside any control closes. */
export function KeyboardAvoidingContainer(props: Props) {
  const { offsetColor = white, bottomOffset = 25, style, contentContainerStyle, children } = props;
  if (props.useScrollView) {
    return (
      <ScrollView
        automaticallyAdjustKeyboardInsets
        automaticallyAdjustContentInsets={false}
        keyboardDismissMode="interactive"
        keyboardShouldPersistTaps="handled"
        style={[styles.fill, style]}
        contentContainerStyle={[styles.growing, contentContainerStyle]}
      >
        {children}
      </ScrollView>
    );
  }
  // The deepest view is asked first whether it wants a touch, so the inner view gets those that no
  // control has taken.
  return (
    <KeyboardAvoidingView
      enabled={HAS_SCREEN_KEYBOARD}
      behavior={Platform.OS === 'ios' ? 'position' : 'height'}
      keyboardVerticalOffset={bottomOffset}
      style={[styles.fill, { backgroundColor: offsetColor }, style]}
      contentContainerStyle={[styles.fill, contentContainerStyle]}
    >
      <View
        onStartShouldSetResponder={() => HAS_SCREEN_KEYBOARD}
        onResponderRelease={() => Keyboard.dismiss()}
        style={styles.fill}
      >
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, growing: { flexGrow: 1 } });

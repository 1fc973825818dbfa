import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { Text } from '#/views/components/text/Text';
import { dangerousRed500, darkBlue500 } from '#/views/components/theme/palette';

type ColumnProps = { style?: StyleProp<ViewStyle>; endsAboveFooter?: boolean; children: ReactNode };

/** A step's centred column, which scrolls where the window or the keyboard leaves it too little room. */
export function StepColumn({ style, endsAboveFooter, children }: ColumnProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.scroll, endsAboveFooter && styles.aboveFooter]}
      contentContainerStyle={styles.centred}
    >
      <View style={[styles.column, style]}>{children}</View>
    </ScrollView>
  );
}

export function StepButton({ btnStyle, ...button }: RoundedButtonProps) {
  const onPress = useOwnPress(button.onPress);
  return <RoundedButton look="primary" {...button} btnStyle={[styles.button, btnStyle]} onPress={onPress} />;
}

type TextProps = { isBold?: boolean; style?: StyleProp<TextStyle>; children: ReactNode };

export function StepText({ isBold, style, children }: TextProps) {
  return <Text style={[styles.text, isBold && styles.bold, style]}>{children}</Text>;
}

export function StepAlert({ style, children }: TextProps) {
  return (
    <Text role="alert" style={[styles.text, styles.bold, styles.alert, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 1, width: '100%' },
  aboveFooter: { marginBottom: 30 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', maxWidth: 420, alignItems: 'center', gap: 18, padding: 20, paddingBottom: 44 },
  button: { width: '100%', height: 50 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: darkBlue500 },
  bold: { fontWeight: 'bold' },
  alert: { color: dangerousRed500 },
});

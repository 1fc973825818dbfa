import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { labelText } from '#/views/components/theme/palette';

/** What stands on the cards about an account: its organisation, its merge, its single sign-on. */
export function CardColumn({ children }: { children: ReactNode }) {
  return <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>;
}

export function CardTitle({ color, children }: { color: string; children: string }) {
  return (
    <Text role="heading" style={[styles.title, { color }]}>
      {children}
    </Text>
  );
}

export function CardText({ isBold, children }: { isBold?: boolean; children: ReactNode }) {
  return <Text style={[styles.text, isBold && styles.bold]}>{children}</Text>;
}

export function CardButton({ btnStyle, ...button }: RoundedButtonProps) {
  const onPress = useOwnPress(button.onPress);
  return <RoundedButton look="primary" {...button} btnStyle={[styles.button, btnStyle]} onPress={onPress} />;
}

type CloseProps = { color?: string; size?: number; onPress: () => void };

export function CardCloseButton({ color = labelText, size = 12, onPress }: CloseProps) {
  const label = useTranslation()('global-user:close');
  return (
    <AccessibleTouchable accessibilityLabel={label} onPress={onPress} customWrapperStyle={styles.close}>
      <CloseIcon fill={color} style={{ width: size, height: size }} />
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 10, padding: 24 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  text: { maxWidth: 320, fontSize: 15, lineHeight: 21, textAlign: 'center', color: labelText },
  bold: { fontWeight: 'bold' },
  button: {
    minWidth: 220,
    maxWidth: '100%',
    height: 44,
    marginTop: 12,
    paddingHorizontal: 16,
    ...elevationStyles.lvl1,
  },
  close: { position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
});

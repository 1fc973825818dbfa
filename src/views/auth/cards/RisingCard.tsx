import type { ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { useOwnPress } from '#/views/components/hooks/useOwnPress';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import type { ModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { labelText, white } from '#/views/components/theme/palette';

type Props = {
  label: string;
  transition: ModalTransition;
  /** The backdrop, the back button and Escape. Without it they do nothing. */
  onDismiss?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The frame of the overlays about an account: its organisation, its merge, its single sign-on. */
export function RisingCard({ label, transition: { opacity, translateY }, onDismiss, style, children }: Props) {
  return (
    <ModalLayer label={label} onBack={() => onDismiss?.()} style={styles.layer}>
      <Backdrop opacity={opacity} onPress={onDismiss} />
      <Animated.View style={[styles.card, style, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>
    </ModalLayer>
  );
}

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
  layer: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 420,
    maxHeight: 500,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: white,
  },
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

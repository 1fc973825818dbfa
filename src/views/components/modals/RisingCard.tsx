import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { white } from '../theme/palette';
import { Backdrop } from './Backdrop';
import { ModalLayer } from './ModalLayer';
import type { ModalTransition } from './useModalTransition';

type Props = {
  label: string;
  /** Moves as `RISING_CARD`. */
  transition: ModalTransition;
  /** The backdrop, the back button and Escape. Without it they do nothing. */
  onDismiss?: () => void;
  /** The back button goes on to the screen beneath. */
  isPermanent?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white card in the middle of a dimmed screen. */
export function RisingCard({ label, transition, onDismiss, isPermanent, style, children }: Props) {
  const { opacity, translateY } = transition;
  return (
    <ModalLayer label={label} onBack={isPermanent ? undefined : () => onDismiss?.()} style={styles.layer}>
      <Backdrop opacity={opacity} onPress={onDismiss} />
      <Animated.View style={[styles.card, style, { opacity, transform: [{ translateY }] }]}>{children}</Animated.View>
    </ModalLayer>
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
});

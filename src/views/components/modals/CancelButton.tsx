/*
 * Draws a modal's cancel button with a thin grey border, leaving the press to the dialog that
 * mounts it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton } from '../buttons/RoundedButton';
import { darkGrey200 } from '../theme/palette';

/** The quiet one of a modal's two buttons. */
export function CancelButton({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  // The caller's `style` stands last, so it wins over the default border.
  return (
    <RoundedButton text={t('global-user:cancel')} look="quiet" btnStyle={[styles.button, style]} onPress={onPress} />
  );
}

const styles = StyleSheet.create({ button: { borderWidth: 1.25, borderColor: darkGrey200 } });

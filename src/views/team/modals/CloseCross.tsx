/*
 * Draws the cross that closes a modal, in the design's main colour; what closing means is left to
 * the caller's handler.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { useDesign } from '#/views/components/theme/useDesign';

export function CloseCross({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // The icon holds no text, so the label is what a screen reader has to go by. The hit slop widens
  // the touch area by 14 on each side without moving the layout.
  return (
    <IconButton
      Icon={CloseIcon}
      accessibilityLabel={t('global-user:close')}
      fill={mainColor}
      hitSlop={14}
      onPress={onPress}
      iconStyle={styles.cross}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { padding: 16 }, cross: { width: 16, height: 16 } });

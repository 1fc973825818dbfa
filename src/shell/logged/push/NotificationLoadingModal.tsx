/*
 * Shows a spinner and a short text in a modal while a notification's destination loads. It keeps
 * no state of its own: the parent decides when it is mounted and learns of a close through
 * onClose.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { useDesign } from '#/views/components/theme/useDesign';

/** Closing it cancels nothing: the destination still opens when its data have come. */
export function NotificationLoadingModal({ onClose }: { onClose: () => void }) {
  // One string serves as the modal's label and as its visible text, so the two stay in step.
  const label = useTranslation()('global-user:notifications.loadingStart');
  const { mainColor } = useDesign();
  return (
    <SimpleModal
      label={label}
      showCloseBtn
      disableOverlay
      onClose={onClose}
      overlayStyle={styles.backdrop}
      containerStyle={styles.box}
    >
      <GridSpinner size={50} color={mainColor} />
      <Text>{label}</Text>
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  box: { width: 250, height: 200, alignItems: 'center', gap: 16 },
});

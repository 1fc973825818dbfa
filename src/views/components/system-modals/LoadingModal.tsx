/*
 * Covers the screen with a spinner and a text while something is going on; it can be closed by
 * hand only if the caller passes `onModalClose`.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { CircleFadeSpinner } from '../loaders/spinners';
import { SimpleModal } from '../modals/SimpleModal';
import { Text } from '../text/Text';
import { bodyText, darkGrey500 } from '../theme/palette';
import { useDesign } from '../theme/useDesign';

export function LoadingModal({ label, onModalClose }: PortalProps['loading-modal']) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  // Only a missing label falls back to the default text. An empty string is kept, and the check
  // further down then draws the spinner alone, without an empty line under it.
  const text = label ?? t('global-user:loading');
  return (
    <SimpleModal
      label={text}
      disableOverlay
      showCloseBtn={Boolean(onModalClose)}
      onClose={onModalClose}
      containerStyle={styles.card}
    >
      <CircleFadeSpinner size={60} color={mainColor || bodyText} />
      {text ? <Text style={styles.label}>{text}</Text> : null}
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 20, paddingVertical: 36 },
  label: { fontSize: 18, textAlign: 'center', color: darkGrey500 },
});

/*
 * Shows LessonCodeScanner in a modal layer; the same onClose serves the layer's back action and
 * the scanner, so either can end the modal.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { LessonCodeScanner } from './LessonCodeScanner';

export function ScanModal({ onClose }: PortalProps['scan-modal']) {
  const t = useTranslation();
  return (
    <ModalLayer label={t('global-user:menu-bar.header.searchByCode')} onBack={onClose}>
      <LessonCodeScanner onClose={onClose} />
    </ModalLayer>
  );
}

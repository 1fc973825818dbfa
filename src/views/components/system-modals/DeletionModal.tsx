/*
 * Gives `ConfirmationSheet` a delete button in the alert colour.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { ConfirmationProps } from '#/models/portals/portalProps';
import { alertColor, white } from '../theme/palette';
import { ConfirmationSheet } from './ConfirmationSheet';

export function DeletionModal(props: ConfirmationProps) {
  const t = useTranslation();
  // The props come last, so a caller can still replace the button's text and colours.
  return (
    <ConfirmationSheet
      confirmBtnText={t('global-user:delete')}
      confirmBtnColor={alertColor}
      confirmBtnTextColor={white}
      {...props}
    />
  );
}

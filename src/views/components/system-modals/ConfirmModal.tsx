/*
 * Gives `ConfirmationSheet` a validate button in the colours of the current design.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { ConfirmationProps } from '#/models/portals/portalProps';
import { useDesign } from '../theme/useDesign';
import { ConfirmationSheet } from './ConfirmationSheet';

export function ConfirmModal(props: ConfirmationProps) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  // The props come last, so a caller can replace the text or either colour.
  return (
    <ConfirmationSheet
      confirmBtnText={t('global-user:validate')}
      confirmBtnColor={mainColor}
      confirmBtnTextColor={mainColorText}
      {...props}
    />
  );
}

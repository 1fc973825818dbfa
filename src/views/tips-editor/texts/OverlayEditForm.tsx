/*
 * Wraps OverlayForm for editing a text, filling in the layouts, the video's duration and the
 * wording.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getOverlaysLayoutModels } from '#/models/tips/video/overlays';
import { getTipVideoDuration } from '#/models/tips/video/timelineParts';
import { OverlayForm } from '../overlay-form/OverlayForm';

/**
 * Callers can't pass the four values set here, which also come after the spread and would win.
 */
type Props = Omit<ComponentProps<typeof OverlayForm>, 'models' | 'duration' | 'helpText' | 'deleteText'>;

export function OverlayEditForm(props: Props) {
  const t = useTranslation();
  return (
    <OverlayForm
      {...props}
      models={getOverlaysLayoutModels()}
      duration={getTipVideoDuration(props.tips)}
      helpText={t('global-user:tipsEdit.overlays.helpText')}
      deleteText={t('global-user:tipsEdit.overlays.delete')}
    />
  );
}

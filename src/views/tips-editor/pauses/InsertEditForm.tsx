/*
 * Adapts the general `OverlayForm` to pauses by fixing its models, texts, trimmer step and
 * duration, and passes all other props through.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getInsertsLayoutModels } from '#/models/tips/video/overlays';
import { PAUSE_STEP } from '#/models/tips/video/placement';
import { getTipVideoDuration } from '#/models/tips/video/timelineParts';
import { OverlayForm } from '../overlay-form/OverlayForm';

type Props = Omit<
  ComponentProps<typeof OverlayForm>,
  'models' | 'duration' | 'trimmerStep' | 'helpText' | 'deleteText'
>;

/** How far a pause can be stretched beyond the end of the video, in milliseconds. */
const ROOM_TO_STRETCH = 6000;

export function InsertEditForm(props: Props) {
  const t = useTranslation();
  // The fixed values come after the spread, so they win over anything in `props`. A video of
  // 20,000 ms gives the form a duration of 26,000, which lets a pause near the end be stretched
  // past it.
  return (
    <OverlayForm
      {...props}
      models={getInsertsLayoutModels()}
      duration={getTipVideoDuration(props.tips) + ROOM_TO_STRETCH}
      trimmerStep={PAUSE_STEP}
      helpText={t('global-user:tipsEdit.inserts.helpText')}
      deleteText={t('global-user:tipsEdit.inserts.delete')}
    />
  );
}

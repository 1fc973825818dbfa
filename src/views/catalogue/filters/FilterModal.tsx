/*
 * Shows the filter panel in a bottom sheet, where a swipe, an overlay press and the panel's
 * onApply share one onClose. The sheet takes 55% of the window height but at least 460: a 900 high
 * window gives 495, an 800 high one 460.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { ContentFiltersWithKey } from './ContentFiltersWithKey';
import type { FilterSheetProps } from './filterProps';

export function FilterModal({ onClose, ...panel }: FilterSheetProps & { onClose: () => void }) {
  const t = useTranslation();
  const { height } = useAppSelector(getWindowDimensions);
  return (
    <BottomSheet
      label={t('global-user:filters')}
      height={Math.max(0.55 * height, 460)}
      onSwipeClose={onClose}
      onOverlayPress={onClose}
    >
      <ContentFiltersWithKey {...panel} onApply={onClose} />
    </BottomSheet>
  );
}

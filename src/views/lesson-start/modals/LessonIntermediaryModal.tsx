import { useAppDispatch } from '#/core/store/hooks';
import type { PortalProps } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal } from '#/services/portals/actions';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LessonIntermediaryModal(_props: PortalProps['lesson-intermediary-modal']) {
  const dispatch = useAppDispatch();
  return (
    <PlaceholderModal
      feature="Positioning result"
      onClose={() => dispatch(hidePortal(PORTALS.LESSON_INTERMEDIARY_MODAL))}
    />
  );
}

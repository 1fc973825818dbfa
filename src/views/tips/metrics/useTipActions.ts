import { PORTALS } from '#/models/portals/portals';
import type { Mood } from '#/models/tips/moods/moods';
import type { Tip } from '#/models/tips/tip';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { toggleTipMood } from '#/services/tips/moods/actions';
import { useAppDispatch } from '#/store/hooks';

/** What the mood buttons and the share button do, wherever they stand. */
export function useTipActions(tip: Tip) {
  const dispatch = useAppDispatch();
  const hide = () => dispatch(hidePortal(PORTALS.TIPS_SHARE_MODAL));
  return {
    onMoodPress: (mood: Mood) => dispatch(toggleTipMood(tip, mood)),
    onSharePress: () => dispatch(showPortal(PORTALS.TIPS_SHARE_MODAL, { tips: tip, onClose: hide })),
  };
}

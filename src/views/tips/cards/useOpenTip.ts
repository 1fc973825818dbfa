import type { Tip } from '#/models/tips/tip';
import { goToViewTip } from '#/navigation/actions/pages';
import { useAppDispatch } from '#/store/hooks';

export type TipPressHandler = (tip: Tip) => void;

/** What a press on a tip does: it opens the viewer, unless the caller has a use of its own for it. */
export function useOpenTip(tip: Tip, onPress?: TipPressHandler) {
  const dispatch = useAppDispatch();
  return () => (onPress ? onPress(tip) : dispatch(goToViewTip(tip.cid)));
}

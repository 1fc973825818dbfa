import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { useAppSelector } from '#/store/hooks';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';

/** The tip that the editor is open on, as it is stored. */
export function useEditedTip() {
  const { tipsCid } = useTipsEditionScreenProps();
  return useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
}

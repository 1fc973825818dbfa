/*
 * Connects the content step of a video tip to the store, and draws nothing while there is no tip.
 */
import { getCategoriesById } from '#/models/categories/selectors';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { EditContentVideoView } from './EditContentVideoView';
import { useEditedTip } from './useEditedTip';

export function TipsVideoContentStep() {
  const design = useDesign();
  const categories = useAppSelector(getCategoriesById);
  const tip = useEditedTip();
  // The key mounts the form anew for another tip, so no half-typed text carries over.
  return tip ? <EditContentVideoView key={tip.cid} currentTip={tip} categories={categories} design={design} /> : null;
}

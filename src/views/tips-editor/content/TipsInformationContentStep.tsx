/*
 * Connects the content step of an information tip to the store. It takes the edited tip, the
 * categories, the design and the screen size, and lays the form out in the narrow desktop column.
 */
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { getCategoriesById } from '#/models/categories/selectors';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { useDesign } from '#/views/components/theme/useDesign';
import { smallColumn } from './columns';
import { EditContentInformationView } from './EditContentInformationView';
import { useEditedTip } from './useEditedTip';

export function TipsInformationContentStep() {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const categories = useAppSelector(getCategoriesById);
  const tip = useEditedTip();
  // Without a tip there is nothing to draw. The check follows all the hooks, whose order must not
  // change between renders.
  if (!tip) return null;
  // The key gives another tip a fresh form, so that text still held by a field does not show up in
  // the next tip.
  return (
    <DesktopLayout isDesktopScreen={isLarge} contentContainerStyle={smallColumn}>
      <EditContentInformationView key={tip.cid} currentTip={tip} categories={categories} design={design} />
    </DesktopLayout>
  );
}

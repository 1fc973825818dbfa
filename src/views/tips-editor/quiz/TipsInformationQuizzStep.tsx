/*
 * Shows the quiz editor for the edited tip in a small column, within a layout that is told whether
 * the screen is large. The editor itself handles changes, so nothing is passed back here.
 */
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { useDesign } from '#/views/components/theme/useDesign';
import { smallColumn } from '../content/columns';
import { useEditedTip } from '../content/useEditedTip';
import { EditContentQuizzView } from './EditContentQuizzView';

export function TipsInformationQuizzStep() {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const tip = useEditedTip();
  // Comes after the hooks, which must run in the same order on each render.
  if (!tip) return null;
  return (
    <DesktopLayout isDesktopScreen={isLarge} contentContainerStyle={smallColumn}>
      <EditContentQuizzView currentTip={tip} design={design} />
    </DesktopLayout>
  );
}

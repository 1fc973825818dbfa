/*
 * Shows the quiz editor for the edited tip without a layout around it, or nothing without a tip.
 */
import { useDesign } from '#/views/components/theme/useDesign';
import { useEditedTip } from '../content/useEditedTip';
import { EditContentQuizzView } from './EditContentQuizzView';

export function TipsVideoQuizzStep() {
  const design = useDesign();
  const tip = useEditedTip();
  return tip ? <EditContentQuizzView currentTip={tip} design={design} /> : null;
}

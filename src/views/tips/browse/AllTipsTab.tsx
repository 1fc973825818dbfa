import { getTipsListSortByDateAndCompleted } from '#/models/tips/lists/listSelectors';
import { refreshTips } from '#/services/tips/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { TipsGrid, TipsListFrame } from './TipsListFrame';

export function AllTipsTab() {
  const tips = useAppSelector(getTipsListSortByDateAndCompleted);
  useRefreshOnMount(refreshTips);
  return (
    <TipsListFrame>
      <TipsGrid tips={tips} />
    </TipsListFrame>
  );
}

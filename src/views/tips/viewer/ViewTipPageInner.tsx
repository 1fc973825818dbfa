/*
 * Runs the viewer hook for one tip and spreads its whole result into the large or the small
 * layout, as the desktop selector decides. The trackers beside the layout receive ids alone, and
 * their mounting follows the state: one needs an active app, the other a question whose page is
 * shown.
 */
import { isDesktop } from '#/models/app-context/screenSelectors';
import { isAppActive } from '#/models/app-context/selectors';
import type { Tip } from '#/models/tips/tip';
import { TIP_PAGES } from '#/models/tips/viewings/viewingSelectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { TipsActivityTracker } from '../trackers/TipsActivityTracker';
import { TipsQuestionDisplayTracker } from '../trackers/TipsQuestionDisplayTracker';
import { useTipViewer } from './useTipViewer';
import { ViewTipPageLarge } from './ViewTipPageLarge';
import { ViewTipPageSmall } from './ViewTipPageSmall';

export function ViewTipPageInner({ tip, tipId }: { tip: Tip; tipId: Id }) {
  const viewer = useTipViewer(tip, tipId);
  const isDesktopScreen = useAppSelector(isDesktop);
  const appIsActive = useAppSelector(isAppActive);
  const { tipsActive, question, pageIndex } = viewer;
  // Stands below the hooks, because React needs the same hooks to run on each render. From here on
  // tipsActive is set, so its clientId can be read.
  if (!tipsActive) return null;

  return (
    <>
      {isDesktopScreen ? <ViewTipPageLarge {...viewer} /> : <ViewTipPageSmall {...viewer} />}
      {appIsActive && <TipsActivityTracker tipsId={tipId} tipsActiveCid={tipsActive.clientId} />}
      {question && pageIndex === TIP_PAGES.QUESTION && (
        <TipsQuestionDisplayTracker tipId={tipId} questionId={question._id} />
      )}
    </>
  );
}

import { useEffect, useState } from 'react';
import { getTipOrEditedTip } from '#/models/tips/tipsSelectors';
import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { fetchSingleTip } from '#/services/tips/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { TipLoadingView, TipNotFoundView } from './viewer/missingTipViews';
import { ViewTipPageInner } from './viewer/ViewTipPageInner';

export function ViewTipPage({ route }: MainScreenProps<'ViewTipPage'>) {
  const tipsCid = route.params?.tipsCid;
  return tipsCid ? <TipOfCid key={tipsCid} tipsCid={tipsCid} /> : <TipNotFoundView />;
}

function TipOfCid({ tipsCid }: { tipsCid: string }) {
  const { tip, isLoading } = useTip(tipsCid);
  if (tip?._id) return <ViewTipPageInner tip={tip} tipId={tip._id} />;
  return isLoading ? <TipLoadingView /> : <TipNotFoundView />;
}

/** Fetches a tip that the store lacks, once. It keeps what it has found: a link may lead to a tip that no list holds. */
function useTip(tipsCid: string) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector((state) => getTipOrEditedTip(state, tipsCid));
  const [kept, setKept] = useState(stored);
  const [isLoading, setIsLoading] = useState(!stored);
  if (stored && stored !== kept) setKept(stored);

  useEffect(() => {
    if (!isLoading) return;
    const end = () => setIsLoading(false);
    const request = dispatch(fetchSingleTip(tipsCid)).subscribe({
      next: ({ body }) => setKept(body),
      error: end,
      complete: end,
    });
    return () => request.unsubscribe();
  }, [isLoading, tipsCid, dispatch]);

  return { tip: stored ?? kept, isLoading };
}

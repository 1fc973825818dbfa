import { useEffect, useRef, useState } from 'react';
import type { Tip } from '#/models/tips/tip';
import { TIPS_TYPE } from '#/models/tips/tipsEnums';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { generateTimeline } from '#/services/tips/media/buildTimeline';
import { defaultErrorToast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';

const BUILD_DELAY_MS = 100;

/** The next screen has covered this one by then. */
const RESET_DELAY_MS = 500;

/** Turns the sequences into the tip's video, and then shows its steps. There is progress only while it works. */
export function useTimelineBuild({ cid: tipsCid }: Tip, onDone: () => void) {
  const dispatch = useAppDispatch();
  const { sourcePage } = useTipsEditionScreenProps();
  const [loadingProgress, setLoadingProgress] = useState<number>();
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const end = () => {
    setLoadingProgress(undefined);
    onDone();
  };
  const build = (videos: readonly VideoData[], markerPosition: number) => {
    setLoadingProgress(5);
    runAfterInteractionsWithDelay(() => {
      dispatch(generateTimeline({ tipsCid, videos, markerPosition })).subscribe({
        next: setLoadingProgress,
        error() {
          setLoadingProgress(undefined);
          defaultErrorToast();
        },
        complete() {
          // The author may have gone elsewhere, by a notification for instance.
          if (!isShown.current) return;
          dispatch(goToEditTips({ tipsCid, tipsType: TIPS_TYPE.TIPS, sourcePage }));
          runAfterInteractionsWithDelay(end, RESET_DELAY_MS);
        },
      });
    }, BUILD_DELAY_MS);
  };

  return { loadingProgress, build };
}

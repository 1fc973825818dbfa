import { useEffect, useEffectEvent, useState } from 'react';
import { firstValueFrom } from 'rxjs';
import { isDraftTips } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { allTipsAssetsHaveFrames } from '#/models/tips/video/frames';
import { getTipsWithAssociatedColorInTimeline } from '#/models/tips/video/partColors';
import { getTipsTimeline } from '#/models/tips/video/timelineParts';
import { allTipsAssetsHaveLocalUrl, getTipAssets } from '#/models/tips/video/videoData';
import { updateLocalTip } from '#/services/tips/editing/localActions';
import { checkIfAllTipsAssetsAreLocal, downloadTipsAssetsToLocal } from '#/services/tips/media/assetFiles';
import { generateTipsAssetsVideoFrames } from '#/services/tips/media/assetFrames';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { canRecordTips } from '../canRecordTips';

/** Brings a video tip's files and frames to the device. Gives the progress in percent: at 100 the tip can be edited. */
export function useTipPreparation(tip: Tip) {
  const dispatch = useAppDispatch();
  const hasFrames = useAppSelector(({ memberTips }) => allTipsAssetsHaveFrames(tip, memberTips.frames));
  // A draft opens at once, and gets what it lacks meanwhile. Without tools, the files are played from their addresses.
  const [isHeldBack] = useState(() => canRecordTips && !isDraftTips(tip));
  const [downloadProgress, setDownloadProgress] = useState(() => (allTipsAssetsHaveLocalUrl(tip) ? 100 : 0));
  const [frameProgress, setFrameProgress] = useState(hasFrames ? 100 : 0);

  // What has begun goes on when the author closes the loader, and is there the next time.
  const makeFrames = () => {
    if (hasFrames) return;
    // A failure leaves the progress where it is.
    dispatch(generateTipsAssetsVideoFrames(tip)).subscribe({ next: setFrameProgress, error() {} });
  };
  const download = () => {
    setDownloadProgress(0);
    dispatch(downloadTipsAssetsToLocal(tip)).subscribe({ next: setDownloadProgress, complete: makeFrames });
  };

  const start = useEffectEvent(() => {
    if (!canRecordTips || getTipAssets(tip).length === 0) return;
    const colored = getTipsWithAssociatedColorInTimeline(tip);
    if (isHeldBack && hasNewColors(tip, colored)) dispatch(updateLocalTip(colored));
    firstValueFrom(checkIfAllTipsAssetsAreLocal(tip)).then(
      (areLocal) => (areLocal ? makeFrames() : download()),
      () => {},
    );
  });
  useEffect(() => start(), []);

  return isHeldBack ? (downloadProgress + frameProgress) / 2 : 100;
}

/** Storing a published tip sends it again. */
function hasNewColors(tip: Tip, colored: Tip) {
  const before = getTipsTimeline(tip);
  return getTipsTimeline(colored)?.some((part, index) => part !== before?.[index]);
}

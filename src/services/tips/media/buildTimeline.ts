import { catchError, concat, defer, map, type Observable, of, switchMap, tap } from 'rxjs';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { createOneTimelinePartPerAsset } from '#/models/tips/tipFactories';
import { TIPS_STATUS } from '#/models/tips/tipsEnums';
import { ensureTipVideoDataExist } from '#/models/tips/video/videoData';
import { captureException } from '#/platform/reporting/crashReports';
import { getFilePathWithPrefixAndroid } from '#/platform/storage/filePaths';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { addTimelineAndAssetsToTips } from '../editing/localActions';
import { createLocalAssetsFromMultipleVideoData, type VideoData } from './assetFiles';
import { generateMultipleAssetVideoFrames } from './assetFrames';
import { generateTipsCoverImageFromTimelineAndAssets } from './coverImage';

type Build = { tipsCid: string; videos: readonly VideoData[]; markerPosition: number };

/**
 * Puts recordings into the tip's timeline at the marker, and yields the progress in percent. A failure leaves the tip
 * as it was: the same recordings can be tried again.
 */
export const generateTimeline =
  ({ tipsCid, videos, markerPosition }: Build): Thunk<Observable<number>> =>
  (dispatch, getState) => {
    const isStillCurrent = watchSession(getState);
    return createLocalAssetsFromMultipleVideoData(videos).pipe(
      switchMap((assets) => {
        const timeline = createOneTimelinePartPerAsset(assets);
        const store = (cover: string | undefined) => {
          // Uploads may have changed the tip since the build began.
          const tip = isStillCurrent() && getCurrentEditedTip(getState(), tipsCid);
          if (!tip) throw new Error('The tip was deleted while its video was built');
          dispatch(addTimelineAndAssetsToTips({ tips: toDraft(tip, cover), timeline, assets, pos: markerPosition }));
        };
        const cover = defer(() => generateTipsCoverImageFromTimelineAndAssets(timeline, assets)).pipe(tap(store));
        const frames = dispatch(generateMultipleAssetVideoFrames(assets)).pipe(
          // The tip has its recordings by now. The frames are tried again when it is next opened.
          catchError((error) => {
            captureException(error);
            return of(100);
          }),
        );
        return concat(of(40), cover.pipe(map(() => 50)), frames.pipe(map((progress) => 50 + progress / 2)));
      }),
    );
  };

/** Without a new cover, the tip keeps the one that it has. */
function toDraft(tip: Tip, cover: string | undefined): Tip {
  const { notion, ...fields } = ensureTipVideoDataExist(tip);
  const [video, ...others] = notion?.video ?? [];
  const coverImageUrl = cover ? getFilePathWithPrefixAndroid(cover) : video?.coverImageUrl;
  return {
    ...fields,
    status: TIPS_STATUS.DRAFT,
    notion: { ...notion, video: [{ ...video, coverImageUrl }, ...others] },
  };
}

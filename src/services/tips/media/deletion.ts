import { concatMap, defer, EMPTY, forkJoin, from, ignoreElements, type Observable } from 'rxjs';
import { getLocalFileUrlFromName } from '#/models/offline/localPaths';
import type { Tip } from '#/models/tips/tip';
import { getAssetFrameList } from '#/models/tips/video/frames';
import { getAssetUrl, getTipAssets } from '#/models/tips/video/videoData';
import { removeFile } from '#/services/offline/fileOperations';
import type { Thunk } from '#/store/types';
import { deleteMultipleLocalTips, tipsSetAssetFrames } from '../editing/localActions';

/** Deletes the tip's videos and their frames from the device. Yields nothing. */
export const deleteTipAssets =
  (tip?: Tip): Thunk<Observable<never>> =>
  (dispatch, getState) =>
    defer(() => {
      const { frames } = getState().memberTips;
      const assets = getTipAssets(tip);
      const files = assets.flatMap((asset) => [getAssetUrl(asset) ?? [], getAssetFrameList(frames, asset.cid)].flat());
      // A list without its files would leave the timeline blank for good.
      for (const asset of assets) dispatch(tipsSetAssetFrames({ asset }));
      return forkJoin(files.map((file) => removeFile(getLocalFileUrlFromName(file)))).pipe(ignoreElements());
    });

/** The local copies are gone at once, their files in the end. Yields nothing. */
export const deleteLocalTips =
  (tips: readonly Tip[]): Thunk<Observable<never>> =>
  (dispatch) => {
    if (tips.length === 0) return EMPTY;
    dispatch(deleteMultipleLocalTips(tips.map(({ cid }) => cid)));
    return from(tips).pipe(concatMap((tip) => dispatch(deleteTipAssets(tip))));
  };

import { concatMap, defer, from, last, map, type Observable, of } from 'rxjs';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { VIDEO_FRAME_SIZE } from '#/models/tips/editing/tipsEditorConstants';
import type { Tip } from '#/models/tips/tip';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { getTipVideoAssets } from '#/models/tips/video/videoData';
import { fileSystem } from '#/platform/storage/fileSystem';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { tipsSetAssetFrames } from '../editing/localActions';
import { getStoredFile } from './assetFiles';
import { generateAllVideoFrames } from './toolCommands';

/** Yields 100 once the asset has a picture for each whole second. Those that it has already are kept. */
export const generateAssetVideoFrames =
  (asset?: TipAsset): Thunk<Observable<number>> =>
  (dispatch, getState) => {
    const isStillCurrent = watchSession(getState);
    return defer(() => {
      if (!asset) return of(0);
      const videoDurationSec = Math.floor((asset.duration ?? 0) / 1000);
      if (getState().memberTips.frames[asset.cid]?.length === videoDurationSec) return of(100);

      const input = getStoredFile(asset);
      if (!input) throw new Error('Frames are cut from stored files only');
      const outputFolder = fileSystem.documentFolder;
      return generateAllVideoFrames({ input, outputFolder, imgSize: VIDEO_FRAME_SIZE, videoDurationSec }).pipe(
        map((frames) => {
          if (isStillCurrent()) dispatch(tipsSetAssetFrames({ asset, frames }));
          return 100;
        }),
      );
    });
  };

/** One after another. Yields the share of assets that are done, in percent. */
export const generateMultipleAssetVideoFrames =
  (assets: readonly TipAsset[]): Thunk<Observable<number>> =>
  (dispatch) =>
    assets.length === 0
      ? of(100)
      : from(assets).pipe(
          concatMap((asset) => dispatch(generateAssetVideoFrames(asset)).pipe(last())),
          map((_, index) => ((index + 1) / assets.length) * 100),
        );

/** Of the tip as it is when the work begins: its files may just have been stored. */
export const generateTipsAssetsVideoFrames =
  (tip?: Tip): Thunk<Observable<number>> =>
  (dispatch, getState) =>
    defer(() => {
      const current = getCurrentEditedTip(getState(), tip?.cid) ?? tip;
      return dispatch(generateMultipleAssetVideoFrames(getTipVideoAssets(current)));
    });

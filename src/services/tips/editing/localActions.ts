import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getCoverStillOnDevice } from '#/models/tips/editing/tipFiles';
import { getLocalUploadFiles } from '#/models/tips/editing/uploads';
import type { Tip } from '#/models/tips/tip';
import { UPLOAD_TYPES } from '#/models/tips/tipsEnums';
import { getTipsWithAssociatedColorInTimeline } from '#/models/tips/video/partColors';
import { getTipsWithTimelinePartsInsertedAtPos } from '#/models/tips/video/timelineEdits';
import type { TipAsset, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { getAssetUrl, getTipAssets, withVideoMetaData } from '#/models/tips/video/videoData';
import {
  CREATE_TIP_LOCAL,
  DELETE_MULTIPLE_TIP_LOCAL,
  TIP_ASSET_SET_FILE,
  TIP_ASSET_SET_FRAMES,
  UPDATE_TIP_LOCAL,
} from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { createTipsFileUpload } from './uploadActions';

export const createLocalTip = (tip: Tip) => ({ type: CREATE_TIP_LOCAL, tip }) as const;

/** Also queues the upload of a cover that is only on the device. */
export const updateLocalTip =
  (tip: Tip): Thunk =>
  (dispatch, getState) => {
    const cover = getCoverStillOnDevice(tip);
    if (cover && !getLocalUploadFiles(getState())[cover]) {
      dispatch(createTipsFileUpload({ tipCid: tip.cid, filePath: cover, uploadType: UPLOAD_TYPES.NOTION_IMAGE }));
    }
    dispatch({ type: UPDATE_TIP_LOCAL, tip });
  };

/** Changes the tip as it is by now, which may no longer be what a screen has drawn. One that is gone stays gone. */
export const editLocalTip =
  (tipCid: string, change: (tip: Tip) => Tip): Thunk =>
  (dispatch, getState) => {
    const tip = getCurrentEditedTip(getState(), tipCid);
    const changed = tip && change(tip);
    if (changed && changed !== tip) dispatch(updateLocalTip(changed));
  };

export const deleteMultipleLocalTips = (tipCids: readonly string[]) =>
  ({ type: DELETE_MULTIPLE_TIP_LOCAL, tipsIds: tipCids }) as const;

/** For a published tip whose recording was downloaded. */
export const tipsSetAssetFile = (data: { tipCid: string; assetCid: string; localUrl: string }) =>
  ({ type: TIP_ASSET_SET_FILE, data }) as const;

/** Without `frames`, the asset has none any more. */
export const tipsSetAssetFrames = (data: { asset: TipAsset; frames?: readonly string[] }) =>
  ({ type: TIP_ASSET_SET_FRAMES, data }) as const;

type Recording = { tips: Tip; timeline: readonly TipTimelinePart[]; assets: readonly TipAsset[]; pos: number };

/** Puts recorded sequences into a tip at the output position `pos`, and queues the upload of the new files. */
export const addTimelineAndAssetsToTips =
  ({ tips: tip, timeline, assets, pos }: Recording): Thunk =>
  (dispatch) => {
    const allAssets = [...getTipAssets(tip)];
    for (const asset of assets) {
      if (allAssets.some((known) => known.cid === asset.cid || getAssetUrl(known) === getAssetUrl(asset))) continue;
      allAssets.push(asset);
      if (!asset.localUrl) continue;
      dispatch(
        createTipsFileUpload({
          assetCid: asset.cid,
          filePath: asset.localUrl,
          tipCid: tip.cid,
          uploadType: UPLOAD_TYPES.VIDEO_ASSET,
        }),
      );
    }
    const withParts = getTipsWithTimelinePartsInsertedAtPos(
      withVideoMetaData(tip, { assets: allAssets }),
      timeline,
      pos,
    );
    dispatch(updateLocalTip(getTipsWithAssociatedColorInTimeline(withParts)));
  };

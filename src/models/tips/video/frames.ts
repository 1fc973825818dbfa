/*
 * Picks from the pictures of each asset, one a second, those that a tip's timeline shows.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Tip } from '../tip';
import { getTimelinePartSpeedRatio, getTipsTimeline } from './timelineParts';
import type { FramesByAssetCid, TipTimelinePart } from './tipVideo';
import { getTipAssets } from './videoData';

export const getAssetFrameList = (frames?: FramesByAssetCid, assetCid?: string): readonly string[] =>
  (assetCid && frames?.[assetCid]) || EMPTY_LIST;

/**
 * An empty list also counts as frames, and with no assets the answer is true.
 */
export const allTipsAssetsHaveFrames = (tip?: Tip, frames?: FramesByAssetCid) =>
  getTipAssets(tip).every(({ cid }) => frames?.[cid]);

/** One picture for each whole second of the part. A second whose picture is missing keeps its place. */
export const getTimelinePartFrames = memo(
  (frames?: FramesByAssetCid, part?: TipTimelinePart): readonly (string | undefined)[] => {
    const ofAsset = part && frames?.[part.assetId];
    if (!ofAsset) return EMPTY_LIST;
    const first = Math.floor(part.startPos / 1000);
    // From 2000 ms, a part of 3500 ms takes pictures 2, 3 and 4. A pause has ratio 0 and repeats
    // its first one.
    return Array.from(
      { length: Math.floor(part.duration / 1000) },
      (_, second) => ofAsset[Math.floor(first + second * getTimelinePartSpeedRatio(part))],
    );
  },
);

/**
 * A part whose asset has no pictures adds nothing here, not even empty places.
 */
export const getTipsFrameList = memo((frames?: FramesByAssetCid, tip?: Tip) =>
  (getTipsTimeline(tip) ?? []).flatMap((part) => getTimelinePartFrames(frames, part)),
);

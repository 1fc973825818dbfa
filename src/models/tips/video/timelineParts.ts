import type { Tip } from '../tip';
import type { TipTimelinePart } from './tipVideo';
import { getTipsAsset, getTipVideoMetaData } from './videoData';

export const getTipsTimeline = (tip?: Tip) => getTipVideoMetaData(tip)?.timeline;

export const getTotalDuration = (parts: readonly TipTimelinePart[] = []) =>
  parts.reduce((total, part) => total + (part.duration || 0), 0);

/** The sum of the parts. Its namesake in `tipDisplay.ts` prefers the length that the server has measured. */
export const getTipVideoDuration = (tip?: Tip) => getTotalDuration(getTipsTimeline(tip));

export const getTipsTimelinePart = (tip: Tip | undefined, partCid: string | undefined) =>
  getTipsTimeline(tip)?.find((part) => part.cid === partCid);

/** -1 for a part that is not there, nothing when there are no parts at all. */
export function getTipsTimelinePartIndex(tip: Tip | undefined, partCid: string | undefined) {
  const parts = getTipsTimeline(tip);
  return parts?.length ? parts.findIndex((part) => part.cid === partCid) : undefined;
}

export const getTipsFirstTimelinePart = (tip?: Tip) => getTipsTimeline(tip)?.[0];

export const isFirstTimelinePart = (tip: Tip | undefined, part: TipTimelinePart) =>
  getTipsFirstTimelinePart(tip)?.cid === part.cid;

export const isTipsLastTimelinePart = (tip: Tip | undefined, part: TipTimelinePart) =>
  getTipsTimeline(tip)?.at(-1)?.cid === part.cid;

export const getTimelinePartIdFromAssetId = (tip: Tip | undefined, assetCid: string) =>
  getTipsTimeline(tip)?.find((part) => part.assetId === assetCid)?.cid;

export const getTipsAssetFromTimelinePart = (tip?: Tip, part?: TipTimelinePart) =>
  part && getTipsAsset(tip, part.assetId);

/** How much asset time passes in a unit of output time: 1 for a moving part, 0 for a pause. */
export const getTimelinePartSpeedRatio = (part?: TipTimelinePart) =>
  !part || part.endPos === part.startPos ? 0 : (part.endPos - part.startPos) / part.duration;

export const isTimelinePausedPart = (part?: TipTimelinePart) => getTimelinePartSpeedRatio(part) === 0;

/** The same for two timelines that play the same. */
export const describeCuts = (parts: readonly TipTimelinePart[] = []) =>
  parts.map((part) => [part.assetId, part.startPos, part.endPos, part.duration]).join();

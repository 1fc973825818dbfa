import { locateInParts, toAssetTime } from '#/models/tips/video/positions';
import { isTimelinePausedPart } from '#/models/tips/video/timelineParts';
import type { TipTimelinePart } from '#/models/tips/video/tipVideo';

/** Where the playing of a timeline stands. */
export type TimelineState = {
  readonly currentTime: number;
  readonly partIdx: number;
  /** The time of the timeline before that part. */
  readonly partOffset: number;
  /** How far into the part its player has to begin. */
  readonly requestedTime?: number;
  readonly isEnded: boolean;
};

export function getTimelineStateAtPos(parts: readonly TipTimelinePart[], pos?: number): TimelineState {
  const place = typeof pos === 'number' && Number.isFinite(pos) ? locateInParts(parts, pos) : undefined;
  if (!place || pos === undefined) return { currentTime: 0, partIdx: 0, partOffset: 0, isEnded: false };

  const { part, index, start } = place;
  const requestedTime = isTimelinePausedPart(part) ? pos - start : toAssetTime(place, pos) - part.startPos;
  return { currentTime: pos, partIdx: index, partOffset: start, requestedTime, isEnded: false };
}

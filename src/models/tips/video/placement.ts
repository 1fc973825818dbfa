import { roundInteger } from '#/models/helpers/numbers';
import type { Tip } from '../tip';
import { createTipOverlay } from '../tipFactories';
import { getTipsWithOverlay } from './overlays';
import {
  createTimelinePausedPartFromPos,
  getPausedTimelinePartAtPos,
  getTipsPositionAtTimelinePartStart,
  getUpdatedTimelinePausedPartFromPos,
} from './positions';
import { getTipsWithMovedPause, getTipsWithoutTimelinePart } from './timelineEdits';
import { getTipsTimelinePart, getTipVideoDuration } from './timelineParts';
import type { TipAsset, TipOverlay, TipTimelinePart } from './tipVideo';

/** A start and an end in milliseconds, as the handles of a range give them. */
export type Range = readonly [start: number, end: number];

/** A pause as it is edited. */
export type EditedPause = {
  readonly part: TipTimelinePart;
  /** Its text. */
  readonly overlay: TipOverlay;
  /** Where it begins, on the timeline without it. */
  readonly startPos: number;
};

/** Pauses begin and last by whole seconds. */
export const PAUSE_STEP = 1000;

const NEW_DURATION = 3000;
const SHORTEST_TEXT = 200;

/** The pause of this text. Without one, a new pause at the marker. */
export function openPause(tip: Tip, overlay?: TipOverlay, marker?: number): EditedPause {
  const part = getTipsTimelinePart(tip, overlay?.linkedTimelinePart);
  return overlay && part ? { part, overlay, startPos: overlay.startPos } : createPause(tip, marker);
}

function createPause(tip: Tip, marker = 0): EditedPause {
  const startPos = leavePauses(tip, Math.min(roundInteger(marker, PAUSE_STEP), getTipVideoDuration(tip)));
  const part = createTimelinePausedPartFromPos(tip, NEW_DURATION, startPos);
  const overlay = createTipOverlay({ startPos, endPos: startPos + NEW_DURATION, linkedTimelinePart: part.cid });
  return { part, overlay, startPos };
}

/** The tip as it plays with the pause in its place. */
export const getTipsWithPause = (tip: Tip, { part, overlay, startPos }: EditedPause) =>
  getTipsWithOverlay(getTipsWithMovedPause(tip, part, startPos), overlay);

/** Puts the pause into this range, or as near as the other pauses and the end of the video allow. */
export function movePause(tip: Tip, { part, overlay }: EditedPause, [start, end]: Range): EditedPause {
  const others = getTipsWithoutTimelinePart(tip, getTipsTimelinePart(tip, part.cid));
  const length = Math.max(roundInteger(end - start, PAUSE_STEP), PAUSE_STEP);
  const startPos = Math.min(leavePauses(others, start), getTipVideoDuration(others));
  return {
    part: getUpdatedTimelinePausedPartFromPos(others, part, length, startPos),
    overlay: { ...overlay, startPos, endPos: startPos + length },
    startPos,
  };
}

/** The position itself, or the nearer edge of the pause that it lies in. */
function leavePauses(tip: Tip, pos: number) {
  const pause = getPausedTimelinePartAtPos(tip, pos);
  if (!pause) return pos;
  const start = getTipsPositionAtTimelinePartStart(tip, pause) ?? 0;
  return pos - start < start + pause.duration - pos ? start : start + pause.duration;
}

/** A text at the marker, which the rest of the video may cut short. */
export const createText = (tip: Tip, marker = 0) => {
  const text = createTipOverlay();
  return moveText(tip, text, [marker, marker + NEW_DURATION]);
};

/** Holds the text to the video, where it can be seen. */
export function moveText(tip: Tip, text: TipOverlay, [start, end]: Range): TipOverlay {
  const duration = getTipVideoDuration(tip);
  const startPos = Math.max(0, Math.min(start, duration - SHORTEST_TEXT));
  return { ...text, startPos, endPos: Math.min(end, duration) };
}

/** The part, playing this stretch of its file at normal speed. */
export function trimPart(part: TipTimelinePart, asset: TipAsset, [startPos, end]: Range): TipTimelinePart {
  const endPos = Math.min(end, asset.duration || end);
  if (startPos === part.startPos && endPos === part.endPos) return part;
  return { ...part, assetId: asset.cid, startPos, endPos, duration: endPos - startPos };
}

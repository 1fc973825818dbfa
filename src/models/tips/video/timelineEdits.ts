import { memo } from '#/models/helpers/memo';
import { createClientId } from '#/models/ids';
import type { Tip } from '../tip';
import { createTipTimeline } from '../tipFactories';
import { getTipVideoOverlays } from './overlays';
import { findPlace, getTipsPositionAtTimelinePartStart } from './positions';
import { getTimelinePartSpeedRatio, getTipsTimeline, getTipsTimelinePart, getTotalDuration } from './timelineParts';
import type { TipOverlay, TipTimelinePart } from './tipVideo';
import { ensureTipVideoDataExist, withVideoMetaData } from './videoData';

// Overlays are placed in output time, so every edit of the timeline moves them along with their pictures.

/** Cuts the part at `pos` in two if need be. A part that the tip already has is moved. */
export const getTipsWithTimelinePartsInsertedAtPos = memo(
  (tip: Tip, parts?: readonly TipTimelinePart[], pos?: number) => {
    if (!parts?.length || typeof pos !== 'number' || Number.isNaN(pos)) return ensureTipVideoDataExist(tip);
    const before = getTipsTimeline(tip) ?? [];
    const remaining = before.filter(({ cid }) => !parts.some((part) => part.cid === cid));
    if (pos === getTotalDuration(before)) return withVideoMetaData(tip, { timeline: [...remaining, ...parts] });

    const place = findPlace(remaining, pos);
    const index = place?.index ?? 0;
    const halves = place && pos > place.start ? splitPart(place.part, pos - place.start) : undefined;
    const gap = { start: pos, length: getTotalDuration(parts) };
    return withVideoMetaData(tip, {
      timeline: [
        ...remaining.slice(0, index),
        ...(halves ? [halves.first, ...parts, halves.second] : parts),
        ...remaining.slice(halves ? index + 1 : index),
      ],
      overlays: getTipVideoOverlays(tip).flatMap((overlay) => openGap(overlay, gap, halves)),
    });
  },
);

export const getTipsWithoutTimelinePart = memo((tip: Tip, part?: TipTimelinePart) => {
  if (!part) return ensureTipVideoDataExist(tip);
  const gap = { start: getTipsPositionAtTimelinePartStart(tip, part) ?? 0, length: part.duration || 0 };
  return withVideoMetaData(tip, {
    timeline: getTipsTimeline(tip)?.filter(({ cid }) => cid !== part.cid) ?? [],
    overlays: getTipVideoOverlays(tip).flatMap((overlay) => closeGap(overlay, gap)),
  });
});

/**
 * Moves a pause to `pos`, a position on the timeline without it, and replaces it by `pause`. A new one is inserted.
 * The texts within the pause go with it.
 */
export const getTipsWithMovedPause = memo((tip: Tip, pause: TipTimelinePart, pos: number) => {
  const old = getTipsTimelinePart(tip, pause.cid);
  const moved = getTipsWithTimelinePartsInsertedAtPos(getTipsWithoutTimelinePart(tip, old), [pause], pos);
  if (!old) return moved;
  const from = { start: getTipsPositionAtTimelinePartStart(tip, old) ?? 0, length: old.duration };
  const to = { start: pos, length: pause.duration };
  return withVideoMetaData(moved, {
    overlays: getTipVideoOverlays(tip).flatMap((overlay) => followPause(overlay, from, to)),
  });
});

/** For a moving part that was trimmed or lengthened, at either end. */
export const getTipsWithEditedTimelinePart = memo((tip: Tip, changed?: TipTimelinePart) => {
  const old = changed && getTipsTimelinePart(tip, changed.cid);
  if (!old) return ensureTipVideoDataExist(tip);
  const start = getTipsPositionAtTimelinePartStart(tip, old) ?? 0;
  const trim = {
    start,
    end: start + old.duration,
    newEnd: start + changed.duration,
    startGrowth: old.startPos - changed.startPos,
  };
  return withVideoMetaData(tip, {
    timeline: getTipsTimeline(tip)?.map((part) => (part === old ? changed : part)),
    overlays: getTipVideoOverlays(tip).flatMap((overlay) => followTrim(overlay, trim)),
  });
});

type Gap = { start: number; length: number };
type Halves = { first: TipTimelinePart; second: TipTimelinePart };
type Trim = { start: number; end: number; newEnd: number; startGrowth: number };

function splitPart(part: TipTimelinePart, offset: number): Halves {
  const { cid, assetId, startPos, endPos, duration } = part;
  const cut = startPos + offset * getTimelinePartSpeedRatio(part);
  return {
    first: createTipTimeline({ cid, assetId, startPos, endPos: cut, duration: offset }),
    second: createTipTimeline({ assetId, startPos: cut, endPos, duration: duration - offset }),
  };
}

function openGap(overlay: TipOverlay, { start, length }: Gap, halves?: Halves): TipOverlay[] {
  if (overlay.startPos >= start) return [shift(overlay, length)];
  if (overlay.endPos <= start) return [overlay];

  const rest = { ...shift({ ...overlay, startPos: start }, length), cid: createClientId() };
  const isTextOfCutPause = halves && overlay.linkedTimelinePart === halves.first.cid;
  return [{ ...overlay, endPos: start }, isTextOfCutPause ? { ...rest, linkedTimelinePart: halves.second.cid } : rest];
}

function followPause(overlay: TipOverlay, from: Gap, to: Gap): TipOverlay[] {
  const { startPos, endPos } = overlay;
  const end = from.start + from.length;
  if (startPos >= from.start && endPos <= end) {
    const length = Math.min(endPos - startPos, to.length);
    const start = to.start + Math.min(startPos - from.start, to.length - length);
    return [{ ...overlay, startPos: start, endPos: start + length }];
  }
  // A text that runs across the pause goes on doing so while the pause stays where it is.
  if (to.start === from.start && startPos < end && endPos > from.start) {
    const move = (pos: number) => (pos >= end ? pos + to.length - from.length : Math.min(pos, to.start + to.length));
    return [{ ...overlay, startPos: move(startPos), endPos: move(endPos) }];
  }
  return closeGap(overlay, from).flatMap((remaining) => openGap(remaining, to));
}

function closeGap(overlay: TipOverlay, { start, length }: Gap): TipOverlay[] {
  if (overlay.startPos >= start && overlay.endPos <= start + length) return [];
  const move = (pos: number) => (pos <= start ? pos : Math.max(start, pos - length));
  return [{ ...overlay, startPos: move(overlay.startPos), endPos: move(overlay.endPos) }];
}

/** Both ends stay with their pictures, or go to the nearest one that is left. */
function followTrim(overlay: TipOverlay, { start, end, newEnd, startGrowth }: Trim): TipOverlay[] {
  const follow = (pos: number) => Math.max(start, Math.min(pos + startGrowth, newEnd));
  const after = (pos: number) => pos + newEnd - end;
  const { startPos, endPos } = overlay;
  const moved = {
    ...overlay,
    startPos: startPos < start ? startPos : startPos < end ? follow(startPos) : after(startPos),
    endPos: endPos <= start ? endPos : endPos <= end ? follow(endPos) : after(endPos),
  };
  return moved.startPos < moved.endPos ? [moved] : [];
}

const shift = (overlay: TipOverlay, by: number) => ({
  ...overlay,
  startPos: overlay.startPos + by,
  endPos: overlay.endPos + by,
});

import type { Tip } from '../tip';
import { createTipTimeline } from '../tipFactories';
import {
  getTimelinePartSpeedRatio,
  getTipsAssetFromTimelinePart,
  getTipsTimeline,
  getTotalDuration,
  isTimelinePausedPart,
} from './timelineParts';
import type { TipTimelinePart } from './tipVideo';

// Every `pos` here is in output time. A position between two parts belongs to the later one, the very end to the last.

export const getTimelinePartAtPos = (tip?: Tip, pos = 0) => locate(tip, pos)?.part;

export const getAssetIndexAtPos = (tip?: Tip, pos = 0) => locate(tip, pos)?.index;

export const getTimeBeforeAssetAtPos = (tip?: Tip, pos = 0) => locate(tip, pos)?.start;

export const getAssetAtPos = (tip?: Tip, pos = 0) => getTipsAssetFromTimelinePart(tip, getTimelinePartAtPos(tip, pos));

/** The asset time that is shown. */
export function getAssetPositionAtPos(tip?: Tip, pos = 0) {
  const place = locate(tip, pos);
  return place && toAssetTime(place, pos);
}

export const toAssetTime = ({ part, start }: Place, pos: number) =>
  part.startPos + getTimelinePartSpeedRatio(part) * (pos - start);

/** Unlike `getTimelinePartAtPos`, it gives the last part for a position beyond the end. */
export function getTipsTimelinePartAtDuration(tip?: Tip, pos = 0) {
  const parts = getTipsTimeline(tip) ?? [];
  return parts.length === 1 || pos >= getTotalDuration(parts) ? parts.at(-1) : findPlace(parts, pos)?.part;
}

/** The total for a part that is not in the timeline. */
export function getTipsPositionAtTimelinePartStart(tip?: Tip, part?: TipTimelinePart) {
  const parts = getTipsTimeline(tip);
  if (!parts?.length || !part) return undefined;
  return toPlaces(parts).find((place) => place.part.cid === part.cid)?.start ?? getTotalDuration(parts);
}

/** The pause that would be at `pos` if `excluded` were not in the timeline. */
export function getPausedTimelinePartAtPos(tip: Tip | undefined, pos: number, excluded?: TipTimelinePart) {
  const parts = getTipsTimeline(tip) ?? [];
  return toPlaces(parts.filter(({ cid }) => cid !== excluded?.cid)).find(
    (place) => isTimelinePausedPart(place.part) && holds(place, pos, place.part === parts.at(-1)),
  )?.part;
}

/** Whether something added at `pos` would cut a pause in two. At its very first instant it goes before the pause. */
export function isMarkerOnInsert(tip: Tip | undefined, pos: number) {
  const place = locate(tip, pos);
  return !!place && isTimelinePausedPart(place.part) && pos > place.start;
}

export const createTimelinePausedPartFromPos = (tip: Tip, duration: number, pos = 0) =>
  getUpdatedTimelinePausedPartFromPos(tip, createTipTimeline(), duration, pos);

/** The pause, now holding the frame that is shown at `pos`. */
export function getUpdatedTimelinePausedPartFromPos(
  tip: Tip,
  part: TipTimelinePart,
  duration: number,
  pos = 0,
): TipTimelinePart {
  const frame = getAssetPositionAtPos(tip, pos) ?? 0;
  return { ...part, assetId: getTimelinePartAtPos(tip, pos)?.assetId ?? '', startPos: frame, endPos: frame, duration };
}

/** A part, and where it begins in output time. */
export type Place = { readonly part: TipTimelinePart; readonly index: number; readonly start: number };

/** Nothing at the very end, or outside the timeline. */
export const findPlace = (parts: readonly TipTimelinePart[], pos: number) =>
  toPlaces(parts).find((place) => holds(place, pos));

const locate = (tip: Tip | undefined, pos: number) => locateInParts(getTipsTimeline(tip), pos);

/** Outside the timeline: the first part, as if all had been played. */
export function locateInParts(parts: readonly TipTimelinePart[] = [], pos: number): Place | undefined {
  const places = toPlaces(parts);
  const found = places.find((place) => holds(place, pos, place === places.at(-1)));
  return found ?? (places[0] && { ...places[0], start: getTotalDuration(parts) });
}

function toPlaces(parts: readonly TipTimelinePart[]): Place[] {
  let end = 0;
  return parts.map((part, index) => {
    const start = end;
    end += part.duration || 0;
    return { part, index, start };
  });
}

function holds({ part, start }: Place, pos: number, withEnd = false) {
  const end = start + (part.duration || 0);
  return start <= pos && (pos < end || (withEnd && pos === end));
}

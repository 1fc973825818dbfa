/*
 * Folds touching texts and touching timeline parts of a tip back into one. Texts go first, and the
 * parts are then compared using the tip that results. Only neighbours in a list are compared, so
 * two halves with something else listed between them stay apart.
 */
import { memo } from '#/models/helpers/memo';
import type { Tip } from '../tip';
import {
  getOverlayLayoutModel,
  getOverlayLayoutValue,
  getTimelinePartLinkedOverlay,
  getTipVideoOverlays,
} from './overlays';
import { getTimelinePartSpeedRatio, getTipsTimeline } from './timelineParts';
import { withVideoMetaData } from './videoData';

/** Joins again what an insertion once cut in two. */
export const getTipsWithCollapsedData = memo((tip: Tip) =>
  getTipsWithCollapsedTimelineParts(getTipsWithCollapsedOverlays(tip)),
);

export function getTipsWithCollapsedOverlays(tip: Tip) {
  const overlays = joinNeighbours(getTipVideoOverlays(tip), (kept, next) =>
    kept.endPos === next.startPos &&
    kept.linkedTimelinePart === next.linkedTimelinePart &&
    getOverlayLayoutValue(kept) === getOverlayLayoutValue(next) &&
    getOverlayLayoutModel(kept) === getOverlayLayoutModel(next)
      ? { ...kept, endPos: next.endPos }
      : undefined,
  );
  return withVideoMetaData(tip, { overlays });
}

export function getTipsWithCollapsedTimelineParts(tip: Tip) {
  // Linked texts are compared by object: two parts without one match, two pauses with a text each
  // do not. The speed ratio keeps a film that ends at 4000 apart from a pause that holds 4000.
  // Durations are added because a pause has no span.
  const timeline = joinNeighbours(getTipsTimeline(tip) ?? [], (kept, next) =>
    kept.endPos === next.startPos &&
    kept.assetId === next.assetId &&
    getTimelinePartSpeedRatio(kept) === getTimelinePartSpeedRatio(next) &&
    getTimelinePartLinkedOverlay(tip, kept) === getTimelinePartLinkedOverlay(tip, next)
      ? { ...kept, endPos: next.endPos, duration: kept.duration + next.duration }
      : undefined,
  );
  return withVideoMetaData(tip, { timeline });
}

/** `join` gives the two as one, or nothing when they stay apart. */
function joinNeighbours<Item>(items: readonly Item[], join: (kept: Item, next: Item) => Item | undefined) {
  const kept: Item[] = [];
  for (const item of items) {
    const last = kept.at(-1);
    const joined = last && join(last, item);
    // The joined item takes the place of the last, so a third piece can still join it.
    if (joined) kept[kept.length - 1] = joined;
    else kept.push(item);
  }
  return kept;
}

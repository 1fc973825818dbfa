import { memo } from '#/models/helpers/memo';
import type { Tip } from '../tip';
import { TIPS_TIMELINE_COLORS } from '../tipsEnums';
import { isLinkedTimelinePart } from './overlays';
import { getTipsTimeline } from './timelineParts';
import type { TipTimelinePart } from './tipVideo';
import { withVideoMetaData } from './videoData';

export const getTimelinePartColor = (part?: TipTimelinePart) => part?.editColor;

export const allTimelinePartsOfTipsHaveColors = (tip?: Tip) =>
  getTipsTimeline(tip)?.every(getTimelinePartColor) ?? false;

/** Gives each part without a colour one that no other has, as long as there are any. A pause with a text gets none. */
export const getTipsWithAssociatedColorInTimeline = memo((tip: Tip) => {
  const parts = getTipsTimeline(tip);
  if (!parts) return tip;
  const used = new Set(parts.map(getTimelinePartColor));
  const free = [...new Set(TIPS_TIMELINE_COLORS)].filter((color) => !used.has(color));
  const timeline = parts.map((part) => {
    const editColor = part.editColor || isLinkedTimelinePart(part, tip) ? undefined : free.shift();
    return editColor ? { ...part, editColor } : part;
  });
  return withVideoMetaData(tip, { timeline });
});

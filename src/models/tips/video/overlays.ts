/*
 * Reads and rewrites the texts that lie over a tip's video. The readers go through the video
 * metadata and accept a tip without any. A text whose `linkedTimelinePart` holds the `cid` of a
 * part belongs to that part; the others are simple ones. `withText` and `withLayoutModel` copy a
 * text instead of changing it, and `getTipsWithOverlay` puts such a copy back into the tip.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Tip } from '../tip';
import { LAYOUT_MODELS, type LayoutModel } from '../tipsEnums';
import type { TipOverlay, TipTimelinePart } from './tipVideo';
import { ensureTipVideoDataExist, getTipVideoMetaData, withVideoMetaData } from './videoData';

/**
 * The shared list keeps the result the same object from call to call when there are no texts.
 */
export const getTipVideoOverlays = (tip?: Tip): readonly TipOverlay[] =>
  getTipVideoMetaData(tip)?.overlays ?? EMPTY_LIST;

export const getTipVideoOverlay = (overlayCid: string, tip?: Tip) =>
  getTipVideoOverlays(tip).find(({ cid }) => cid === overlayCid);

/**
 * Unlike the overlays, these stay undefined when the tip has none.
 */
export const getTipVideoInserts = (tip?: Tip) => getTipVideoMetaData(tip)?.inserts;

export const getTipVideoInsert = (insertCid: string, tip?: Tip) =>
  getTipVideoInserts(tip)?.find(({ cid }) => cid === insertCid);

/** The text of a pause. */
export const isInsertOverlay = (overlay?: TipOverlay) => !!overlay?.linkedTimelinePart;

export const filterGetSimpleOverlays = memo((overlays: readonly TipOverlay[] = []) =>
  overlays.filter((overlay) => !isInsertOverlay(overlay)),
);

export const getTipsSimpleOverlays = (tip?: Tip) => filterGetSimpleOverlays(getTipVideoOverlays(tip));

export const getTipsInsertOverlays = memo((tip?: Tip) => getTipVideoOverlays(tip).filter(isInsertOverlay));

export const getTimelinePartLinkedOverlay = (tip?: Tip, part?: TipTimelinePart) =>
  part && getTipVideoOverlays(tip).find((overlay) => overlay.linkedTimelinePart === part.cid);

export const isLinkedTimelinePart = (part?: TipTimelinePart, tip?: Tip) => !!getTimelinePartLinkedOverlay(tip, part);

export const getOverlayLayoutModel = (overlay?: TipOverlay) => overlay?.content?.layoutModel;

/**
 * A missing text counts as an empty one, so the two are equal when neighbours are compared for
 * joining.
 */
export const getOverlayLayoutValue = (overlay?: TipOverlay) => overlay?.content?.value ?? '';

/**
 * A start of 0 is valid, hence the check of the type and not of truthiness.
 */
export const isOverlayValid = (overlay?: TipOverlay) =>
  !!getOverlayLayoutValue(overlay) &&
  !!getOverlayLayoutModel(overlay) &&
  typeof overlay?.startPos === 'number' &&
  typeof overlay.endPos === 'number';

export const getOverlaysLayoutModels = () => Object.values(LAYOUT_MODELS.OVERLAYS);

export const getInsertsLayoutModels = () => Object.values(LAYOUT_MODELS.INSERTS);

export const getAllLayoutModels = () => [...getOverlaysLayoutModels(), ...getInsertsLayoutModels()];

export const withText = (overlay: TipOverlay, value: string): TipOverlay => ({
  ...overlay,
  content: { ...overlay.content, value },
});

/** The model that it already has is taken away. */
export const withLayoutModel = (overlay: TipOverlay, model: LayoutModel): TipOverlay => ({
  ...overlay,
  content: { ...overlay.content, layoutModel: getOverlayLayoutModel(overlay) === model ? undefined : model },
});

/** Replaces the overlay that has its `cid`, or adds it. */
export const getTipsWithOverlay = memo((tip: Tip, overlay?: TipOverlay) => {
  if (!overlay) return ensureTipVideoDataExist(tip);
  const overlays = getTipVideoOverlays(tip);
  // A known text keeps its place in the list, and a new one goes last whatever its start. Joining
  // cut texts looks at neighbours in this order.
  return withVideoMetaData(tip, {
    overlays: getTipVideoOverlay(overlay.cid, tip)
      ? overlays.map((stored) => (stored.cid === overlay.cid ? overlay : stored))
      : [...overlays, overlay],
  });
});

import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import type { Tip } from '../tip';
import { createNewTip } from '../tipFactories';
import { TIPS_ASSETS_TYPES } from '../tipsEnums';
import type { TipAsset, TipVideoMetaData } from './tipVideo';

export const getTipVideo = (tip?: Tip) => tip?.notion?.video?.[0];

export const getTipVideoMetaData = (tip?: Tip) => getTipVideo(tip)?.videoMetaData;

/** The single video that the server has made of the tip. */
export const getTipVideoUrl = (tip?: Tip) => getTipVideo(tip)?.value ?? '';

/** Of a video tip. Its namesake in `tipContent.ts` knows the other types too. */
export const getTipCoverImageUrl = (tip?: Tip) => getTipVideo(tip)?.coverImageUrl ?? '';

export const getTipVideoOriginalUrl = (tip?: Tip) => getSourceField(tip, 'originalUrl');

export const getTipVideoOriginalDuration = (tip?: Tip) => getSourceField(tip, 'originalDuration');

export const getTipCropStartPos = (tip?: Tip) => getSourceField(tip, 'startPos');

export const getTipCropEndPos = (tip?: Tip) => getSourceField(tip, 'endPos');

export const getTipAssets = (tip?: Tip): readonly TipAsset[] => getTipVideoMetaData(tip)?.assets ?? EMPTY_LIST;

export const getTipVideoAssets = memo((tip?: Tip) =>
  getTipAssets(tip).filter((asset) => asset.type === TIPS_ASSETS_TYPES.VIDEO_GENERIC),
);

export const getTipsAsset = (tip: Tip | undefined, assetCid: string | undefined) =>
  getTipAssets(tip).find((asset) => asset.cid === assetCid);

/** Where to play the asset from: the device, if it has the file. */
export const getAssetUrl = (asset?: TipAsset) => asset?.localUrl || asset?.url || undefined;

export const getAssetDuration = (asset?: TipAsset) => asset?.duration || undefined;

export const allTipsAssetsHaveLocalUrl = (tip?: Tip) => getTipAssets(tip).every((asset) => asset.localUrl);

export const ensureTipNotionExist = memo((tip: Tip): Tip => (tip.notion ? tip : { ...tip, notion: {} }));

/** Without a tip, a new video tip. */
export const ensureTipVideoDataExist = (tip: Tip = createNewTip()) => withFirstVideo(tip);

/** The tip with these fields of its video's data replaced. */
export function withVideoMetaData(tip: Tip, fields: TipVideoMetaData): Tip {
  const { notion } = withFirstVideo(tip);
  const [first, ...others] = notion?.video ?? [];
  const video = { ...first, videoMetaData: { ...first?.videoMetaData, ...fields } };
  return { ...tip, notion: { ...notion, video: [video, ...others] } };
}

const withFirstVideo = memo((tip: Tip): Tip => {
  if (getTipVideo(tip)) return tip;
  return { ...tip, notion: { ...tip.notion, video: [{ videoMetaData: { overlays: [], assets: [], timeline: [] } }] } };
});

function getSourceField<Field extends keyof TipVideoMetaData>(tip: Tip | undefined, field: Field) {
  const metaData = getTipVideoMetaData(tip);
  return metaData ? metaData[field] : '';
}

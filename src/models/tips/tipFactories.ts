/*
 * Builds new tips and the pieces of their video, filling in defaults for most fields left out.
 * Tips, assets, timeline parts and inserts get a client id from `createClientId`, and a timeline
 * part points to its asset by that id.
 */
import { createLocalId } from '#/models/authoring/lessonFactories';
import { createClientId } from '#/models/ids';
import type { Id } from '#/models/types';
import type { Tip, TipIcon, TipNotion } from './tip';
import { TIPS_ASSETS_TYPES, TIPS_STATUS, TIPS_TYPE, type TipsType } from './tipsEnums';
import type { TipAsset, TipInsert, TipOverlay, TipTimelinePart } from './video/tipVideo';

type NewTip = { tipsType?: TipsType; _accessingUserGroupIds?: readonly Id[]; notion?: TipNotion };

/**
 * The given `notion` is spread last, so it can replace the generated `type` and `_id`. A question
 * starts as a "standard" draft; called without arguments, this gives a "video" tip with no status.
 */
export const createNewTip = ({ tipsType = TIPS_TYPE.TIPS, _accessingUserGroupIds = [], notion }: NewTip = {}): Tip => ({
  cid: createClientId(),
  tipsType,
  localCreatedAt: new Date().toISOString(),
  _accessingUserGroupIds,
  // A video becomes a draft with its first recording.
  ...(tipsType !== TIPS_TYPE.TIPS && { status: TIPS_STATUS.DRAFT }),
  notion: { type: getTipsPageContentFromType(tipsType), _id: createLocalId(), ...notion },
});

export function getTipsPageContentFromType(tipsType?: string): NonNullable<TipNotion['type']> {
  switch (tipsType) {
    case TIPS_TYPE.INFORMATION:
    case TIPS_TYPE.QUESTION:
      return 'standard';
    case TIPS_TYPE.PODCAST:
      return 'podcast';
    // Takes the video type, and an absent or unknown type as well.
    default:
      return 'video';
  }
}

export const createTipIconList = ({ localUrl, url }: Omit<TipIcon, 'type'> = {}): TipIcon[] => [
  { type: 'original', url, localUrl },
];

/**
 * An absent `localUrl` leaves no key behind, whereas `url` stays as a key even when undefined.
 */
export const createTipAsset = ({
  url,
  localUrl,
  cid = createClientId(),
  type = TIPS_ASSETS_TYPES.VIDEO_GENERIC,
  duration = 0,
}: Partial<TipAsset> = {}): TipAsset => ({ cid, url, type, duration, ...(localUrl ? { localUrl } : {}) });

export const createTipTimeline = ({
  cid = createClientId(),
  duration = 1,
  startPos = 0,
  endPos = 0,
  assetId = '',
}: Partial<TipTimelinePart> = {}): TipTimelinePart => ({ cid, assetId, startPos, endPos, duration });

/**
 * Each part spans its whole asset: a duration of 4000 gives a part from 0 to 4000. `endPos` and
 * `duration` must both be passed, since the defaults would give a part from 0 to 0 with a duration
 * of 1.
 */
export const createOneTimelinePartPerAsset = (assets: readonly TipAsset[]) =>
  assets.map(({ cid, duration }) => createTipTimeline({ assetId: cid, endPos: duration, duration }));

export const createTipInsert = ({
  cid = createClientId(),
  startPos = 0,
  endPos = 0,
  content = {},
}: Partial<TipInsert> = {}): TipInsert => ({ cid, startPos, endPos, content });

/**
 * `linkedTimelinePart` is set apart and added back, because `createTipInsert` returns only its own
 * four fields and would drop it.
 */
export const createTipOverlay = ({ linkedTimelinePart, ...fields }: Partial<TipOverlay> = {}): TipOverlay => ({
  ...createTipInsert(fields),
  linkedTimelinePart,
});

import type { LayoutModel } from '../tipsEnums';

// All times are milliseconds, on one of two axes: asset time, inside a recorded file, and output time, along the
// played tip.

export type TipVideo = {
  /** The single video that the server makes of the whole timeline. Viewers prefer it. */
  readonly value?: string;
  readonly coverImageUrl?: string;
  readonly videoMetaData?: TipVideoMetaData;
};

export type TipVideoMetaData = {
  readonly assets?: readonly TipAsset[];
  /** In playing order. */
  readonly timeline?: readonly TipTimelinePart[];
  readonly overlays?: readonly TipOverlay[];
  readonly inserts?: readonly TipInsert[];
  readonly duration?: number;
  readonly originalUrl?: string;
  readonly originalDuration?: number;
  readonly startPos?: number;
  readonly endPos?: number;
};

/** A recorded or imported video file. */
export type TipAsset = {
  readonly cid: string;
  /** Set once the file is uploaded. */
  readonly url?: string;
  readonly localUrl?: string;
  readonly type: string;
  readonly duration?: number;
};

/** A stretch of an asset, in asset time. When both ends are equal it is a pause, which holds that frame. */
export type TipTimelinePart = {
  readonly cid: string;
  readonly assetId: string;
  readonly startPos: number;
  readonly endPos: number;
  /** In output time. */
  readonly duration: number;
  readonly editColor?: string;
};

/** In output time. */
export type TipInsert = {
  readonly cid: string;
  readonly startPos: number;
  readonly endPos: number;
  readonly content?: { readonly value?: string; readonly layoutModel?: LayoutModel };
};

/** A text over the video. The text of a pause (an "insert overlay") is linked to that part. */
export type TipOverlay = TipInsert & { readonly linkedTimelinePart?: string };

/** The pictures of each asset: element k shows it at k seconds. */
export type FramesByAssetCid = Readonly<Record<string, readonly string[]>>;

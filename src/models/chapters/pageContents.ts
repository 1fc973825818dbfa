import type { TipAsset, TipOverlay, TipTimelinePart } from '#/models/tips/video/tipVideo';
import type { Id, Translations, TypedImage } from '#/models/types';

export type VideoType = 'youtube' | 'vimeo' | 'generic' | 'libcast';

export type Video = {
  readonly type?: VideoType;
  /** The video's id on YouTube and Vimeo, an address otherwise. */
  readonly value?: string;
  /** The address of an uploaded video once it has been encoded. */
  readonly encodedValue?: string;
  readonly ratio?: number;
  readonly coverImageUrl?: string;
  readonly _mediaId?: Id;
  readonly videoMetaData?: VideoMetaData;
};

export type VideoMetaData = {
  /** Seconds for a file, milliseconds for a timeline. */
  readonly duration?: number;
  /** A WebVTT text. */
  readonly subtitles?: string;
  readonly subtitleEnabled?: boolean;
  readonly subtitleGenerationStatus?: string;
  readonly vimeoMetaData?: { readonly videoUrl?: string; readonly channelId?: string; readonly isPlayerUrl?: boolean };
  readonly timeline?: readonly TipTimelinePart[];
  readonly assets?: readonly TipAsset[];
  readonly overlays?: readonly TipOverlay[];
};

export type Audio = {
  readonly type?: string;
  /** The sound's address. */
  readonly value?: string;
  /** Milliseconds. */
  readonly duration?: number;
  readonly coverImages?: readonly TypedImage[];
};

export type FlashCard = {
  readonly _id?: Id;
  readonly frontContent?: FlashCardSide;
  readonly backContent?: FlashCardSide;
};

export type FlashCardSide = {
  readonly text?: string;
  readonly text_i18n?: Translations;
  readonly contentDraftRawContent?: unknown;
  readonly contentDraftRawContent_i18n?: Translations<unknown>;
  /** Editors set it on a side that has a picture. */
  readonly image?: unknown;
  readonly images?: readonly TypedImage[];
  readonly images_i18n?: Translations<readonly TypedImage[]>;
};

export type Slide = {
  readonly _id?: Id;
  readonly value?: string;
  readonly value_i18n?: Translations;
  readonly icons?: readonly TypedImage[];
  readonly icons_i18n?: Translations<readonly TypedImage[]>;
};

export type TodoList = {
  readonly tasks?: readonly TodoTask[];
  readonly previousTaskMustBeDone?: boolean;
};

export type TodoTask = {
  readonly guid: string;
  readonly label?: string;
  readonly label_i18n?: Translations;
  readonly optional?: boolean;
  readonly previousTaskMustBeDone?: boolean;
};

export type WebContentMetadata = {
  readonly isSecure?: boolean;
  readonly xframeOptionsAllowed?: boolean;
  readonly contentType?: string;
  readonly forceExternalBrowser?: boolean;
  readonly hasExternalTrackingData?: boolean;
  readonly useExternalResults?: boolean;
  readonly source?: string;
};

export type DocumentContent = {
  readonly type?: string;
  readonly file?: { readonly url?: string; readonly filename?: string; readonly size?: number };
};

export type ScormContent = {
  /** The package's entry file. */
  readonly indexName?: string;
  readonly url?: string;
  readonly launchUrl?: string;
  readonly size?: number;
  /** The points that a full score earns. */
  readonly scormMaxScore?: number;
  /** The share of the full score that makes a success, from 0 to 1. */
  readonly validationThreshold?: number;
  /** By platform name. */
  readonly useragents?: Readonly<Record<string, string>>;
  readonly showControls?: boolean;
  readonly closeButtonPosition?: string;
  readonly notStandardized?: boolean;
  /** The package as its author uploaded it. */
  readonly file?: { readonly url?: string };
  readonly type?: string;
  readonly devicePermissionsToAsk?: readonly string[];
};

export type H5pData = {
  readonly contentId?: string;
  readonly contentPlayerUrl?: string;
  readonly contentType?: string;
};

export type Model3dMedia = { readonly url?: string; readonly filename?: string };

export type Model3dConfig = {
  readonly model3dMedia?: Model3dMedia;
  readonly model3dRemoteUrl?: string;
  readonly labels?: readonly { readonly x: number; readonly y: number; readonly z: number; readonly text?: string }[];
  readonly labelsSize?: number;
  readonly labelsPastilleColor?: string;
  readonly labelsTextColor?: string;
  readonly lightColor?: string;
  readonly backgroundColor?: string;
};

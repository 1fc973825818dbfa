import type { PublicUser } from '#/models/discussions/discussion';
import type { Question } from '#/models/quizz/question';
import type { Id, IsoDate, Translations } from '#/models/types';
import type { TipMetric, TipsStatus, TipsType, TipsValidationStatus, UploadType } from './tipsEnums';
import type { TipVideo } from './video/tipVideo';

/** A member's short post: a video, an article or a question. */
export type Tip = {
  /** Made on the device and kept by the server. The slices, the viewer and the metrics know a tip by it. */
  readonly cid: string;
  /** Absent until the server has the tip. Viewings, moods and discussions know a tip by it. */
  readonly _id?: Id;
  readonly tipsType?: TipsType;
  /** The communities that see the tip. Without any, it is in the main feed. */
  readonly _accessingUserGroupIds?: readonly Id[];
  readonly _categoryIds?: readonly Id[];
  /** Absent on a video tip until something is recorded. Only the server writes "validated" here. */
  readonly status?: TipsStatus | 'validated';
  readonly notion?: TipNotion;
  readonly clientCreatedAt?: number;

  // Never sent
  /** The member has asked for publication. */
  readonly _canBePublished?: boolean;
  readonly localCreatedAt?: IsoDate;
  readonly localUpdatedAt?: number;

  // Written by the server
  readonly validationStatus?: TipsValidationStatus;
  readonly createdAt?: IsoDate;
  readonly updatedAt?: IsoDate;
  readonly author?: PublicUser;
  readonly _creatorId?: Id;
  readonly creatorDisplayName?: string;
  readonly metrics?: TipMetrics;
  /** The answer that the author of a question has chosen. */
  readonly _selectedDiscussionId?: Id;
  readonly lang?: string;
  readonly langs?: readonly string[];
  /** "generated" once a single video stands for the whole timeline. */
  readonly videoGenerationStatus?: string;
};

export type TipsByCid = Readonly<Record<string, Tip>>;

/** A tip's content. */
export type TipNotion = {
  readonly _id?: Id;
  readonly type?: 'video' | 'standard' | 'podcast';
  /** The title, or the question itself. */
  readonly name?: string;
  readonly name_i18n?: Translations;
  readonly mainTitle?: string;
  /** Markdown. */
  readonly content?: string;
  readonly content_i18n?: Translations;
  /** Null once the author has removed the cover. */
  readonly icons?: readonly TipIcon[] | null;
  /** Only the first question is used. */
  readonly quizz?: { readonly questions?: readonly Question[] };
  /** Only the first video is used. */
  readonly video?: readonly TipVideo[];
};

/** The one of type "original" is the cover of a tip that is no video. */
export type TipIcon = { readonly type: string; readonly url?: string; readonly localUrl?: string };

export type TipMetrics = { readonly [Metric in TipMetric]?: number };

/** A file of an edited tip on its way to the storage. */
export type TipUpload = {
  readonly sourceFilePath: string;
  readonly tipCid: string;
  readonly assetCid?: string;
  readonly type: UploadType;
  /** From 0 to 100. */
  readonly progress: number;
  readonly error: string | null;
  readonly status: 'requested' | 'uploaded' | 'error';
  /** The tip was published before this cover had arrived, and must be sent again with it. */
  readonly isAwaited?: boolean;
};

/** An answer to a question tip that its author marks as the good one, or unmarks. */
export type ChosenAnswer = { readonly tipsId: Id; readonly tipsCid: string; readonly discussionId: Id };

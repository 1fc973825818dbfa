import type { Author } from '#/models/authors/author';
import type { Chapter } from '#/models/chapters/chapter';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { Question } from '#/models/quizz/question';
import type { SubTrack } from '#/models/tracks/track';
import type { Id, IsoDate, Translations, TypedImage } from '#/models/types';
import type {
  AvailabilityMode,
  ILessonPlayMode,
  ILessonRegistrationMode,
  LessonStatus,
  LessonType,
} from './lessonEnums';

/** What a learner opens and plays. The server may leave out any field but `_id`. */
export type Lesson = {
  readonly _id: Id;
  readonly _ownerId?: Id;
  readonly _creatorId?: Id;
  readonly lang?: string;
  readonly title?: string;
  readonly title_i18n?: Translations;
  /** Searched when `title` is empty. */
  readonly lessonTitle?: string;
  readonly summary?: string;
  readonly summary_i18n?: Translations;
  readonly images?: readonly TypedImage[];
  readonly icons?: readonly TypedImage[];
  readonly author?: Author;
  readonly authors?: readonly Author[];
  readonly type?: LessonType;
  readonly status?: LessonStatus;
  readonly version?: number;
  readonly creationDate?: IsoDate;
  readonly lastUpdate?: IsoDate;

  // Who reaches it, and from where
  readonly private?: boolean;
  readonly visibilityMode?: AvailabilityMode;
  readonly visibilityCondition?: LessonCondition;
  readonly activationMode?: AvailabilityMode;
  readonly activationCondition?: LessonCondition;
  readonly barcodes?: readonly LessonCode[];
  /** Set on a lesson that earns a badge in its first category. */
  readonly category?: Id;
  readonly categories?: readonly Id[];
  readonly _accessingCatalogTrackIds?: readonly Id[];
  readonly _accessingTrackIds?: readonly Id[];
  readonly _accessingUserGroupIds?: readonly Id[];
  readonly _trackOrganization?: readonly TrackOrganization[];
  readonly onlyAvailableInTracks?: boolean;
  /** 0 means unranked. */
  readonly rank?: number;
  /** The lesson is featured until then. */
  readonly featuredDate?: IsoDate;

  // How it is played
  readonly playMode?: ILessonPlayMode;
  readonly registrationMode?: ILessonRegistrationMode;
  readonly session?: { readonly hasLive?: boolean; readonly isSignedSession?: boolean };
  /** Empty on a lesson of the slices: the merged views attach the chapters. */
  readonly chapters?: readonly Chapter[];
  readonly points?: number;
  readonly bonusPoints?: number;
  /** The share of chapters to succeed in, from 0 to 1. */
  readonly validationThreshold?: number;
  /** The number of attempts, the first included. */
  readonly maxRetry?: number;
  /** Progress and success come from an external tracker. */
  readonly useExternalResults?: boolean;
  /** In seconds. Overrides the sum of the chapters' estimates. */
  readonly duration?: number;
  /** "none" switches the lesson's ranking off. */
  readonly rankingMode?: string;
  readonly forumDisable?: boolean;
  readonly disableLiveCreationInApp?: boolean;
  readonly relatedContent?: RelatedContent;

  // Counted by the server
  readonly metrics?: LessonMetrics;
  readonly score?: number;
  readonly nbNotions?: number;
  /** Its questions and its pages. */
  readonly nbrOfContents?: number;
  readonly nbQuestions?: number;
  readonly mediaTags?: readonly string[];

  // Added by the merged views
  readonly lessonActive?: LessonActive;
  readonly lessonAchieved?: boolean;

  // Added by `lessonsWithSubTrack`
  readonly subTrack?: SubTrack;
  /** Counted from 1, within the sub-track. */
  readonly nbInTrack?: number;
  readonly firstOfTrack?: boolean;
  readonly lastOfTrack?: boolean;
  readonly nbCompletedInTrack?: number;
  readonly nbTotalInTrack?: number;
};

export type Lessons = readonly Lesson[];

export type LessonCondition = {
  /** The prerequisites. */
  readonly completion?: { readonly capsules?: readonly { readonly _id: Id }[] };
  readonly startDate?: IsoDate;
};

export type LessonCode = { readonly barCodeType?: 'barcode' | 'qr'; readonly value?: string };

/** A lesson's place in one track. */
export type TrackOrganization = { readonly _trackId?: Id; readonly _subTrackId?: Id | null; readonly rank?: number };

export type LessonMetrics = {
  /** The average rating. */
  readonly score?: number;
  readonly ratings?: number;
  readonly share?: number;
  readonly view?: number;
};

/** Fresher counts than a lesson's own `metrics`, under the lesson's `_id`. */
export type LessonActivity = LessonMetrics & { readonly _id: Id };

export type RelatedContent = { readonly lessons?: Lessons };

export type LessonRating = {
  /** The user who rates. */
  readonly _memberId: Id;
  readonly _lessonId: Id;
  readonly type: 'review';
  /** The number of stars. */
  readonly score: number;
};

/** A question that a learner proposes to the authors. */
export type LessonSuggestion = {
  readonly clientId: string;
  readonly question: Partial<Question>;
  readonly _lessonId?: Id;
  readonly _ownerMemberId?: Id;
};

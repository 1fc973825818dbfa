import type { Id, IsoDate, Translations, TypedImage } from '#/models/types';

/** A learning path. It does not list its lessons: each lesson names its tracks. */
export type Track = {
  readonly _id: Id;
  readonly lang?: string;
  readonly title?: string;
  readonly title_i18n?: Translations;
  readonly description?: string;
  /** An ordinary track has none. */
  readonly trackType?: TrackType;
  readonly rank?: number;
  readonly creationDate?: IsoDate;
  readonly lastUpdate?: IsoDate;
  readonly disabled?: boolean;
  readonly icons?: readonly TypedImage[];
  readonly subTracks?: readonly SubTrack[];
  /** Read to show and to filter a track. */
  readonly categories?: readonly Id[];
  /** Read to count the content of categories. */
  readonly _categoryIds?: readonly Id[];
  readonly _recommendedUserGroupIds?: readonly TrackRecommendation[];
};

export type Tracks = readonly Track[];

type TrackType = 'catalog' | 'introduction' | 'introduction-compulsory' | 'favorite-playlist';

/** A lesson that the learner has put among the favourites or taken out of them, until the server has it. */
export type FavoriteChange = { readonly lessonId: Id; readonly isFavorite: boolean };

export type SubTrack = { readonly _id: Id; readonly name?: string; readonly rank?: number };

/** Mandatory without `endDate`, a hot topic with one. */
export type TrackRecommendation = {
  readonly _userGroupIds?: readonly Id[];
  readonly startDate?: IsoDate;
  readonly endDate?: IsoDate | null;
};

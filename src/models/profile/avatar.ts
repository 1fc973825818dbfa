import type { Id, IsoDate, TypedImage } from '#/models/types';

/** One of the levels that learners climb as they earn points. Its picture comes in any one of the forms below. */
export type Avatar = {
  readonly _id: Id;
  readonly rank: number;
  /** The threshold at which the level is reached. */
  readonly points: number;
  readonly name?: string;
  readonly description?: string;
  readonly images?: readonly TypedImage[];
  readonly imageUrl?: string;
  readonly base64?: string;
  readonly base64Image?: string;
  readonly svgImage?: string;
  readonly svgIcon?: string;
  readonly lastUpdate?: IsoDate;
};

import type { Id, TypedImage } from '#/models/types';

/** Somebody who makes content: an entry of the contributors' list, or the author named on a lesson or a tip. */
export type Author = {
  readonly _id: Id;
  /** The user behind the author of a lesson. */
  readonly _userId?: Id;
  readonly alias?: string;
  readonly userName?: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly email?: string;
  readonly img?: readonly TypedImage[];
  readonly userImg?: readonly TypedImage[];
  readonly nbLessons?: number;
  readonly nbTips?: number;
  readonly score?: number;
  readonly totalLessonsViews?: number;
};

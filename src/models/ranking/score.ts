import type { Id, TypedImage } from '#/models/types';

/** One learner's line in a ranking. */
export type ScoreboardRow = {
  readonly _userId: Id;
  readonly userName?: string;
  readonly userImg?: readonly TypedImage[];
  readonly score?: number;
  /** All that the user has, where `score` is of one lesson. They give the avatar. */
  readonly points?: number;
  /** From 1. */
  readonly rank?: number;
  readonly nbLessonsActive?: number;
};

export type Rankings = readonly ScoreboardRow[];

export type GroupScore = {
  readonly groupId: Id;
  readonly groupName?: string;
  readonly scoreMap?: readonly ScoreboardRow[];
};

export type RankingStatus = 'loading' | 'loaded' | 'loading-error';

import type { Id } from '#/models/types';

export type Question = {
  readonly _id: Id;
};

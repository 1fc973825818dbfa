import type { Id } from '#/models/types';

export type Author = {
  readonly _id: Id;
};

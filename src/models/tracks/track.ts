import type { Id } from '#/models/types';

export type Track = {
  readonly _id: Id;
};

import type { Id } from '#/models/types';

export type Category = {
  readonly _id: Id;
};

import type { Id } from '#/models/types';

export type Discussion = {
  readonly _id: Id;
};

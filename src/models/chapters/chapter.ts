import type { Id } from '#/models/types';

export type Chapter = {
  readonly _id: Id;
};

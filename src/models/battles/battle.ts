import type { Id } from '#/models/types';

export type Battle = {
  readonly _id: Id;
};

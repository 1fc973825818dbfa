import type { Id } from '#/models/types';

export type Tip = {
  readonly _id: Id;
};

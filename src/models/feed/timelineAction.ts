import type { Id } from '#/models/types';

export type TimelineAction = {
  readonly _id: Id;
};

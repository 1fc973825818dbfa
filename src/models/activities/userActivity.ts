import type { Id } from '#/models/types';

export type UserActivity = {
  readonly _id: Id;
};

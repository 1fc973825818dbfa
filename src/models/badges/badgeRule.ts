import type { Id } from '#/models/types';

export type BadgeRule = {
  readonly _id: Id;
};

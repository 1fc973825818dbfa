import type { Id } from '#/models/types';

export type UserProfile = {
  readonly _id: Id;
  readonly email?: string;
  readonly firstname?: string;
  readonly lastname?: string;
  readonly points?: number;
};

import type { Id } from '#/models/types';

export type Lesson = {
  readonly _id: Id;
};

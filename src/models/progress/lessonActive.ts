import type { Id } from '#/models/types';

export type LessonActive = {
  readonly _id: Id;
};

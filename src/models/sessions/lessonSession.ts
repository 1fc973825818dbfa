import type { Id } from '#/models/types';

export type LessonSession = {
  readonly _id: Id;
};

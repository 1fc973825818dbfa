import type { Id } from '#/models/types';
import { table } from '../kit/database';

/** Of a lesson or of a tip. `_userId` is the recipient. */
export type StoredShare = {
  readonly _senderId: Id;
  readonly _userId: Id;
  readonly _lessonId?: Id;
  readonly _tipsId?: Id;
};

/** A share travels without its client id, so it is known by its sender, its content and its recipient. */
export const shares = table(() => new Map<string, StoredShare>());

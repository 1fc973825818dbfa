import type { Id } from '#/models/types';

/** `_userId` is the recipient. The server takes the sender from the token. */
type Share = { readonly clientId: string; readonly _userId: Id };

export type LessonShared = Share & { readonly _lessonId: Id };

export type TipsShared = Share & { readonly _tipsId: Id };

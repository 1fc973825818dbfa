import type { Delta } from 'jsondiffpatch';
import type { Id } from '#/models/types';

/** One step of a lesson's editing: what undo takes back, and what the server keeps of unsaved work. */
export type ILessonHistoryEntry = {
  readonly _lessonId: Id;
  readonly sourceHistoryVersion?: number;
  readonly userInfos?: { readonly _id?: Id; readonly alias?: string };
  readonly changes: LessonChange;
};

export type LessonChange = {
  /** Made on the device. The server knows the whole entry by it. */
  readonly _id: Id;
  readonly diffPatch: Delta;
  /** The version of the lesson that the change was made on: 0 for a lesson that has none. */
  readonly sourceHistoryVersion?: number;
  readonly lastUpdate: number;
  readonly creationDate?: number;
  /** The server does not have it yet. */
  readonly toSynchronize?: boolean;
  /** The server's copy is out of date. */
  readonly toUpdate?: boolean;
  /** Undone, and ready to be redone. */
  readonly archived?: boolean;
  /** Undone for good: another edit has followed. */
  readonly deleted?: boolean;
};

export const isInForce = ({ archived, deleted }: LessonChange) => !archived && !deleted;

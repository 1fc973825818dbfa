/*
 * Reduces the editor's actions to a state of lessons, autosaved history entries and a last
 * synchronized version. Lessons are replaced whole, while entries are appended and afterwards only
 * change their flags. Edits, undo and deletion set flags that tell what still has to be sent, and
 * a successful request clears the one it answers.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import type { MemberLessonState } from '#/models/creator/creatorState';
import type { ILessonHistoryEntry, LessonChange } from '#/models/creator/history/historyEntry';
import { toList } from '#/models/helpers/collections';
import type { Id } from '#/models/types';
import * as Types from '#/store/ActionTypes';
import { resolve, type SuccessAction } from '#/store/requestActions';

type Action =
  | { type: typeof Types.UPDATE_LOCAL_LESSON; data: CreatorLesson }
  | { type: typeof Types.APPLY_LESSON_PATCHES; lesson: CreatorLesson }
  | {
      type: typeof Types.LESSON_HISTORISATION_STORE_LAST_SYNC_VERSION | typeof Types.CLEAN_LAST_SYNC_VERSION;
      data?: CreatorLesson;
    }
  | { type: typeof Types.CREATE_LESSON_HISTORY_ENTRY; data: ILessonHistoryEntry }
  | {
      type: typeof Types.ARCHIVE_AUTO_SAVE_VERSION | typeof Types.RESTORE_AUTO_SAVE_VERSION;
      _lessonId: Id;
      versionId: Id;
    }
  | { type: typeof Types.DELETE_ARCHIVED_LESSON_HISTORY; _lessonId: Id }
  | SuccessAction<
      typeof Types.ADD_LESSON_HISTORY_VERSION | typeof Types.SEND_UPDATE_LESSON_HISTORY_VERSION,
      unknown,
      ILessonHistoryEntry
    >;

/** The least that the lesson editor needs of a back office's store. */
export function memberLesson(state: MemberLessonState = { lessons: {} }, action: Action): MemberLessonState {
  switch (action.type) {
    case Types.UPDATE_LOCAL_LESSON:
      return withLesson(state, action.data);
    case Types.APPLY_LESSON_PATCHES:
      return withLesson(state, action.lesson);
    case Types.LESSON_HISTORISATION_STORE_LAST_SYNC_VERSION:
    case Types.CLEAN_LAST_SYNC_VERSION:
      // An action without data clears the version.
      return { ...state, lastSyncVersion: action.data };
    case Types.CREATE_LESSON_HISTORY_ENTRY:
      // New entries go to the end, so a lesson's list runs from oldest to newest.
      return withEntries(state, action.data._lessonId, (entries) => [...entries, action.data]);
    case Types.ARCHIVE_AUTO_SAVE_VERSION:
    case Types.RESTORE_AUTO_SAVE_VERSION: {
      const archived = action.type === Types.ARCHIVE_AUTO_SAVE_VERSION;
      // `toUpdate` stays set until an update of this entry has succeeded.
      return mark(state, action._lessonId, ({ _id }) => _id === action.versionId, { archived, toUpdate: true });
    }
    case Types.DELETE_ARCHIVED_LESSON_HISTORY:
      // Entries are flagged, not dropped, so that the deletion can still be sent. Those already
      // deleted are left out, or they would be due for sending again.
      return mark(state, action._lessonId, ({ archived, deleted }) => archived && !deleted, {
        deleted: true,
        toUpdate: true,
      });
    case resolve(Types.ADD_LESSON_HISTORY_VERSION):
    case resolve(Types.SEND_UPDATE_LESSON_HISTORY_VERSION): {
      const { _lessonId, changes } = action.originalData;
      // Each success clears its own flag. An entry archived before it was first sent has both:
      // creating it clears `toSynchronize`, and `toUpdate` stays for the second request.
      const sent = action.type === resolve(Types.ADD_LESSON_HISTORY_VERSION) ? 'toSynchronize' : 'toUpdate';
      return mark(state, _lessonId, ({ _id }) => _id === changes._id, { [sent]: false });
    }
    default:
      return state;
  }
}

type Entries = readonly ILessonHistoryEntry[];

const withLesson = (state: MemberLessonState, lesson: CreatorLesson) => ({
  ...state,
  lessons: { ...state.lessons, [lesson._id]: lesson },
});

/**
 * Copies each level down to the lesson's list, so earlier states stay as they were and other
 * lessons keep theirs.
 */
function withEntries(state: MemberLessonState, lessonId: Id, edit: (entries: Entries) => Entries) {
  const data = state.autosave?.data;
  return { ...state, autosave: { data: { ...data, [lessonId]: edit(toList(data?.[lessonId])) } } };
}

/**
 * Merges the flags into the change inside each matching entry. The others are kept as the same
 * objects.
 */
const mark = (
  state: MemberLessonState,
  lessonId: Id,
  matches: (change: LessonChange) => unknown,
  flags: Partial<LessonChange>,
) =>
  withEntries(state, lessonId, (entries) =>
    entries.map((entry) => (matches(entry.changes) ? { ...entry, changes: { ...entry.changes, ...flags } } : entry)),
  );

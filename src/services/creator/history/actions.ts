import type { ILessonHistoryEntry } from '#/models/creator/history/historyEntry';
import type { Id } from '#/models/types';
import * as Types from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { operation } from '../operations';
import * as requests from './requests';

export const createLessonHistory = (data: ILessonHistoryEntry) =>
  ({ type: Types.CREATE_LESSON_HISTORY_ENTRY, data }) as const;

export const sendCreateLessonHistory = operation(
  Types.ADD_LESSON_HISTORY_VERSION,
  ({ _lessonId, changes }: ILessonHistoryEntry) => requests.addHistoryEntryUrl({ ...changes, lessonId: _lessonId }),
  (entry) => entry,
);

const sendEntry = operation(Types.SEND_UPDATE_LESSON_HISTORY_VERSION, requests.updateHistoryEntryUrl, (entry) => entry);

export const sendUpdateLessonHistory = ({ changes: { toUpdate: _flag, ...changes }, ...entry }: ILessonHistoryEntry) =>
  sendEntry({ ...entry, changes });

export const archiveLessonHistory = operation(
  Types.SEND_ARCHIVE_LESSON_HISTORY,
  requests.archiveLessonHistoryUrl,
  (_id) => ({ _id }),
);

export const fetchLessonAutoSaveHistory = operation(
  Types.FETCH_LESSON_AUTOSAVE_HISTORY,
  requests.lessonHistoriesUrl,
  ({ lessonId }) => ({ lessonId }),
);

export const getLessonVersionFromHistoryDate = operation(
  Types.FETCH_LESSON_HISTORY_VERSION_FROM_DATE,
  requests.getLessonVersionFromHistoryDateUrl,
);

export const udpateConnectedUserNumber =
  ({ connectedUsers, lessonId }: { connectedUsers: readonly { readonly _id: Id }[]; lessonId: Id }): Thunk =>
  (dispatch) => {
    dispatch({ type: Types.UPDATE_CONNECTED_USERS, data: { connectedUsers, lessonId } });
  };

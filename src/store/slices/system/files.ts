/*
 * Remembers which packages have been unpacked and where, and the cache limit that the user chose.
 * Unpacking adds an entry, and the cleaning actions remove one entry, all entries, or the limit as
 * well. Actions that change nothing return the same state object.
 */
import { isEmpty, type Keyed, omitKeys } from '#/models/helpers/collections';
import type { UnzipData } from '#/models/offline/offlineFile';
import {
  CLEAN_ALL_OFFLINE_DATA,
  CLEAN_SCORM_OFFLINE_DATA,
  CLEAN_UNZIPPED,
  FILE_UNZIPPED,
  UPDATE_ALLOWED_MAX_FILE_SIZE,
} from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';

/** It describes the device, not the learner, so it outlives a logout. */
export type FilesState = {
  /** The limit of the offline cache in megabytes, once the user has chosen one. */
  readonly offlineCacheSize?: number;
  /** By the local path of the package. */
  readonly unzippedDirs: Keyed<UnzipData>;
};

type Action =
  | { type: typeof UPDATE_ALLOWED_MAX_FILE_SIZE; size: number }
  | { type: typeof FILE_UNZIPPED; zipPath: string; dir: string }
  | { type: typeof CLEAN_UNZIPPED; url: string }
  | { type: typeof CLEAN_SCORM_OFFLINE_DATA }
  | { type: typeof CLEAN_ALL_OFFLINE_DATA }
  | RehydrateAction<'files', FilesState>;

const initialState: FilesState = { unzippedDirs: {} };

export function filesReducer(state = initialState, action: Action): FilesState {
  switch (action.type) {
    case UPDATE_ALLOWED_MAX_FILE_SIZE:
      return state.offlineCacheSize === action.size ? state : { ...state, offlineCacheSize: action.size };

    case FILE_UNZIPPED:
      return { ...state, unzippedDirs: { ...state.unzippedDirs, [action.zipPath]: { dir: action.dir } } };

    case CLEAN_UNZIPPED:
      // `url` is looked up among the keys written from `zipPath`, so it has to be the same string.
      if (!state.unzippedDirs[action.url]) return state;
      return { ...state, unzippedDirs: omitKeys(state.unzippedDirs, [action.url]) };

    case CLEAN_SCORM_OFFLINE_DATA:
      // Forgets the directories but keeps the chosen limit.
      return isEmpty(state.unzippedDirs) ? state : { ...state, unzippedDirs: {} };

    case CLEAN_ALL_OFFLINE_DATA:
      // Unlike the case above, this also forgets the limit.
      return initialState;

    case REHYDRATE: {
      const stored = action.payload.files;
      // Copies the two known fields by name, so other saved keys are left behind, and a missing
      // map becomes an empty one.
      return stored ? { offlineCacheSize: stored.offlineCacheSize, unzippedDirs: stored.unzippedDirs ?? {} } : state;
    }

    default:
      return state;
  }
}

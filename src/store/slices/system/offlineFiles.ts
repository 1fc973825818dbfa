import type { Chapter } from '#/models/chapters/chapter';
import type { MemberConfig } from '#/models/design/memberConfig';
import { type Collection, compact, EMPTY_MAP } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import {
  getFilesToDownloadInAvatars,
  getFilesToDownloadInConfigs,
  getFilesToDownloadInLessonChapters,
  getFilesToDownloadInLessons,
  getFilesToDownloadInSingleLesson,
  getFilesToDownloadInTracks,
  getFilesToDownloadInUserProfile,
  type ImageOwner,
} from '#/models/offline/discovery';
import {
  enqueue,
  type FileCache,
  markInError,
  removeRecords,
  requeue,
  restoreRecords,
  setPriority,
  storeFiles,
} from '#/models/offline/fileCache';
import type { DownloadedFile, RestoredFile } from '#/models/offline/offlineFile';
import type { Track } from '#/models/tracks/track';
import type { ById, Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { fileSystem } from '#/platform/storage/fileSystem';
import {
  CLEAN_ALL_OFFLINE_DATA,
  DOWNLOAD_LESSON_MEDIAS,
  FETCH_ALL_DESIGNS,
  FETCH_ALL_PRIVATE_LESSONS,
  FETCH_AVATARS,
  FETCH_FILE,
  FETCH_FILES,
  FETCH_LESSON_CHAPTERS,
  FETCH_TRACKS,
  FETCH_USER_PROFILE,
  PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST,
  REHYDRATE_ERROR_OFFLINE_FILES,
  REHYDRATE_OFFLINE_FILES,
  REMOVE_OFFLINE_FILE_DEFINITLY,
  REMOVE_OFFLINE_FILES,
  SAVE_CHAPTERS,
  UPDATE_FILE_PRIORITY,
} from '#/store/ActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import { reject, resolve, type SuccessAction } from '#/store/requestActions';

/** Outlives a logout. Its records are kept in SQLite, and its queues are rebuilt from the other slices at each start. */
export type OfflineFilesState = FileCache;

type Action =
  // From the downloads and the evictions
  | SuccessAction<typeof FETCH_FILE, DownloadedFile>
  | SuccessAction<typeof FETCH_FILES, readonly DownloadedFile[] | undefined>
  | { type: `${typeof FETCH_FILE}_REJECTED`; payload: { url: string } }
  | { type: typeof REMOVE_OFFLINE_FILES; payload: readonly string[] }
  | { type: typeof PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST; payload: readonly string[] }
  | { type: typeof REMOVE_OFFLINE_FILE_DEFINITLY; payload: string }
  | { type: typeof UPDATE_FILE_PRIORITY; payload?: readonly string[]; newPriority: boolean }
  | { type: typeof CLEAN_ALL_OFFLINE_DATA }
  // Records that name media
  | SuccessAction<typeof FETCH_ALL_PRIVATE_LESSONS, { results?: readonly Lesson[] } | undefined>
  | SuccessAction<typeof FETCH_ALL_DESIGNS, { allConfigs?: readonly MemberConfig[] } | undefined>
  | SuccessAction<typeof FETCH_TRACKS, { results?: readonly Track[] } | undefined>
  | SuccessAction<typeof FETCH_USER_PROFILE, Partial<UserProfile>>
  | SuccessAction<typeof FETCH_AVATARS, { results: readonly ImageOwner[] } | readonly ImageOwner[]>
  | SuccessAction<typeof FETCH_LESSON_CHAPTERS, { _id: Id; chapters?: readonly Chapter[] }>
  | { type: typeof SAVE_CHAPTERS; chapters?: ById<Collection<Chapter>> }
  | { type: typeof DOWNLOAD_LESSON_MEDIAS; payload: Lesson }
  // Start-up
  | { type: typeof REHYDRATE_OFFLINE_FILES; payload: readonly RestoredFile[] }
  | { type: typeof REHYDRATE_ERROR_OFFLINE_FILES; payload: readonly { url: string }[] }
  | { type: typeof REHYDRATE; payload: RestoredSlices };

type RestoredSlices = {
  readonly userProfile?: Partial<UserProfile>;
  readonly memberDesign?: { readonly allDesigns?: Collection<MemberConfig> };
  readonly lessonsPrivate?: { readonly lessonsPrivate?: Collection<Lesson> };
  readonly tracks?: { readonly tracks?: Collection<Track> };
  readonly avatars?: { readonly avatars?: Collection<ImageOwner> };
};

const initialState: OfflineFilesState = {
  files: EMPTY_MAP,
  filesInError: EMPTY_MAP,
  filesToDownload: EMPTY_MAP,
  priorityFilesToDownload: EMPTY_MAP,
  cacheSizeUsed: 0,
};

export function offlineFilesReducer(state = initialState, action: Action): OfflineFilesState {
  // A browser downloads nothing, and need not search every lesson for its media.
  if (!fileSystem.isAvailable) return state;

  switch (action.type) {
    case resolve(FETCH_FILE):
      return storeFiles(state, [action.payload], Date.now());
    case resolve(FETCH_FILES):
      return storeFiles(state, action.payload ?? [], Date.now());
    case reject(FETCH_FILE):
      return markInError(state, [action.payload.url]);
    case REMOVE_OFFLINE_FILES:
      return removeRecords(state, action.payload);
    case PUT_OFFLINE_FILE_TO_DOWNLOAD_LIST:
      return requeue(state, action.payload);
    case REMOVE_OFFLINE_FILE_DEFINITLY:
      return ban(state, [action.payload]);
    case UPDATE_FILE_PRIORITY:
      return setPriority(state, action.payload ?? [], action.newPriority);
    case CLEAN_ALL_OFFLINE_DATA:
      return initialState;

    case resolve(FETCH_ALL_PRIVATE_LESSONS):
      return enqueue(state, getFilesToDownloadInLessons(action.payload?.results));
    case resolve(FETCH_ALL_DESIGNS):
      return enqueue(state, getFilesToDownloadInConfigs(action.payload?.allConfigs));
    case resolve(FETCH_TRACKS):
      return enqueue(state, getFilesToDownloadInTracks(action.payload?.results));
    case resolve(FETCH_USER_PROFILE):
      return enqueue(state, getFilesToDownloadInUserProfile(action.payload));
    case resolve(FETCH_AVATARS): {
      const body = action.payload;
      return enqueue(state, getFilesToDownloadInAvatars('results' in body ? body.results : body));
    }
    case resolve(FETCH_LESSON_CHAPTERS):
      return enqueue(state, findInChapters({ [action.payload._id]: action.payload.chapters }));
    case SAVE_CHAPTERS:
      return enqueue(state, findInChapters(action.chapters));
    case DOWNLOAD_LESSON_MEDIAS:
      return enqueue(state, getFilesToDownloadInSingleLesson(action.payload, { priority: true }));

    case REHYDRATE_OFFLINE_FILES:
      return restoreRecords(state, action.payload);
    case REHYDRATE_ERROR_OFFLINE_FILES:
      return ban({ ...state, filesInError: EMPTY_MAP }, compact(action.payload.map(({ url }) => url)));
    case REHYDRATE:
      return enqueue(state, findInRestoredSlices(action.payload));

    default:
      return state;
  }
}

const ban = (state: OfflineFilesState, urls: readonly string[]) => markInError(removeRecords(state, urls), urls);

const findInChapters = (chaptersByLesson: ById<Collection<Chapter>> = {}) =>
  Object.entries(chaptersByLesson).flatMap(([lessonId, chapters]) =>
    getFilesToDownloadInLessonChapters({ lessonId, chapters }),
  );

const findInRestoredSlices = ({ userProfile, memberDesign, lessonsPrivate, tracks, avatars }: RestoredSlices) => [
  ...getFilesToDownloadInUserProfile(userProfile),
  ...getFilesToDownloadInConfigs(memberDesign?.allDesigns),
  ...getFilesToDownloadInLessons(lessonsPrivate?.lessonsPrivate),
  ...getFilesToDownloadInTracks(tracks?.tracks),
  ...getFilesToDownloadInAvatars(avatars?.avatars),
];

import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { FavoriteChange, Track } from '#/models/tracks/track';
import type {
  ADD_LESSON_TO_PLAYLIST_TRACK,
  CHANGE_OWNER_MEMBER_ID,
  REMOVE_LESSON_FROM_PLAYLIST_TRACK,
  STORE_CONTENT,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import type { SuccessAction } from '#/store/requestActions';

/** Content that was found by its code. `subType` names the slice that takes it. */
export type StoreContentAction = { type: typeof STORE_CONTENT } & (
  | { subType: 'lessonPrivate' | 'lessonCatalog' | 'lessonExternal'; payload?: Lesson }
  | { subType: 'lessonSession'; payload?: LessonSession }
  | { subType: 'track'; payload?: Track }
);

export type PlaylistChangeAction =
  | SuccessAction<typeof ADD_LESSON_TO_PLAYLIST_TRACK, Lesson, FavoriteChange | undefined>
  | SuccessAction<typeof REMOVE_LESSON_FROM_PLAYLIST_TRACK, Lesson, FavoriteChange | undefined>;

/** What belongs to one organisation goes when the learner leaves it, either way. */
export type LeaveOrganisationAction = LogoutAction | { type: typeof CHANGE_OWNER_MEMBER_ID };

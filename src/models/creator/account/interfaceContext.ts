import type { Keyed } from '#/models/helpers/collections';
import type { Id } from '#/models/types';

/** What the back office remembers of its screens for one creator: filters, list views, pickers. */
export type InterfaceContext = Keyed<unknown>;

export const INTERFACE_CONTEXT_KEYS = {
  HOME: 'home',
  NOTION_EDITOR: 'notionEditor',
  USERS: 'users',
  USER_GROUPS: 'userGroups',
  USER_GROUPS_FILTERS: 'filtersUsersGroups',
  LESSON_EXTERNAL: 'lessonExternal',
  RECOMMENDED_TRACKS: 'recommendedTracks',
  CONTENT_RECOVERY: 'contentRecovery',
  MEDIA_LIST: 'mediaList',
  MEDIA_PICKER: 'mediaPicker',
  TIPS_LIST_SECTION: 'tips-list-section',
  LESSON_SESSIONS: 'lesson-sessions',
  CONFIGURATION: 'configuration',
  MULTI_EXPORT: 'multiExport',
  USER_LIST: 'userList',
} as const;

export const getGroupUserListKey = (groupId: Id) => `${INTERFACE_CONTEXT_KEYS.USER_LIST}-group-${groupId}`;

/** The keys that the server keeps. */
export const PERSISTENCE_WHITE_LIST_SET: ReadonlySet<string> = new Set([INTERFACE_CONTEXT_KEYS.MULTI_EXPORT]);

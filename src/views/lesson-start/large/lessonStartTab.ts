import type { ValueOf } from '#/models/types';

export const LessonStartTab = { RANKING: 'ranking', COMMENTS: 'comments', SESSIONS: 'sessions' } as const;
export type LessonStartTab = ValueOf<typeof LessonStartTab>;

/** Makes the handler of a link: it closes the open tab if there is one, and else opens its own. */
export type OnLinkPress = (tab?: LessonStartTab) => () => void;

/** A section shows so many rows, and links to its tab when there are more. */
export const ROWS_IN_SECTION = 3;

/** The names that a design's menu may list. */
export const MENU_ITEMS = {
  MAIN: 'main',
  FORUM: 'Forum',
  SETTINGS: 'Settings',
  SUGGEST_CONTENT: 'SuggestContent',
  RANKINGS: 'Rankings',
  TEAM: 'TeamManagement',
  PROGRESSION: 'Progression',
  BATTLE_LIST: 'BattleList',
  AUTHOR_LIST: 'AuthorList',
  TIPS: 'TipsEditList',
  LIVE: 'LiveSessionList',
  SCANNER: 'Scanner',
  LOGOUT: 'Logout',
  CUSTOM: 'custom',
} as const;

/**
 * Tips and live sessions come in between the team and the forum, each only when its flag is true.
 * Logout and custom entries are never among the defaults, and every entry starts out visible.
 */
export const buildDefaultMenuItems = (hasTips = false, hasLive = false) =>
  [
    MENU_ITEMS.MAIN,
    MENU_ITEMS.RANKINGS,
    MENU_ITEMS.PROGRESSION,
    MENU_ITEMS.TEAM,
    ...(hasTips ? [MENU_ITEMS.TIPS] : []),
    ...(hasLive ? [MENU_ITEMS.LIVE] : []),
    MENU_ITEMS.FORUM,
    MENU_ITEMS.BATTLE_LIST,
    MENU_ITEMS.AUTHOR_LIST,
    MENU_ITEMS.SUGGEST_CONTENT,
    MENU_ITEMS.SETTINGS,
    MENU_ITEMS.SCANNER,
  ].map((name) => ({ name, hidden: false }));

/**
 * Built once, when the module loads, with both flags off: ten entries.
 */
export const DEFAULT_MENU_ITEMS = buildDefaultMenuItems();

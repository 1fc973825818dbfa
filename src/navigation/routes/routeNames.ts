export const ROUTER_ID = { DRAWER: 'drawer', MAIN_STACK: 'main-stack', LESSON_STACK: 'lesson-stack' } as const;

/** The pages of the signed-in app. Each of them can be opened on top of any drawer entry. */
export const MAIN_STACK_ROUTES = {
  Home: 'Home',
  Settings: 'Settings',
  Rankings: 'Rankings',
  BattleList: 'BattleList',
  TeamManagement: 'TeamManagement',
  AuthorList: 'AuthorList',
  Scanner: 'Scanner',
  UserProfile: 'UserProfile',
  SuggestContent: 'SuggestContent',
  LiveList: 'LiveList',
  TipsEditList: 'TipsEditList',
  NotificationsList: 'NotificationsList',
  LessonSearch: 'LessonSearch',
  LessonList: 'LessonList',
  Lesson: 'Lesson',
  TrackRecommendedList: 'TrackRecommendedList',
  ViewTipPage: 'ViewTipPage',
  ViewTipsPage: 'ViewTipsPage',
  ViewTipsCategory: 'ViewTipsCategory',
  TrackPage: 'TrackPage',
  LessonStart: 'LessonStart',
  LiveSessionCreation: 'LiveSessionCreation',
  DiscussionCommentsList: 'DiscussionCommentsList',
  DiscussionList: 'DiscussionList',
  Memorize: 'Memorize',
  Challenge: 'Challenge',
  UserProfileLessons: 'UserProfileLessons',
  UserProfileBadges: 'UserProfileBadges',
  UserProfileCertificates: 'UserProfileCertificates',
  UserProfileTips: 'UserProfileTips',
  UserProfileCategoriesProgression: 'UserProfileCategoriesProgression',
  TipsEdit: 'TipsEdit',
} as const;

/** The drawer's entries, each under the name of the page at the bottom of its stack. */
export const DRAWER_ROUTES = {
  Home: 'DrawerHome',
  Settings: 'DrawerSettings',
  Rankings: 'DrawerRankings',
  BattleList: 'DrawerBattleList',
  TeamManagement: 'DrawerTeamManagement',
  AuthorList: 'DrawerAuthorList',
  Scanner: 'DrawerScanner',
  UserProfile: 'DrawerUserProfile',
  SuggestContent: 'DrawerSuggestContent',
  LiveList: 'DrawerLiveList',
  TipsEditList: 'DrawerTipsEditList',
  NotificationsList: 'DrawerNotificationsList',
} as const;

export type MainStackRoute = keyof typeof MAIN_STACK_ROUTES;
export type DrawerRootRoute = keyof typeof DRAWER_ROUTES;
export type DrawerRoute = (typeof DRAWER_ROUTES)[DrawerRootRoute];

export const DRAWER_ROUTES_VALUES: ReadonlySet<string> = new Set(Object.values(DRAWER_ROUTES));

export const getRootRouteOfEntry = (entry: DrawerRoute) => entry.slice('Drawer'.length) as DrawerRootRoute;

export const NOT_LOGGED_STACK_ROUTES = {
  Login: 'Login',
  Cgus: 'Cgus',
  RecoverIdentifier: 'RecoverIdentifier',
  LoginExternal: 'LoginExternal',
} as const;

export const MEMORIZE_STACK_ROUTES = {
  Start: 'MemorizeStart',
  Follow: 'MemorizeFollow',
  Finish: 'MemorizeFinish',
} as const;

export const LESSON_STACK_ROUTES = {
  Summary: 'LessonSummary',
  Chapter: 'LessonChapter',
  Finish: 'LessonFinish',
  DiagnosticSummary: 'LessonDiagnosticSummary',
} as const;

export const LESSON_CHAPTER_STACK_ROUTES = {
  EntryQuizz: 'LessonEntryQuizz',
  Content: 'LessonContent',
  EndQuizz: 'LessonEndQuizz',
} as const;

export const TEAM_MANAGEMENT_STACK_ROUTES = {
  Home: 'TeamManagementHome',
  UserStats: 'TeamManagementUserStats',
  Registrations: 'TeamManagementRegistrations',
} as const;

export const TIPS_EDITION_STACK_ROUTES = {
  EditTipsVideo: 'EditTipsVideo',
  EditTipsQuestion: 'EditTipsQuestion',
  EditTipsInformation: 'EditTipsInformation',
  EditVideoOverlay: 'EditVideoOverlay',
  EditVideoInsert: 'EditVideoInsert',
  EditVideoTimeline: 'EditVideoTimeline',
  AddVideoTimeline: 'AddVideoTimeline',
} as const;

export const HOME_TABS_ROUTES = { Content: 'Content', Flux: 'Flux', Explore: 'Explore' } as const;

export type HomeTab = keyof typeof HOME_TABS_ROUTES;

export const LIVE_LIST_TABS_ROUTES = {
  Ongoing: 'OngoingLiveSessions',
  Upcoming: 'UpcomingLiveSessions',
  Finished: 'FinishedLiveSession',
} as const;

export const BATTLE_LIST_TABS_ROUTES = {
  InProgress: 'BattleListInProgress',
  Achieved: 'BattleListAchieved',
  Waiting: 'BattleListWaiting',
} as const;

export const RANKINGS_TABS_ROUTES = { ByGroup: 'RankingByGroup', ByCapsule: 'RankingByCapsule' } as const;

export const TIPS_VIEW_TABS_ROUTES = { GroupByCategory: 'TipsGroupByCategory', AllTips: 'AllTips' } as const;

export const TIPS_EDIT_TABS_ROUTES = { Step1: 'step1', Step2: 'step2', Step3: 'step3' } as const;

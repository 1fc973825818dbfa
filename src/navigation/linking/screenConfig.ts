import type { LinkingOptions, ParamListBase } from '@react-navigation/native';
import { memoize } from '#/models/helpers/memo';
import { DRAWER_ROUTES, type DrawerRootRoute, type MainStackRoute } from '../routes/routeNames';

type PathNode = {
  path: string;
  initialRouteName?: string;
  parse?: Record<string, (value: string) => unknown>;
  screens?: Record<string, string | PathNode>;
};

const twoSteps = { step1: 'step-1', step2: 'step-2' };

const MAIN_STACK_PATHS: Record<MainStackRoute, PathNode> = {
  Settings: { path: 'Settings' },
  AuthorList: { path: 'authors' },
  Scanner: { path: 'scanner' },
  UserProfile: { path: 'profile' },
  SuggestContent: { path: 'suggest-content' },
  TipsEditList: { path: 'edit-tips' },
  NotificationsList: { path: 'notifications' },
  LessonSearch: { path: 'search' },
  LessonList: { path: 'lesson/list' },
  TrackPage: { path: 'tracks/:trackId' },
  LessonStart: { path: 'start' },
  ViewTipPage: { path: 'tips/:tipsCid' },
  ViewTipsCategory: { path: 'tips/category/:categoryId' },
  LiveSessionCreation: { path: 'create-live' },
  Challenge: { path: 'challenge' },
  TrackRecommendedList: { path: 'recommanded-tracks' },
  DiscussionCommentsList: { path: 'discussions/:type/discussion/:discussionId' },
  DiscussionList: { path: 'discussions/:type' },
  UserProfileLessons: { path: 'user-profile/:profileId/lessons' },
  UserProfileBadges: { path: 'user-profile/:profileId/badges' },
  UserProfileCertificates: { path: 'user-profile/:profileId/certificates' },
  UserProfileTips: { path: 'user-profile/:profileId/tips' },
  UserProfileCategoriesProgression: { path: 'user-profile/:profileId/categories-progression' },
  Memorize: {
    path: 'memorize',
    initialRouteName: 'MemorizeStart',
    screens: { MemorizeStart: 'start', MemorizeFollow: 'follow', MemorizeFinish: 'finish' },
  },
  Home: { path: 'home', screens: { Content: 'content', Flux: 'flux', Explore: 'explore' } },
  LiveList: {
    path: 'live-sessions',
    initialRouteName: 'OngoingLiveSessions',
    screens: { OngoingLiveSessions: 'ongoing', UpcomingLiveSessions: 'upcoming', FinishedLiveSession: 'finished' },
  },
  BattleList: {
    path: 'battle-list',
    initialRouteName: 'BattleListInProgress',
    screens: { BattleListInProgress: 'in-progress', BattleListAchieved: 'achieved', BattleListWaiting: 'waiting' },
  },
  Rankings: {
    path: 'rankings',
    initialRouteName: 'RankingByGroup',
    screens: { RankingByCapsule: 'capsule', RankingByGroup: 'group' },
  },
  ViewTipsPage: {
    path: 'tips/list',
    initialRouteName: 'TipsGroupByCategory',
    screens: { TipsGroupByCategory: 'by-category', AllTips: 'all' },
  },
  TeamManagement: {
    path: 'team-management',
    initialRouteName: 'TeamManagementHome',
    screens: {
      TeamManagementHome: '',
      TeamManagementUserStats: ':groupId/user/:userId',
      TeamManagementRegistrations: 'registrations',
    },
  },
  TipsEdit: {
    path: 'edit-tips/:tipsCid',
    screens: {
      EditTipsInformation: { path: 'information', initialRouteName: 'step1', screens: twoSteps },
      EditTipsQuestion: { path: 'question', initialRouteName: 'step1', screens: twoSteps },
      EditTipsVideo: { path: 'video', initialRouteName: 'step1', screens: { ...twoSteps, step3: 'step-3' } },
      EditVideoInsert: 'insert/:insertId?',
      EditVideoOverlay: 'overlay/:overlayId?',
      EditVideoTimeline: 'timeline/:timelinePartId',
      AddVideoTimeline: 'timeline/add',
    },
  },
  Lesson: {
    path: 'capsule/:lessonId',
    screens: {
      LessonSummary: 'summary',
      LessonFinish: 'finish',
      LessonDiagnosticSummary: 'diagnosticSummary',
      LessonChapter: {
        path: 'chapters/:chapterIndex',
        parse: { chapterIndex: Number },
        screens: {
          LessonEntryQuizz: { path: 'entry-quizz/questions/:questionIndex', parse: { questionIndex: Number } },
          LessonContent: { path: 'content/cards/:contentPageIndex', parse: { contentPageIndex: Number } },
          LessonEndQuizz: { path: 'end-quizz/questions/:questionIndex', parse: { questionIndex: Number } },
        },
      },
    },
  },
};

/** An entry's own page has the empty path, and lies below whatever other page a link opens in that entry. */
const drawerEntry = (root: DrawerRootRoute, path: string): Record<string, PathNode> => ({
  [DRAWER_ROUTES[root]]: {
    path,
    initialRouteName: root,
    screens: { ...MAIN_STACK_PATHS, [root]: { ...MAIN_STACK_PATHS[root], path: '' } },
  },
});

const LOGGED_OUT = {
  Login: 'login',
  LoginExternal: 'login-external',
  Cgus: 'cgus',
  RecoverIdentifier: 'recover-login',
};

const DRAWER = {
  ...drawerEntry('Home', 'logged/home'),
  ...drawerEntry('Settings', 'logged/settings'),
  ...drawerEntry('Rankings', 'logged/rankings'),
  ...drawerEntry('BattleList', 'logged/battle-list'),
  ...drawerEntry('TeamManagement', 'logged/team-management'),
  ...drawerEntry('AuthorList', 'logged/authors'),
  ...drawerEntry('Scanner', 'logged/scanner'),
  ...drawerEntry('UserProfile', 'logged/profile'),
  ...drawerEntry('SuggestContent', 'logged/suggest-content'),
  ...drawerEntry('LiveList', 'logged/live-sessions'),
  ...drawerEntry('TipsEditList', 'logged/edit-tips'),
  ...drawerEntry('NotificationsList', 'logged/notifications'),
};

type LinkConfig = NonNullable<LinkingOptions<ParamListBase>['config']>;

/** The paths of the app's links. People keep links, so these stay as they are, odd spellings included. */
export const screenConfig = { screens: { ...LOGGED_OUT, ...DRAWER } } as LinkConfig;

/**
 * What it takes to read one link. Every drawer entry has every page, and to prepare the patterns of them all would hold
 * up the start.
 */
export const getConfigOfLink = (path: string) =>
  configOfEntry(
    path
      .match(/[^/?#]+/g)
      ?.slice(0, 2)
      .join('/'),
  );

const configOfEntry = memoize((start: string | undefined) => {
  const entry = Object.entries(DRAWER).filter(([, { path }]) => path === start);
  return { screens: { ...LOGGED_OUT, ...Object.fromEntries(entry) } } as LinkConfig;
});

import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { IChallenge } from '#/models/challenge/challenge';
import type { DiscussionListType } from '#/models/discussions/listTypes';
import type { Id } from '#/models/types';
import type { DrawerRoute, HomeTab, MainStackRoute } from './routeNames';

/** Every route of the app, with the parameters that its screen reads. */
export type AppRoutes = NotLoggedStackParams &
  DrawerParams &
  MainStackParams &
  HomeTabsParams &
  LessonStackParams &
  ChapterStackParams &
  MemorizeStackParams &
  TeamManagementStackParams &
  TipsEditionStackParams;

export type MainScreenProps<Name extends MainStackRoute> = { readonly route: RouteProp<MainStackParams, Name> };

export type NotLoggedStackParams = WithoutParams<'Login' | 'Cgus' | 'RecoverIdentifier' | 'LoginExternal'>;

export type DrawerParams = Record<DrawerRoute, { screen: MainStackRoute; params?: object } | undefined>;

export type MainStackParams = {
  Home: Nested<HomeTabsParams> | undefined;
  Settings: undefined;
  Rankings: Nested<RankingsTabsParams> | undefined;
  BattleList: Nested<BattleListTabsParams> | undefined;
  TeamManagement: Nested<TeamManagementStackParams> | undefined;
  AuthorList: undefined;
  Scanner: undefined;
  UserProfile: UserProfileParams | undefined;
  SuggestContent: undefined;
  LiveList: Nested<LiveListTabsParams> | undefined;
  TipsEditList: undefined;
  NotificationsList: undefined;
  LessonSearch: { search?: string } | undefined;
  LessonList: undefined;
  Lesson: LessonNavigationParams & Nested<LessonStackParams>;
  TrackRecommendedList: undefined;
  ViewTipPage: { tipsCid?: string };
  ViewTipsPage: Nested<TipsViewTabsParams> | undefined;
  ViewTipsCategory: { categoryId: Id };
  TrackPage: { trackId: Id };
  LessonStart: { lessonId: Id };
  LiveSessionCreation: undefined;
  DiscussionCommentsList: DiscussionListParams & { discussionId: string };
  DiscussionList: DiscussionListParams;
  Memorize: Nested<MemorizeStackParams> | undefined;
  Challenge: undefined;
  UserProfileLessons: ProfileParams;
  UserProfileBadges: ProfileParams;
  UserProfileCertificates: ProfileParams;
  UserProfileTips: ProfileParams;
  UserProfileCategoriesProgression: ProfileParams;
  TipsEdit: TipsEditParams & Nested<TipsEditionStackParams>;
};

export type ProfileParams = { profileId: Id };

/** Without a `profileId`, the learner's own profile. */
export type UserProfileParams = { profileId?: Id; initialTab?: string };

export type DiscussionListParams = { type: DiscussionListType; contentId: string };

export type LessonNavigationParams = {
  lessonId: Id;
  liveSessionId?: Id;
  /** The client id of the battle that is being played. */
  selectedBattleId?: string;
  /** Set when the learner plays a battle lesson alone. */
  soloMode?: boolean | string;
  challenge?: IChallenge;
};

export type LessonStackParams = {
  LessonSummary: Partial<LessonNavigationParams> | undefined;
  LessonChapter: Partial<LessonNavigationParams> & { chapterIndex: number } & Nested<ChapterStackParams>;
  /**
   * `endedAttempt` is the key of an attempt that is to be finished although its chapters are not completed, and
   * `endedChallenge` the start of a challenge whose time is over.
   */
  LessonFinish: (Partial<LessonNavigationParams> & { endedAttempt?: string; endedChallenge?: number }) | undefined;
  LessonDiagnosticSummary: Partial<LessonNavigationParams> | undefined;
};

export type ChapterStackParams = {
  LessonEntryQuizz: { questionIndex: number };
  LessonContent: { contentPageIndex: number };
  LessonEndQuizz: { questionIndex: number };
};

export type MemorizeStackParams = WithoutParams<'MemorizeStart' | 'MemorizeFollow' | 'MemorizeFinish'>;

export type TeamManagementStackParams = {
  TeamManagementHome: { groupId?: Id } | undefined;
  TeamManagementUserStats: { groupId: Id; userId: Id };
  TeamManagementRegistrations: { groupId?: Id } | undefined;
};

export type TipsEditParams = { tipsCid: string; tipsType?: string; sourcePage?: string };

/** Where the video's playhead stands. */
export type MarkerParams = { markerPosition?: number };

type TipsEditorParams = Partial<TipsEditParams> & MarkerParams & Nested<TipsEditTabsParams>;

export type TipsEditionStackParams = {
  EditTipsVideo: TipsEditorParams;
  EditTipsQuestion: TipsEditorParams;
  EditTipsInformation: TipsEditorParams;
  /** Without an `overlayId`, for a new text. */
  EditVideoOverlay: TipsVideoEditorParams & { overlayId?: string };
  /** Without an `insertId`, for a new pause. */
  EditVideoInsert: TipsVideoEditorParams & { insertId?: string };
  EditVideoTimeline: TipsVideoEditorParams & { timelinePartId: string };
  AddVideoTimeline: TipsVideoEditorParams | undefined;
};

type TipsVideoEditorParams = Partial<TipsEditParams> & MarkerParams;

export type HomeTabsParams = WithoutParams<HomeTab>;
export type RankingsTabsParams = WithoutParams<'RankingByGroup' | 'RankingByCapsule'>;
export type BattleListTabsParams = WithoutParams<'BattleListInProgress' | 'BattleListAchieved' | 'BattleListWaiting'>;
export type LiveListTabsParams = WithoutParams<'OngoingLiveSessions' | 'UpcomingLiveSessions' | 'FinishedLiveSession'>;
export type TipsViewTabsParams = WithoutParams<'TipsGroupByCategory' | 'AllTips'>;
export type TipsEditTabsParams = Record<
  'step1' | 'step2' | 'step3',
  (Partial<TipsEditParams> & MarkerParams & { userId?: Id }) | undefined
>;

type WithoutParams<Name extends string> = Record<Name, undefined>;

/** `screen` and `params` address the navigator inside a route; without them it opens at its first screen. */
type Nested<Routes extends object> = NavigatorScreenParams<Routes> | { screen?: undefined; params?: undefined };

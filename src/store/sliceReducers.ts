/*
 * Gathers the reducers of the single slices, which live in folders by subject, into one flat
 * object from slice name to reducer. The folder does not show in the result: `appContext` and
 * `score` stand side by side, though one comes from `account` and the other from `progress`. The
 * object has no logic of its own. How a slice starts, what it takes from a restore and what it
 * keeps at a logout is up to its reducer; `appContextReducer`, for example, has its own initial
 * state and answers `REHYDRATE` and `LOGOUT` itself.
 */
import { appContextReducer } from './slices/account/appContext';
import { appContextNatifReducer } from './slices/account/appContextNatif';
import { avatarsReducer } from './slices/account/avatars';
import { managerReducer } from './slices/account/manager';
import { memberDesignReducer } from './slices/account/memberDesign';
import { profilesReducer } from './slices/account/profiles';
import { userGroupsReducer } from './slices/account/userGroups';
import { userNotificationsReducer } from './slices/account/userNotifications';
import { userProfileReducer } from './slices/account/userProfile';
import { widgetsReducer } from './slices/account/widgets';
import { authorsReducer } from './slices/catalogue/authors';
import { categoriesReducer } from './slices/catalogue/categories';
import { tracksReducer } from './slices/catalogue/tracks';
import { tracksPlaylistReducer } from './slices/catalogue/tracksPlaylist';
import { lessonRecommandationsReducer } from './slices/lessons/lessonRecommandations';
import { lessonSessionReducer } from './slices/lessons/lessonSession';
import { lessonsActivityReducer } from './slices/lessons/lessonsActivity';
import { lessonsCatalogReducer } from './slices/lessons/lessonsCatalog';
import { lessonsChaptersReducer } from './slices/lessons/lessonsChapters';
import { lessonsExternalReducer } from './slices/lessons/lessonsExternal';
import { lessonsPrivateReducer } from './slices/lessons/lessonsPrivate';
import { lessonsSuggestionReducer } from './slices/lessons/lessonsSuggestion';
import { badgeRulesReducer } from './slices/progress/badgeRules';
import { battlesReducer } from './slices/progress/battles';
import { lessonsActiveReducer } from './slices/progress/lessonsActive';
import { revisionReducer } from './slices/progress/revision';
import { revisionsReducer } from './slices/progress/revisions';
import { scoreReducer } from './slices/progress/score';
import { commentReducer } from './slices/social/comment';
import { shareReducer } from './slices/social/share';
import { timelineActionsReducer } from './slices/social/timelineActions';
import { timelineRulesReducer } from './slices/social/timelineRules';
import { appEventsReducer } from './slices/system/appEvents';
import { appParamsReducer } from './slices/system/appParams';
import { filesReducer } from './slices/system/files';
import { loadingStatusReducer } from './slices/system/loadingStatus';
import { notificationSystemReducer } from './slices/system/notificationSystem';
import { offlineFilesReducer } from './slices/system/offlineFiles';
import { portalSystemReducer } from './slices/system/portalSystem';
import { sessionReducer } from './slices/system/session';
import { userActivityReducer } from './slices/system/userActivity';
import { memberTipsReducer } from './slices/tips/memberTips';
import { tipsReducer } from './slices/tips/tips';
import { tipsActiveReducer } from './slices/tips/tipsActive';
import { tipsMetricsReducer } from './slices/tips/tipsMetrics';

/**
 * The keys are more than labels, because other modules look slices up by them. `withoutSecrets`
 * compares with 'userProfile' and 'appContextNatif', `OWN` in serverCopies.ts lists by key what
 * survives `DROP_SERVER_COPIES`, and the persister writes slices that are not large under their
 * keys. After a rename, text already on a device still has the old key, so a reducer that looks
 * under the new one finds nothing to restore. A slice without an entry in `OWN` goes back to its
 * initial value at `DROP_SERVER_COPIES`, apart from its outboxes. `unsentWork`, which serialise.ts
 * handles by name, has no reducer here.
 */
export const sliceReducers = {
  appEvents: appEventsReducer,
  appContextNatif: appContextNatifReducer,
  notificationSystem: notificationSystemReducer,
  portalSystem: portalSystemReducer,
  appParams: appParamsReducer,
  session: sessionReducer,
  files: filesReducer,
  offlineFiles: offlineFilesReducer,
  profiles: profilesReducer,
  appContext: appContextReducer,
  avatars: avatarsReducer,
  categories: categoriesReducer,
  lessonsActive: lessonsActiveReducer,
  lessonRecommandations: lessonRecommandationsReducer,
  share: shareReducer,
  widgets: widgetsReducer,
  userProfile: userProfileReducer,
  lessonSession: lessonSessionReducer,
  lessonsPrivate: lessonsPrivateReducer,
  lessonsCatalog: lessonsCatalogReducer,
  lessonsExternal: lessonsExternalReducer,
  lessonsActivity: lessonsActivityReducer,
  manager: managerReducer,
  userGroups: userGroupsReducer,
  memberTips: memberTipsReducer,
  tips: tipsReducer,
  tipsActive: tipsActiveReducer,
  tipsMetrics: tipsMetricsReducer,
  battles: battlesReducer,
  revision: revisionReducer,
  revisions: revisionsReducer,
  userNotifications: userNotificationsReducer,
  memberDesign: memberDesignReducer,
  badgeRules: badgeRulesReducer,
  userActivity: userActivityReducer,
  lessonsChapters: lessonsChaptersReducer,
  comment: commentReducer,
  score: scoreReducer,
  tracks: tracksReducer,
  tracksPlaylist: tracksPlaylistReducer,
  authors: authorsReducer,
  loadingStatus: loadingStatusReducer,
  lessonsSuggestion: lessonsSuggestionReducer,
  timelineActions: timelineActionsReducer,
  timelineRules: timelineRulesReducer,
};

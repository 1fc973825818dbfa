/*
 * Builds the thunks of a full load without dispatching them; that is left to the caller. The state
 * is read once, when the list is built: for the `since` marks of groups, categories and avatars,
 * for the ids of the enabled tracks, and for whether the catalogue is on. What the answers of this
 * load change therefore counts only when the list is next built.
 */
import type { Observable } from 'rxjs';
import { isCatalogModuleEnabled } from '#/models/app-context/memberOptions';
import { getEnabledTracks } from '#/models/tracks/selectors';
import type { RootState, Thunk } from '#/store/types';
import { fetchExternalTrackingUpdate, fetchLessonsActive, fetchSessionsLessonsActive } from '../active-lessons/actions';
import { fetchProAvatars } from '../avatars/actions';
import { fetchBadgesRules } from '../badges/actions';
import { fetchBattles } from '../battles/actions';
import { fetchUserCategories } from '../categories/actions';
import { fetchAllDesigns, fetchConfig } from '../config/actions';
import { fetchTimelineActionsGroupByFeeds, fetchTimelineRules } from '../feed/actions';
import { fetchManagedUserGroups, fetchUserGroups } from '../groups/actions';
import { fetchLessonsActivity } from '../lesson-activity/actions';
import { fetchLessonLiveSessions } from '../lesson-sessions/actions';
import {
  fetchAllPrivateLessonsSinceLastUpdate,
  fetchCatalogSinceLastUpdate,
  fetchExternalPrivateLessons,
} from '../lessons/listActions';
import { fetchUserNotifications } from '../notifications/actions';
import {
  fetchUserProfileBadges,
  fetchUserProfileCategoryProgression,
  fetchUserProfileLessonSessions,
} from '../profiles/actions';
import { fetchTips } from '../tips/actions';
import { fetchEditTips } from '../tips/editing/actions';
import { fetchUserTipsMetrics } from '../tips/moods/actions';
import { fetchActiveTips } from '../tips/viewings/actions';
import { fetchUserPlaylistTracksSinceLastTime, fetchUserTracks } from '../tracks/actions';
import { fetchUser } from '../user/actions';
import { fetchLessonsAccessAndHandleOffline } from './fetchLessonsAccessAndHandleOffline';

/**
 * With this word in place of an id, the profile fetches need no user from the state, and so don't
 * depend on `fetchUser`, which goes out in the same burst.
 */
const ME = { profileId: 'me' };

/** One fetch for each of the learner's resources, in the order in which they go out. */
export function listFetches(state: RootState): Thunk<Observable<unknown>>[] {
  // `fetchAll` merges these without waiting for one before starting the next, so no entry may rely
  // on the answer to an earlier one. For example, the external lessons are asked for the tracks
  // enabled now, not for those that `fetchUserTracks` is about to bring. The catalogue is spread
  // in from an array of one or none, so that the list never contains an empty place.
  return [
    fetchAllDesigns(),
    fetchUserGroups(state.userGroups.since),
    fetchUserCategories(state.categories.since),
    fetchExternalTrackingUpdate(),
    fetchLessonsActive(),
    fetchSessionsLessonsActive(),
    fetchLessonsActivity(),
    fetchProAvatars(state.avatars.since),
    fetchLessonsAccessAndHandleOffline(),
    fetchExternalPrivateLessons(getEnabledTracks(state).map(({ _id }) => _id)),
    fetchAllPrivateLessonsSinceLastUpdate(),
    fetchUserNotifications(),
    fetchUser(),
    fetchUserTracks(),
    fetchUserPlaylistTracksSinceLastTime(),
    fetchBattles(),
    fetchBadgesRules(),
    fetchUserProfileBadges(ME),
    fetchUserProfileCategoryProgression(ME),
    fetchUserProfileLessonSessions(ME),
    fetchLessonLiveSessions(),
    fetchConfig(),
    fetchTips(),
    fetchEditTips(),
    fetchUserTipsMetrics(),
    fetchActiveTips(),
    fetchTimelineRules(),
    fetchManagedUserGroups(),
    fetchTimelineActionsGroupByFeeds(),
    ...(isCatalogModuleEnabled(state) ? [fetchCatalogSinceLastUpdate()] : []),
  ];
}

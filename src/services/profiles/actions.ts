/*
 * Builds the actions that load the sections of a profile page, each in two forms. `fetcher` joins
 * a request description with an action type and sends on demand; `throttled` wraps such a fetch in
 * a gate that may hold it back. Both kinds take a `profileId`, and the throttled ones share their
 * requests and action types with the plain ones, so the store sees no difference.
 */
import type { Observable } from 'rxjs';
import { ProfilesActionTypes as Types } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { RefreshCreator } from '../request/throttles';
import type { ApiResponse, RequestSpec } from '../request/types';
import * as requests from './requests';

/**
 * `fetcher` and `throttled` are function declarations and therefore hoisted, which lets these
 * constants call them above their definitions. As `const` arrow functions they would throw while
 * the module loads.
 */
export const fetchUserProfileData = fetcher(requests.fetchProfileDataRequest, Types.FETCH_DATA);
export const fetchUserProfileBadges = fetcher(requests.fetchProfileBadgesRequest, Types.FETCH_BADGES);
export const fetchUserProfileCategoryProgression = fetcher(
  requests.fetchProfileCategoryProgressionRequest,
  Types.FETCH_CATEGORY_PROGRESSION,
);
export const fetchUserProfileLessons = fetcher(requests.fetchProfileLessonsRequest, Types.FETCH_LESSONS);
export const fetchUserProfileTips = fetcher(requests.fetchProfileTipsRequest, Types.FETCH_TIPS);
export const fetchUserProfileRanking = fetcher(requests.fetchProfileRankingRequest, Types.FETCH_RANKING);
export const fetchUserProfileContentStats = fetcher(
  requests.fetchProfileContentStatsRequest,
  Types.FETCH_CONTENT_STATS,
);
export const fetchUserProfileProgressStats = fetcher(
  requests.fetchProfileProgressStatsRequest,
  Types.FETCH_PROGRESS_STATS,
);
export const fetchUserProfileLessonSessions = fetcher(
  requests.fetchProfileLessonSessionsRequest,
  Types.FETCH_LESSON_SESSIONS,
);

/**
 * These must come after the fetches they wrap, because each constant is read as soon as the module
 * loads.
 */
export const refreshUserProfileData = throttled(fetchUserProfileData);
export const refreshUserProfileBadges = throttled(fetchUserProfileBadges);
export const refreshUserProfileCategoriesProgression = throttled(fetchUserProfileCategoryProgression);
export const refreshUserProfileLessons = throttled(fetchUserProfileLessons);
export const refreshUserProfileTips = throttled(fetchUserProfileTips);
export const refreshUserProfileRankings = throttled(fetchUserProfileRanking);
export const refreshUserProfileContentStats = throttled(fetchUserProfileContentStats);
export const refreshUserProfileProgressStats = throttled(fetchUserProfileProgressStats);
export const refreshUserProfileLessonSessions = throttled(fetchUserProfileLessonSessions);

/**
 * Only `profileId` is passed on, so further fields of the caller's argument reach neither the
 * request nor the data given to `fsaRequest`.
 */
function fetcher<Body>(describe: (key: requests.ProfileKey) => RequestSpec<Body>, type: string) {
  return ({ profileId }: requests.ProfileKey): RequestThunk<Body> =>
    (dispatch, getState) =>
      fsaRequest(dispatch, getState, describe({ profileId }), type, { profileId });
}

/** For five minutes after a success, the same section of the same profile is not fetched again. */
function throttled<Body>(fetch: (key: requests.ProfileKey) => RequestThunk<Body>) {
  // Made once per section when the module loads, not per call. A refresh of the badges therefore
  // does not hold back one of the lessons.
  const gate = RefreshCreator({ timeInSeconds: 300 });
  return (key: requests.ProfileKey): Thunk<Observable<ApiResponse<Body> | undefined>> =>
    (dispatch) =>
      gate({ func: () => dispatch(fetch(key)), cacheKey: key });
}

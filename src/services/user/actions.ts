import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import type { TimeSpentStats } from '#/models/user/timeSpent';
import type { NotificationsSettings, UserProfile } from '#/models/user/userProfile';
import { ensureProfileNotificationSettingsExist } from '#/models/user/userRules';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest, rawRequest } from '../request/fsaRequest';
import { createTurns } from '../request/inTurn';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

export const fetchUser = (): RequestThunk<UserProfile> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchUserUrl(), Types.FETCH_USER_PROFILE);

const gate = MaxRefresh(30);
export const refreshUser = (): RequestThunk<UserProfile> => (dispatch) => gate(() => dispatch(fetchUser()));

const inTurn = createTurns();

/**
 * Takes only the fields that change: the others may be newer on the server. They show at once, and are put back if the
 * request fails.
 */
export const updateUserProfile =
  (changes: Partial<UserProfile>): RequestThunk<UserProfile | undefined> =>
  (dispatch, getState) =>
    inTurn(fsaRequest(dispatch, getState, requests.updateUserProfileUrl(changes), Types.UPDATE_USER_PROFILE, changes));

export const toggleEmailNotif = (profile: Partial<UserProfile>) => toggleChannel(profile, 'emails');

export const toggleNativeNotif = (profile: Partial<UserProfile>) => toggleChannel(profile, 'notifications');

export const toggleHighContrastMode = (profile: Partial<UserProfile>) =>
  updateUserProfile({ highContrastMode: !profile.highContrastMode });

export const sendSecureAccountEmail = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.sendSecureAccountEmailUrl(), Types.FETCH_SEND_SECURE_ACCOUNT_EMAIL);

export const sendMergeAccountEmail = (): RequestThunk => (dispatch, getState) =>
  rawRequest(dispatch, getState, requests.sendMergeAccountEmailUrl());

export const initMergeProcess =
  (target: { mergeIntoUserId: Id }): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.initMergeProcessUrl(target), Types.INIT_MERGE_PROCESS);

/** `seen` is for this device only: the server is always told that the merge was seen. */
export const updateMergeAccountSeenData =
  (data: { seen: boolean; ownerMemberId: Id | undefined }): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.updateMergeAccountSeenDataUrl(),
      Types.UPDATE_MERGE_ACCOUNT_SEEN_DATA,
      data,
    );

/** Tells the server that the user has been congratulated on the level of these points. */
export const updateUserLastAvatar =
  (points: number): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getUpdateUserLastAvatarUrl(points), Types.UPDATE_USER_LAST_AVATAR);

export const fetchProfileUserTimeSpentStats =
  (query: requests.TimeSpentQuery): RequestThunk<TimeSpentStats> =>
  (dispatch, getState) => {
    const request = requests.fetchUserTimeSpentStatsUrl({ ...query, userId: getUserId(getState()) ?? '' });
    const period = requests.toIsoPeriod(query);
    return fsaRequest(dispatch, getState, request, Types.FETCH_PROFILE_USER_TIME_SPENT_STATS, period);
  };

export const changeProfileUserStatsFilters = (period: Omit<requests.TimeSpentQuery, 'groupBy'>) =>
  ({ type: Types.CHANGE_PROFILE_USER_STATS_FILTERS, filters: requests.toIsoPeriod(period) }) as const;

/** The users who may be mentioned in the discussion of a feed item. */
export const searchUsersWithTimelineActionCommonId =
  (commonId: string, searchText: string): RequestThunk<requests.FoundUsers> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, requests.searchUsersWithTimelineActionCommonId(searchText, commonId));

function toggleChannel(profile: Partial<UserProfile>, channel: keyof NotificationsSettings) {
  const { notificationsSettings: settings } = ensureProfileNotificationSettingsExist(profile);
  const toggled = { ...settings[channel], disabled: !settings[channel].disabled };
  return updateUserProfile({ notificationsSettings: { ...settings, [channel]: toggled } });
}

/*
 * Describes the requests about users: the own profile, the picture's signed address, account
 * merging, time spent and search. The functions send nothing themselves: thunks pass the result of
 * `apiRequest` on to `fsaRequest` or `rawRequest`. Where the answer is used, `accepts` states the
 * shape that its body must have, and the type argument has to be kept in step with it by hand.
 */
import dayjs from 'dayjs';
import type { DateValue } from '#/models/helpers/dates';
import { isNumber, isText, listOf, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { getGroupByQueryParams, type TimeSpentGrouping, type TimeSpentStats } from '#/models/user/timeSpent';
import type { UserProfile } from '#/models/user/userProfile';
import { isUserProfile, PROFILE_FIELDS } from '#/models/user/userShapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export const fetchUserUrl = () =>
  apiRequest<UserProfile>({ scope: 'member', path: path`/users/me`, accepts: isUserProfile });

/**
 * Takes part of a profile, so a caller can send a single field, as `saveProfilePicture` does. An
 * answer without a body is accepted too, hence `optional` here and `undefined` in the type.
 */
export const updateUserProfileUrl = (body: Partial<UserProfile>) =>
  apiRequest<UserProfile | undefined>({
    method: 'PUT',
    path: path`/user/profile`,
    body,
    accepts: optional(recordWith(PROFILE_FIELDS)),
  });

/** Where to put a file, and the address under which it can be read afterwards. */
export type SignedUpload = { readonly signedRequest: string; readonly url: string };

/**
 * Both texts are required in the answer: `changeProfilePicture` puts the file at `signedRequest`
 * and then saves `url`. It gives no `mimeType`, which leaves that part of the query undefined.
 */
export const getUploadPicSignedUrl = (mimeType?: string) =>
  apiRequest<SignedUpload>({
    path: path`/user/profile/picture/signed-upload-url`,
    query: { mimeType },
    accepts: recordWith({ signedRequest: isText, url: isText }),
  });

/**
 * The two acting ids are handed in by whoever resolves this function, so `deactivateAccount` can
 * build the request without knowing them.
 */
export const disableUser = () =>
  apiRequest(({ actingUserId, actingAuthorisationId }) => ({
    method: 'PUT',
    scope: 'users',
    path: path`/me/disable`,
    query: { actingUserId, actingAuthorisationId },
  }));

export const sendSecureAccountEmailUrl = () =>
  apiRequest({ method: 'POST', path: path`/user/profile/secureAccountMail`, body: {} });

export const sendMergeAccountEmailUrl = () =>
  apiRequest({ method: 'POST', path: path`/user/profile/send-merge-account-email`, body: {} });

export const initMergeProcessUrl = ({ mergeIntoUserId }: { mergeIntoUserId: Id }) =>
  apiRequest({ method: 'POST', path: path`/user/profile/init-merge-account`, body: { mergeIntoUserId } });

export const updateMergeAccountSeenDataUrl = () =>
  apiRequest({ method: 'PUT', path: path`/user/profile/merge-account-seen`, body: { seen: true } });

export const getUpdateUserLastAvatarUrl = (points: number) =>
  apiRequest({ method: 'POST', path: path`/users/last-avatar`, body: { points } });

export type TimeSpentQuery = { startDate?: DateValue; endDate?: DateValue; groupBy?: TimeSpentGrouping };

/**
 * A given `groupBy` wins; otherwise the grouping follows from the dates as they came in, before
 * they become ISO texts. Taking `userId` and `groupBy` out first leaves only the dates in
 * `period`. The answer may lack any of its top fields, but an item must have both its date and its
 * duration.
 */
export const fetchUserTimeSpentStatsUrl = ({ userId, groupBy, ...period }: TimeSpentQuery & { userId: Id }) =>
  apiRequest<TimeSpentStats>({
    scope: 'user',
    path: path`/user-stats/time-spent/${userId}`,
    query: { groupBy: groupBy ?? getGroupByQueryParams(period.startDate, period.endDate), ...toIsoPeriod(period) },
    accepts: recordWith({
      averageDuration: orLeftOut(isNumber),
      totalDuration: orLeftOut(isNumber),
      groupBy: orLeftOut((value) => value === 'days' || value === 'weeks' || value === 'months'),
      dateFormat: orLeftOut(isText),
      items: orLeftOut(listOf(recordWith({ date: isText, duration: isNumber }))),
    }),
  });

/**
 * A missing date has to stay undefined, because `dayjs(undefined)` means now and would silently
 * set a limit. The result is in UTC: midnight of 1 March in a zone one hour ahead becomes 23:00 on
 * 28 February. A date that cannot be read makes `toISOString` throw.
 */
export const toIsoPeriod = ({ startDate, endDate }: TimeSpentQuery) => ({
  startDate: startDate ? dayjs(startDate).toISOString() : undefined,
  endDate: endDate ? dayjs(endDate).toISOString() : undefined,
});

export type FoundUsers = { readonly results: readonly UserProfile[] };

export const searchUsersWithTimelineActionCommonId = (searchText: string, commonId: string) =>
  apiRequest<FoundUsers>({
    scope: 'users',
    path: path`/user-search/${commonId}`,
    query: { searchText },
    accepts: recordWith({ results: listOf(isUserProfile) }),
  });

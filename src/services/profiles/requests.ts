/*
 * Describes the GET requests behind a profile page, without sending them. Each function builds a
 * path from the `profileId` and names the shape that the answer must have; `get` adds what they
 * have in common. The descriptions are sent elsewhere, by way of `fsaRequest`.
 */
import type { WonBadge } from '#/models/badges/badgeRule';
import { dispensable } from '#/models/helpers/fieldShapes';
import { either, isNumber, isText, listOf, orLeftOut, recordWith, type Shape } from '#/models/helpers/shapes';
import type { Lesson } from '#/models/lessons/lesson';
import { isLesson } from '#/models/lessons/lessonShapes';
import {
  type CategoryProgression,
  type ProfileRanking,
  type ProfileStats,
  USER_PROFILE_STATS_KEY,
} from '#/models/profile/profilePage';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { isUserProfile } from '#/models/user/userShapes';
import { isBadge } from '../badges/requests';
import { isSession } from '../lesson-sessions/requests';
import { apiRequest } from '../request/apiRequest';
import { type ApiPath, path } from '../request/path';
import { isTip } from '../tips/requests';

/** A user's id, or "me". */
export type ProfileKey = { readonly profileId: Id };

/**
 * The count of badges may be absent, but an entry without a text as its category id does not fit.
 */
const isCategoryProgression = recordWith({ _categoryId: isText, nbrOfBadges: orLeftOut(isNumber) });

/**
 * The accepted keys come from the constant itself, so a key added there is checked here too. A
 * value may be a number or a text.
 */
const isStats = recordWith(dispensable(either(isNumber, isText), Object.values(USER_PROFILE_STATS_KEY)));

/**
 * The `path` tag escapes the id, so a slash in it cannot lead to another address. The answer is a
 * single record, so a misfit fails the whole request.
 */
export const fetchProfileDataRequest = ({ profileId }: ProfileKey) =>
  get<UserProfile>(path`/profile/${profileId}`, isUserProfile);

/**
 * With a list, only the entries that do not fit are dropped, and the rest of the section still
 * arrives.
 */
export const fetchProfileBadgesRequest = ({ profileId }: ProfileKey) =>
  get<readonly WonBadge[]>(path`/profile/${profileId}/badges`, listOf(isBadge));

export const fetchProfileCategoryProgressionRequest = ({ profileId }: ProfileKey) =>
  get<readonly CategoryProgression[]>(path`/profile/${profileId}/category-progression`, listOf(isCategoryProgression));

export const fetchProfileLessonsRequest = ({ profileId }: ProfileKey) =>
  get<readonly Lesson[]>(path`/profile/${profileId}/lessons`, listOf(isLesson));

export const fetchProfileTipsRequest = ({ profileId }: ProfileKey) =>
  get<readonly Tip[]>(path`/profile/${profileId}/tips`, listOf(isTip));

export const fetchProfileRankingRequest = ({ profileId }: ProfileKey) =>
  get<ProfileRanking>(path`/profile/${profileId}/ranking`, recordWith(dispensable(isNumber, ['rank', 'nbrOfUsers'])));

/**
 * Content and progress statistics differ in their address only and share one shape.
 */
export const fetchProfileContentStatsRequest = ({ profileId }: ProfileKey) =>
  get<ProfileStats>(path`/profile/${profileId}/stats/content`, isStats);

export const fetchProfileProgressStatsRequest = ({ profileId }: ProfileKey) =>
  get<ProfileStats>(path`/profile/${profileId}/stats/progress`, isStats);

export const fetchProfileLessonSessionsRequest = ({ profileId }: ProfileKey) =>
  get<readonly LessonSession[]>(path`/profile/${profileId}/lesson-sessions`, listOf(isSession));

/**
 * The type `Body` and the shape `accepts` are not tied to each other by the compiler, so change
 * them together. With the scope "user", the badges of "me" are at `/user/profile/me/badges` after
 * the version, and at `/preview/profile/me/badges` in a preview.
 */
const get = <Body>(path: ApiPath, accepts: Shape) => apiRequest<Body>({ scope: 'user', path, accepts });

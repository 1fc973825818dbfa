import type { WonBadge } from '#/models/badges/badgeRule';
import { hasId, isRecord, listOf, type Shape } from '#/models/helpers/shapes';
import type { Lesson } from '#/models/lessons/lesson';
import type { CategoryProgression, ProfileRanking, ProfileStats } from '#/models/profile/profilePage';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { apiRequest } from '../request/apiRequest';
import { type ApiPath, path } from '../request/path';

/** A user's id, or "me". */
export type ProfileKey = { readonly profileId: Id };

export const fetchProfileDataRequest = ({ profileId }: ProfileKey) =>
  get<UserProfile>(path`/profile/${profileId}`, hasId);

export const fetchProfileBadgesRequest = ({ profileId }: ProfileKey) =>
  get<readonly WonBadge[]>(path`/profile/${profileId}/badges`, listOf(hasId));

export const fetchProfileCategoryProgressionRequest = ({ profileId }: ProfileKey) =>
  get<readonly CategoryProgression[]>(path`/profile/${profileId}/category-progression`, listOf(isRecord));

export const fetchProfileLessonsRequest = ({ profileId }: ProfileKey) =>
  get<readonly Lesson[]>(path`/profile/${profileId}/lessons`, listOf(hasId));

export const fetchProfileTipsRequest = ({ profileId }: ProfileKey) =>
  get<readonly Tip[]>(path`/profile/${profileId}/tips`, listOf(isRecord));

export const fetchProfileRankingRequest = ({ profileId }: ProfileKey) =>
  get<ProfileRanking>(path`/profile/${profileId}/ranking`, isRecord);

export const fetchProfileContentStatsRequest = ({ profileId }: ProfileKey) =>
  get<ProfileStats>(path`/profile/${profileId}/stats/content`, isRecord);

export const fetchProfileProgressStatsRequest = ({ profileId }: ProfileKey) =>
  get<ProfileStats>(path`/profile/${profileId}/stats/progress`, isRecord);

export const fetchProfileLessonSessionsRequest = ({ profileId }: ProfileKey) =>
  get<readonly LessonSession[]>(path`/profile/${profileId}/lesson-sessions`, listOf(hasId));

const get = <Body>(path: ApiPath, accepts: Shape) => apiRequest<Body>({ scope: 'user', path, accepts });

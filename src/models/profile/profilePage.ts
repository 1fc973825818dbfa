import type { WonBadge } from '#/models/badges/badgeRule';
import type { Category } from '#/models/categories/category';
import type { Lesson } from '#/models/lessons/lesson';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';

/** The key under which the signed-in user's own page is fetched and stored. Any other page is under its user's id. */
export const OWN_PROFILE_ID = 'me';

/** Each section is there once it has been fetched. */
export type ProfilePage = {
  readonly data?: Partial<UserProfile>;
  readonly ranking?: ProfileRanking;
  readonly badges?: readonly WonBadge[];
  readonly categoryProgression?: readonly CategoryProgression[];
  readonly progressStats?: ProfileStats;
  /** The lessons and the tips that the user has made. */
  readonly lessons?: readonly Lesson[];
  readonly tips?: readonly Tip[];
  readonly contentStats?: ProfileStats;
};

export type ProfileSection = keyof ProfilePage;

export type ProfileRanking = { readonly rank?: number; readonly nbrOfUsers?: number };

export type CategoryProgression = { readonly _categoryId: Id; readonly nbrOfBadges?: number };

export type JoinedCategoryProgression = CategoryProgression & { readonly category: Category };

export const USER_PROFILE_TABS = { PROGRESS: 'progress', CONTENT: 'content' } as const;

export const USER_PROFILE_STATS_KEY = {
  NBR_OF_INTERACTIONS: 'nbrOfInteractions',
  NBR_OF_CAPSULE_DONE: 'nbrOfCapsuleDone',
  NBR_OF_ACTIVE_DAYS: 'nbrOfActiveDays',
  NBR_OF_POINTS: 'nbrOfPoints',
  NBR_OF_CREATED_TIPS: 'nbrOfCreatedTips',
  NBR_OF_CREATED_LESSONS: 'nbrOfCreatedLessons',
  NBR_OF_VIEWS: 'nbrOfViews',
  NBR_OF_CONTENT_INTERACTIONS: 'nbrOfContentInteractions',
} as const;

export type ProfileStatKey = (typeof USER_PROFILE_STATS_KEY)[keyof typeof USER_PROFILE_STATS_KEY];

export type ProfileStats = Readonly<Partial<Record<ProfileStatKey, number>>>;

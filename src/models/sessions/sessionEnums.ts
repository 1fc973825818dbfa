import type { ValueOf } from '#/models/types';

export const LessonSessionStatus = {
  DRAFT: 'draft',
  ONLINE: 'online',
  CANCELLED: 'cancelled',
  DELETED: 'deleted',
  FINISHED: 'finished',
} as const;
export type LessonSessionStatus = ValueOf<typeof LessonSessionStatus>;

/** Only `MAX` limits the number of participants. */
export const LessonSessionQuotaType = { NONE: 'none', MAX: 'max', MIN: 'min', MIN_MAX: 'min-max' } as const;
export type LessonSessionQuotaType = ValueOf<typeof LessonSessionQuotaType>;

export const LessonSessionRegistrationGroupType = { UNLIMITED: 'unlimited', ONE_PER_LESSON: 'one-per-lesson' } as const;
export type LessonSessionRegistrationGroupType = ValueOf<typeof LessonSessionRegistrationGroupType>;

export const LessonRegistrationStatus = {
  CONFIRMED: 'confirmed',
  REQUEST: 'request',
  WAITING_LIST: 'waiting-list',
  REJECTED: 'rejected',
  WAITING_MANAGERS_VALIDATIONS: 'waiting-managers-validations',
} as const;
export type LessonRegistrationStatus = ValueOf<typeof LessonRegistrationStatus>;

export const LessonRegistrationConditionType = {
  HR_VALIDATION: 'hr-validation',
  MANAGER_VALIDATION: 'manager-validation',
} as const;
export type LessonRegistrationConditionType = ValueOf<typeof LessonRegistrationConditionType>;

export const SessionLiveVisibilityCondition = { ALWAYS_VISIBLE: 'alwaysVisible', CODE: 'code' } as const;
export type SessionLiveVisibilityCondition = ValueOf<typeof SessionLiveVisibilityCondition>;

export const AttendanceStatus = { ATTENDED: 'attended', ABSENT: 'absent', NONE: 'none' } as const;
export type AttendanceStatus = ValueOf<typeof AttendanceStatus>;

/** The tabs of the list of live sessions. */
export const SESSION_STATUSES = { UPCOMING: 'upcoming', ONGOING: 'ongoing', FINISHED: 'finished' } as const;

export const SessionsOptions = {
  LIVE: 'live',
  NO_LIVE: 'noLive',
  SIGNATURE: 'signature',
  NO_SIGNATURE: 'noSignature',
} as const;

export const SessionsLocation = { REMOTE: '##remote', ON_SITE: '##on_site' } as const;

export const SubscriptionOptions = {
  LIMITED: 'limited',
  UNLIMITED: 'unlimited',
  COMPLETE: 'complete',
  UNCOMPLETE: 'uncomplete',
} as const;

export const SESSION_FILTER_KEYS = {
  SESSION_TYPES: 'sessionTypes',
  STATUS: 'status',
  SITES: 'sites',
  PRESENTERS: 'presenters',
  USER_GROUPS: 'userGroups',
  SUBSCRIPTIONS: 'subscriptions',
  PARTICIPANTS: 'participants',
} as const;

/** Stands for every user group. */
export const ALL_GROUPS = '##all_groups';

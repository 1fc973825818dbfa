import dayjs from 'dayjs';
import { getIcon, getImageUrlWithType } from '#/models/design/images';
import { countDaysBetween } from '#/models/helpers/calendarDates';
import { dateComparator } from '#/models/helpers/comparators';
import type { RootState } from '#/store/types';
import { getTesterDomains } from './accountSettings';
import { forumName } from './displayNames';
import type { NotificationsSettings, UserProfile } from './userProfile';

type User = Partial<UserProfile> | null | undefined;

export const getUserProfilePicture = (user: User) =>
  getImageUrlWithType(user?.userImg, 'mobile') ?? getImageUrlWithType(user?.img, 'mobile');

export const getUserDisplayImage = (user: User, type = 'mobile') => getIcon(user?.img, type) ?? false;

export const getCurrentPoints = (user: User) => user?.points;

export const getForumName = (state: RootState) => forumName(state.userProfile);

export const getUserDeactivationDate = (user: User) => user?.dataForMember?.deactivationDate;

/** 0 for today, less for a day in the past. */
export function getDaysBeforeDeactivation(user: User, now = Date.now()) {
  const date = getUserDeactivationDate(user);
  return date ? countDaysBetween(now, date) : undefined;
}

export function getDeactivationWarningColor(user: User, now = Date.now()) {
  const days = getDaysBeforeDeactivation(user, now) ?? Number.POSITIVE_INFINITY;
  if (days <= 2) return '#e63d11';
  return days <= 7 ? '#f9ad31' : undefined;
}

const RECENT_ACCOUNT_SECONDS = 120;

export function hasRecentlyCreatedAccount(user: User, now = Date.now()) {
  if (!user?.date || user.state !== 'enable') return false;
  return dayjs(now).diff(user.date, 'second') <= RECENT_ACCOUNT_SECONDS;
}

/** Testers are shown diagnostics. */
export function isDebugUser(user: User) {
  const email = user?.email?.toLowerCase() ?? '';
  return getTesterDomains().some((domain) => email.endsWith(`@${domain}`));
}

export const ensureProfileNotificationSettingsExist = (
  profile: User,
): Partial<UserProfile> & { readonly notificationsSettings: Required<NotificationsSettings> } => ({
  ...profile,
  notificationsSettings: {
    ...profile?.notificationsSettings,
    emails: profile?.notificationsSettings?.emails ?? {},
    notifications: profile?.notificationsSettings?.notifications ?? {},
  },
});

/** Keeps the users whose e-mail address or login contains the filter's text. */
export const filterMatch = (filter?: { readonly email?: string }) => (user: User) => {
  const text = filter?.email;
  return !text || [user?.email, user?.login].some((field) => field?.includes(text));
};

/** Most recently connected first, those who never were last. */
export function sortUser(first: User, second: User) {
  const [date1, date2] = [first, second].map((user) => user?.lastConnexions?.[0]?.lastConnexionDate);
  return date1 || date2 ? dateComparator({ date1, date2 }) : 0;
}

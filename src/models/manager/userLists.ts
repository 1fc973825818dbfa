import dayjs from 'dayjs';
import { toList } from '#/models/helpers/collections';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { ById } from '#/models/types';
import { getUserName } from '#/models/user/displayNames';
import { getDaysBeforeDeactivation, getUserDeactivationDate } from '#/models/user/userRules';
import type { ManagedUser } from './managedUser';

type Users = ById<ManagedUser> | undefined;

/** An account that expires within so many days says so in the lists. */
const WARNING_DAYS = 7;
const INACTIVE_DAYS = 30;

const expiresSoon = (user: ManagedUser, now: number) =>
  (getDaysBeforeDeactivation(user, now) ?? Number.POSITIVE_INFINITY) <= WARNING_DAYS;

export const sortByUsername = memo((users: Users): readonly ManagedUser[] => {
  const { compare } = new Intl.Collator();
  return toList(users)
    .map((user) => ({ user, name: getUserName(user) ?? '' }))
    .sort((a, b) => compare(a.name, b.name))
    .map(({ user }) => user);
});

export const sortByNbCapsules = memo((users: Users): readonly ManagedUser[] =>
  [...toList(users)].sort((a, b) => (b.nbCompletedLessons ?? 0) - (a.nbCompletedLessons ?? 0)),
);

/** The accounts that expire soon, the most urgent first, then the others by name. `today` is the day's first moment. */
export const sortByDeactivation = memo((users: Users, today: number): readonly ManagedUser[] => {
  const expiring = toList(users)
    .filter((user) => expiresSoon(user, today))
    .sort((a, b) => toTime(getUserDeactivationDate(a)) - toTime(getUserDeactivationDate(b)));
  const first = new Set(expiring);
  return [...expiring, ...sortByUsername(users).filter((user) => !first.has(user))];
});

/** Those who have never signed in, then those who have been away for 30 days, the longest first. */
export const filterInactiveUsers = memo((users: Users, now: number): readonly ManagedUser[] => {
  const threshold = dayjs(now).subtract(INACTIVE_DAYS, 'day').valueOf();
  const away = toList(users)
    .map((user) => ({ user, lastSeen: toTime(user.lastConnexionDate) }))
    .filter(({ lastSeen }) => lastSeen <= threshold)
    .sort((a, b) => a.lastSeen - b.lastSeen);
  return [...toList(users).filter((user) => !user.lastConnexionDate), ...away.map(({ user }) => user)];
});

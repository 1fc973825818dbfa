import type { Id } from '#/models/types';
import { type Database, table } from '../kit/database';
import { daysAgo } from '../kit/time';
import { activities } from './activities';
import { SEEDED_USER_IDS, users } from './users';

type Stretch = { readonly startDate?: string; readonly duration?: number };

const HISTORY_DAYS = 200;

/** Every stretch of a user's learning: those from before the server started, and those that the app has sent. */
export const timeSpentBy = (db: Database, userId: Id): readonly Stretch[] => [
  ...(history(db).get(userId) ?? []),
  ...[...activities(db).values()].filter(({ _userId }) => _userId === userId),
];

/** A few minutes on most days, up to the day before each user's last visit. */
const history = table(
  (db) =>
    new Map(
      SEEDED_USER_IDS.map((userId, rank) => {
        const lastVisit = users(db).get(userId)?.lastConnexionDate ?? '';
        const stretches = Array.from({ length: HISTORY_DAYS }, (_, day) => {
          const minutes = ((day * 7 + rank * 5) % 11) + ((day * day + rank) % 5) - 2;
          return { startDate: daysAgo(day + 1), duration: minutes * 55_000 };
        });
        return [userId, stretches.filter(({ startDate, duration }) => duration > 0 && startDate < lastVisit)];
      }),
    ),
);

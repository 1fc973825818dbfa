/*
 * Holds users' activities by id; the table starts empty, with nothing seeded.
 */
import type { UserActivity } from '#/models/activities/userActivity';
import type { Id } from '#/models/types';
import { table } from '../kit/database';

export type StoredActivity = UserActivity & { readonly _id: Id; readonly _userId: Id };

export const activities = table(() => new Map<Id, StoredActivity>());

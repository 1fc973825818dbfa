import type { Category } from '#/models/categories/category';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { OWNER_MEMBER_ID } from './organisation';

/** The name, and the key of the parent. */
const TREE = {
  company: ['Life at Dornel'],
  customers: ['Customers'],
  listening: ['Listening and advice', 'customers'],
  complaints: ['Complaints', 'customers'],
  safety: ['Safety'],
  digitalSafety: ['Digital safety', 'safety'],
  workplaceSafety: ['On site', 'safety'],
} as const;

export type CategoryKey = keyof typeof TREE;

export const categoryIdOf = (key: CategoryKey) => seedId(`category:${key}`);

export const categories = table(() =>
  byId(
    (Object.keys(TREE) as CategoryKey[]).map((key): Category => {
      const [name, parent] = TREE[key];
      const _parentIds = parent ? [categoryIdOf(parent)] : [];
      return { _id: categoryIdOf(key), _ownerId: OWNER_MEMBER_ID, name, _parentIds, lastUpdate: daysAgo(90) };
    }),
  ),
);

/** Each with the time of its removal as `lastUpdate`. */
export const deletedCategories = table((): Category[] => []);

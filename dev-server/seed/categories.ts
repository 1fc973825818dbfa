/*
 * Seeds a two-level tree of categories from short keys. Ids derive from those keys, so other seeds
 * can refer to a category without reading the table.
 */
import type { Category } from '#/models/categories/category';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { OWNER_MEMBER_ID } from './organisation';
import { picture } from './pictures';

/** The name, and the key of the parent. */
const TREE = {
  company: ['Life at Dornel'],
  history: ['Who we are', 'company'],
  products: ['Our lamps', 'company'],
  customers: ['Customers'],
  listening: ['Listening and advice', 'customers'],
  complaints: ['Complaints', 'customers'],
  selling: ['Selling well', 'customers'],
  safety: ['Safety'],
  digitalSafety: ['Digital safety', 'safety'],
  workplaceSafety: ['On site', 'safety'],
} as const;

/**
 * Parents must be keys of the tree too, or the id lookup below does not compile.
 */
export type CategoryKey = keyof typeof TREE;

export const categoryIdOf = (key: CategoryKey) => seedId(`category:${key}`);

export const categories = table(() =>
  byId(
    (Object.keys(TREE) as CategoryKey[]).map((key): Category => {
      const [name, parent] = TREE[key];
      // Top categories have no second entry, so the parent is undefined and the list empty:
      // customers gets [], listening gets the id of customers.
      const _parentIds = parent ? [categoryIdOf(parent)] : [];
      return {
        _id: categoryIdOf(key),
        _ownerId: OWNER_MEMBER_ID,
        name,
        _parentIds,
        icons: picture(`categories/${key}`),
        lastUpdate: daysAgo(90),
      };
    }),
  ),
);

/** Each with the time of its removal as `lastUpdate`. */
export const deletedCategories = table((): Category[] => []);

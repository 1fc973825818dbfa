import { changedSince } from '../../kit/lists';
import type { Platform } from '../../kit/platform';
import { categories, deletedCategories } from '../../seed/categories';

export function mountCategories({ api, db }: Platform) {
  api.get('/v1/{scope}/categories', (call) => ({
    results: changedSince(categories(db).values(), call),
    deleted: changedSince(deletedCategories(db), call),
  }));
}

/*
 * Holds the categories by `_id` and folds each answer of the server into them instead of starting
 * afresh. An answer is merged with what is stored, the child links are made over the merged whole,
 * and the deleted categories are then taken out. `since` advances over results and deletions
 * alike, and a change of locale sets it back to null. A restored state goes through the same
 * linking before it is used.
 */
import type { Categories, Category } from '#/models/categories/category';
import { withChildLinks } from '#/models/categories/withChildLinks';
import { indexBy, omitKeys } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, IsoDate, LoadingStatus } from '#/models/types';
import { CHANGE_LOCALE, CHANGE_OWNER_MEMBER_ID, FETCH_CATEGORIES, LOGOUT, REMOVE_CATEGORY } from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import type { LeaveOrganisationAction } from '../lessons/sharedActions';
import { advanceSince } from '../records';

export type CategoriesState = {
  readonly categories: ById<Category>;
  readonly since: IsoDate | null;
  readonly status: LoadingStatus;
  readonly hasFetchCategories: boolean;
};

type Action =
  | RequestActions<typeof FETCH_CATEGORIES, { results: Categories; deleted?: Categories }>
  | { type: typeof REMOVE_CATEGORY; payload: Category }
  | { type: typeof CHANGE_LOCALE }
  | RehydrateAction<'categories', CategoriesState>
  | LeaveOrganisationAction;

const initialState: CategoriesState = { categories: {}, since: null, status: null, hasFetchCategories: false };

export function categoriesReducer(state = initialState, action: Action): CategoriesState {
  switch (action.type) {
    case FETCH_CATEGORIES:
      return { ...state, status: 'loading' };
    case resolve(FETCH_CATEGORIES): {
      const { results } = action.payload;
      const deleted = action.payload.deleted ?? [];
      // The links are made after the merge, so that they can join a category of this answer to one
      // that was stored earlier.
      const merged = withChildLinks(mergeDeep(state.categories, indexBy(results, '_id')));
      // Leaving out the deleted comes last, so an id that is in both `results` and `deleted` ends
      // up gone.
      return {
        categories: omitKeys(
          merged,
          deleted.map(({ _id }) => _id),
        ),
        since: advanceSince(state.since, [...results, ...deleted]),
        status: 'loading-success',
        hasFetchCategories: true,
      };
    }
    case reject(FETCH_CATEGORIES):
      // True after a failure too: the flag says that an attempt has ended, not that it brought
      // anything.
      return { ...state, status: 'loading-error', hasFetchCategories: true };
    case REMOVE_CATEGORY:
      return { ...state, categories: omitKeys(state.categories, [action.payload._id]) };
    case CHANGE_LOCALE:
      // The server translates the names, so all of them must be fetched again.
      return state.since ? { ...state, since: null } : state;
    case REHYDRATE: {
      const restored = action.payload.categories;
      if (!restored) return state;
      // `status` and `hasFetchCategories` are not taken from the saved state, so a load that was
      // cut short does not come back as running.
      return { ...initialState, categories: withChildLinks(restored.categories ?? {}), since: restored.since ?? null };
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

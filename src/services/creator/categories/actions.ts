/*
 * Ties the category requests to their action types. The refresh wraps the same fetch in
 * `throttled`, and `updateCategory` is built from both the update and the create operation, so
 * `createCategory` has to be defined before it.
 */
import * as Types from '#/store/ActionTypes';
import { operation, throttled, updateOrCreateOwned } from '../operations';
import * as requests from './requests';

export const fetchMemberCategories = operation(Types.FETCH_MEMBER_CATEGORIES, () =>
  requests.getMemberCategories(200, 1),
);
export const refreshMemberCategories = throttled(180, fetchMemberCategories);

export const createCategory = operation(Types.CREATE_MEMBER_CATEGORY, requests.createMemberCategory);
export const updateCategory = updateOrCreateOwned(
  operation(Types.UPDATE_MEMBER_CATEGORY, requests.updateMemberCategory),
  createCategory,
);
export const removeCategory = operation(Types.REMOVE_CATEGORY, requests.removeCategoryUrl, (category) => category);

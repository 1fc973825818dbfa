/*
 * Builds the calls that list, create, change and remove a member's categories. Changing and
 * removing take the `_id` from the category itself, so it must have one already, whereas creation
 * accepts an `Unsaved` category.
 */
import type { Category } from '#/models/categories/category';
import type { IsoDate } from '#/models/types';
import { path } from '#/services/request/path';
import { del, get, post, put } from '../memberRequests';
import type { Unsaved } from '../operations';

export const getMemberCategories = (pageSize: number, page: number, since?: IsoDate) =>
  get(path`/member/categories/${pageSize}/${page}`, { status: 'online', since });
export const createMemberCategory = (category: Unsaved<Category>) => post(path`/member/categories/`, category);
export const updateMemberCategory = (category: Category) => put(path`/member/categories/${category._id}`, category);
export const removeCategoryUrl = (category: Category) => del(path`/member/categories/${category._id}`);

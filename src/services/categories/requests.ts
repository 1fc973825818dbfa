/*
 * Describes the request for the user's categories and the shape that its answer must have. A
 * `since` date goes along as a query parameter.
 */
import type { Categories } from '#/models/categories/category';
import { isImages, translatedTexts } from '#/models/helpers/fieldShapes';
import { hasId, isText, listOf, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import type { IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type CategoriesPage = { readonly results: Categories; readonly deleted?: Categories };

/**
 * The translated name fields are spread in among the category's own keys, so they are checked at
 * the same level.
 */
const isCategory = recordWith({
  _id: isText,
  _parentIds: optional(Array.isArray),
  ...translatedTexts(['name']),
  icons: orLeftOut(isImages),
  svgIcon: orLeftOut(isText),
});

/**
 * Removed categories need no more than an id to pass, although the type gives them as whole
 * categories: read nothing else from `deleted`.
 */
export const userCategoriesUrl = (since?: IsoDate | null) =>
  apiRequest<CategoriesPage>({
    scope: 'user',
    path: path`/categories`,
    query: { since },
    accepts: recordWith({ results: listOf(isCategory), deleted: optional(listOf(hasId)) }),
  });

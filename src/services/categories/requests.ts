import type { Categories } from '#/models/categories/category';
import type { IsoDate } from '#/models/types';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { hasId, isText, listOf, optional, recordWith } from '../request/shapes';

export type CategoriesPage = { readonly results: Categories; readonly deleted?: Categories };

const isCategory = recordWith({ _id: isText, _parentIds: optional(Array.isArray) });

export const userCategoriesUrl = (since?: IsoDate | null) =>
  apiRequest<CategoriesPage>({
    scope: 'user',
    path: path`/categories`,
    query: { since },
    accepts: recordWith({ results: listOf(isCategory), deleted: optional(listOf(hasId)) }),
  });

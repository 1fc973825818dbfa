import type { Author } from '#/models/authors/author';
import { hasId, listOf, resultsWithIds } from '#/models/helpers/shapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

export type AuthorsPage = readonly Author[] | { readonly results: readonly Author[] };

export const authorsUrl = (pageSize: number, page: number) =>
  apiRequest<AuthorsPage>({
    scope: 'user',
    path: path`/authors/${pageSize}/${page}`,
    accepts: (body) => resultsWithIds(body) || listOf(hasId)(body),
  });

import type { Author } from '#/models/authors/author';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { hasId, listOf, resultsWithIds } from '../request/shapes';

export type AuthorsPage = readonly Author[] | { readonly results: readonly Author[] };

export const authorsUrl = (pageSize: number, page: number) =>
  apiRequest<AuthorsPage>({
    scope: 'user',
    path: path`/authors/${pageSize}/${page}`,
    accepts: (body) => resultsWithIds(body) || listOf(hasId)(body),
  });

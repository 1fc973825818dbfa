/*
 * Describes the request for one page of authors and the shape that its answer must have.
 */
import type { Author } from '#/models/authors/author';
import { dispensable } from '#/models/helpers/fieldShapes';
import { either, isNumber, isText, listOf, recordWith } from '#/models/helpers/shapes';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';

/**
 * The list may come bare or under `results`, so a reader has to handle both.
 */
export type AuthorsPage = readonly Author[] | { readonly results: readonly Author[] };

/**
 * The id is required. The counts and the score are dispensable, so an author can lack them.
 */
const isAuthor = recordWith({
  _id: isText,
  ...IDENTITY_FIELDS,
  ...dispensable(isNumber, ['nbLessons', 'nbTips', 'score', 'totalLessonsViews']),
});

export const authorsUrl = (pageSize: number, page: number) =>
  apiRequest<AuthorsPage>({
    scope: 'user',
    path: path`/authors/${pageSize}/${page}`,
    accepts: either(recordWith({ results: listOf(isAuthor) }), listOf(isAuthor)),
  });

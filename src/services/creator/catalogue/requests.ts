/*
 * Describes the requests for the member's online lessons, tracks and categories. Lessons and
 * categories carry page size and page number in the path, and all three accept an optional `since`
 * in the query.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { resultsWithIds } from '#/models/helpers/shapes';
import type { IsoDate } from '#/models/types';
import { actingRequest } from '#/services/request/actingRequest';
import { path } from '#/services/request/path';

/**
 * `next` is the number to pass as `page` for the following request; null or missing means that
 * this page is the last.
 */
export type LessonPage = { readonly results: readonly CreatorLesson[]; readonly next?: number | null };

export const getLessons = (pageSize: number, page: number, since?: IsoDate) =>
  actingRequest<LessonPage>({
    path: path`/member/lessons/${pageSize}/${page}`,
    query: { status: 'online', since },
    accepts: resultsWithIds,
  });

export const getMemberTracks = (since?: IsoDate) =>
  actingRequest({ version: 2, path: path`/member/owned-tracks`, query: { status: 'online', since } });

export const getMemberCategories = (pageSize: number, page: number, since?: IsoDate) =>
  actingRequest({ path: path`/member/categories/${pageSize}/${page}`, query: { status: 'online', since } });

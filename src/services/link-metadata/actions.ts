import { map, type Observable } from 'rxjs';
import { dispensable } from '#/models/helpers/fieldShapes';
import { isText, optional, recordWith } from '#/models/helpers/shapes';
import { FETCH_EXTRACTED_METADATA } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { apiRequest } from '../request/apiRequest';
import { fsaRequest } from '../request/fsaRequest';
import { path } from '../request/path';

export type LinkMetadata = Readonly<Partial<Record<'title' | 'description' | 'image' | 'url', string>>>;

export const fetchLinkMetadata =
  (link: string): Thunk<Observable<LinkMetadata>> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, fetchLinkMetaDataUrl(link), FETCH_EXTRACTED_METADATA).pipe(
      map(({ body }) => body ?? {}),
    );

const fetchLinkMetaDataUrl = (link: string) =>
  apiRequest<LinkMetadata | undefined>({
    path: path`/user/link-metadata`,
    query: { link },
    accepts: optional(recordWith(dispensable(isText, ['title', 'description', 'image', 'url']))),
  });

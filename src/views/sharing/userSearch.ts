import { filter, map, type Observable, retry } from 'rxjs';
import type { PublicUser } from '#/models/discussions/discussion';
import type { ApiResponse } from '#/services/request/types';

/** Emits at most once. Completing without a value means that nobody was found. */
export type FetchUserFunction = (text: string) => Observable<readonly PublicUser[]>;

export const MIN_SEARCH_LENGTH = 2;
const RETRY_DELAY_MS = 2000;

/** The users that a request finds. It is sent again until it gets through, or the caller stops listening. */
export const usersFoundBy = (request: Observable<ApiResponse<{ readonly results: readonly PublicUser[] }>>) =>
  request.pipe(
    retry({ delay: RETRY_DELAY_MS }),
    map(({ body }) => body.results),
    filter((users) => users.length > 0),
  );

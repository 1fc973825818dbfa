import { EMPTY, type Observable, tap } from 'rxjs';
import { isRecord } from '#/models/helpers/shapes';
import { isStandaloneLaunch } from '#/models/launch/selectors';
import { captureException } from '#/platform/reporting/crashReports';
import { reject, resolve } from '#/store/requestActions';
import type { AppDispatch, GetState, RootState } from '#/store/types';
import { requestAsObservable } from './pipeline';
import { DEFAULT_HANDLERS } from './responseHandlers';
import type { ApiResponse, RequestContext, RequestSpec } from './types';

/**
 * Dispatches the start action now, and returns a cold stream: each subscription sends the request and dispatches
 * its success or its failure. `data` travels in all three actions, so it must never hold a password.
 * After a logout or a change of organisation the stream completes without a value: completion is no sign of success.
 */
export function fsaRequest<Body>(
  dispatch: AppDispatch,
  getState: GetState,
  builder: RequestSpec<Body>,
  type: string,
  data?: unknown,
): Observable<ApiResponse<Body>> {
  if (isStandaloneLaunch(getState())) return EMPTY;

  const cid = (isRecord(data) && data.cid) || null;
  dispatch({ type, payload: data, cid, originalData: data });

  return rawRequest(dispatch, getState, builder).pipe(
    tap({
      next: ({ body }) => {
        try {
          dispatch({ type: resolve(type), payload: body, cid, originalData: data });
        } catch (error) {
          captureException(error);
        }
      },
      error: (error) => dispatch({ type: reject(type), payload: error, originalData: data }),
    }),
  );
}

/** The same request without its three actions. A standalone launch sends neither: it has no session to lose. */
export const rawRequest = <Body>(
  dispatch: AppDispatch,
  getState: GetState,
  builder: RequestSpec<Body>,
): Observable<ApiResponse<Body>> => (isStandaloneLaunch(getState()) ? EMPTY : pipeline(dispatch, getState, builder));

let pipeline = requestAsObservable(getDefaultApiUrl, getDefaultRequestContext, DEFAULT_HANDLERS);

export function initRequest(
  getApiUrl = getDefaultApiUrl,
  getContext = getDefaultRequestContext,
  handlers = DEFAULT_HANDLERS,
) {
  pipeline = requestAsObservable(getApiUrl, getContext, handlers);
}

/** The API's host, where a build defines it. */
declare const __API_URL__: string | undefined;

export function getDefaultApiUrl(version = 1) {
  const host = typeof __API_URL__ === 'string' ? __API_URL__ : 'localhost';
  const scheme = host.includes('localhost') ? 'http://' : 'https://';
  return `${host.startsWith('http') ? '' : scheme}${host}/api/v${version || 1}`;
}

export function getDefaultRequestContext({ userProfile, appContext, appContextNatif }: RootState): RequestContext {
  const { appName, appVersion } = appContext;
  return { accessToken: userProfile.token ?? null, locale: appContextNatif.locale, appName, appVersion };
}

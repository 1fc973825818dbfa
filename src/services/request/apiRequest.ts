import type { Shape } from '#/models/helpers/shapes';
import type { ApiPath } from './path';
import type { HttpMethod, Query, RequestContext, RequestSpec } from './types';

export type RequestDescription = {
  /** "GET" by default. */
  readonly method?: HttpMethod;
  /** 1 by default. */
  readonly version?: 1 | 2;
  /** The first segment, which a preview replaces by "preview". Without it, `path` is the whole path in any context. */
  readonly scope?: 'user' | 'users' | 'member';
  readonly path: ApiPath;
  readonly query?: Query;
  readonly body?: unknown;
  readonly form?: Query;
  readonly timeoutMs?: number;
  readonly headers?: Readonly<Record<string, string>>;
  /** Leaves the user's token out. */
  readonly isPublic?: boolean;
  readonly isBeacon?: boolean;
  /** The check at the door (see `shapes.ts`): a bad record of a list is dropped, any other misfit fails the request. */
  readonly accepts?: Shape;
};

/** Describes a request whose answer is a `Body`. Pass a function when the description depends on the context. */
export function apiRequest<Body = unknown>(
  describe: RequestDescription | ((context: RequestContext) => RequestDescription),
): RequestSpec<Body> {
  return (getApiUrl, context) => {
    const description = typeof describe === 'function' ? describe(context) : describe;
    const { method = 'GET', version, scope, path, headers, isPublic, ...rest } = description;
    const prefix = scope ? `/${context.previewContext ? 'preview' : scope}` : '';
    return {
      ...rest,
      method,
      url: path.encoded === undefined ? undefined : getApiUrl(version) + prefix + path.encoded,
      headers: {
        accept: 'application/json',
        ...(context.accessToken && !isPublic ? { authorization: bearer(context.accessToken) } : {}),
        ...headers,
      },
    };
  };
}

export const bearer = (token: string) => `Bearer ${token}`;

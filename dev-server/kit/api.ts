import type { Request, Router } from 'express';
import type { UserProfile } from '#/models/user/userProfile';
import type { Database } from './database';
import { HttpError } from './HttpError';
import { findUserByToken } from './tokens';

/**
 * Routes are written "/v1/user/tracks/:id", below "/api". A handler returns the body of its answer (nothing gives a
 * 204, and a function is handed the response to write it) or throws an `HttpError`. "{scope}" in a route stands for both "user" and "preview".
 */
export type Api = Routes<{ user: UserProfile; token: string }> & { readonly public: Routes<object> };

export type Call<Body> = {
  /** Holds every parameter that the route names. */
  readonly param: (name: string) => string;
  /** The key's first value. */
  readonly query: (name: string) => string | undefined;
  readonly queryList: (name: string) => string[];
  readonly header: (name: string) => string | undefined;
  readonly body: Body;
  /** The address under which the caller reached the server. */
  readonly origin: string;
};

type Routes<Caller> = Record<
  (typeof METHODS)[number],
  <Body = Record<string, unknown>>(route: string, handler: (call: Call<Body> & Caller) => unknown) => void
>;

const METHODS = ['get', 'head', 'post', 'put', 'patch', 'delete'] as const;

export function createApi(router: Router, db: Database): Api {
  const authenticate = (request: Request) => {
    const token = request.get('authorization')?.replace(/^Bearer /, '');
    const user = findUserByToken(db, token);
    if (!token || !user) throw new HttpError(401, { message: 'Unauthorized' });
    return { user, token };
  };
  return { ...createRoutes(router, authenticate), public: createRoutes(router, () => ({})) };
}

function createRoutes<Caller>(router: Router, identify: (request: Request) => Caller) {
  const register =
    (method: (typeof METHODS)[number]) =>
    <Body>(route: string, handler: (call: Call<Body> & Caller) => unknown) => {
      const paths = [...new Set(['user', 'preview'].map((scope) => route.replace('{scope}', scope)))];
      router[method](paths, async (request, response) => {
        const call = toCall<Body>(request);
        const body = await handler({ ...call, ...identify(request) });
        if (body === undefined) response.status(204).end();
        else if (typeof body === 'function') body(response);
        else response.type('json').send(withWholeMediaUrls(JSON.stringify(body), call.origin));
      });
    };
  return Object.fromEntries(METHODS.map((method) => [method, register(method)])) as Routes<Caller>;
}

/** The seed names its media by path, in fields and in Markdown. A device has no page to resolve a path against. */
const withWholeMediaUrls = (json: string, origin: string) =>
  json.replace(/(?<="|\]\()\/media\//g, () => `${JSON.stringify(origin).slice(1, -1)}/media/`);

function toCall<Body>(request: Request): Call<Body> {
  const origin = `${request.protocol}://${request.get('host')}`;
  const { searchParams } = new URL(request.originalUrl, origin);
  return {
    param: (name) => String(request.params[name]),
    query: (name) => searchParams.get(name) ?? undefined,
    queryList: (name) => searchParams.getAll(name),
    header: (name) => request.get(name),
    body: request.body ?? {},
    origin,
  };
}

import { setTimeout as sleep } from 'node:timers/promises';
import type { RequestHandler } from 'express';

type SeenRequest = {
  readonly method: string;
  /** Without the query, and for the API below "/api": "/v1/user/tracks", "/storage/5f…". */
  readonly path: string;
  readonly query: unknown;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly body: unknown;
};

export type Fault = {
  /** Holds the request back before anything else happens to it. */
  readonly delayMs?: number;
  /** Acts at once and holds the answer back, so that it is out of date when it arrives. */
  readonly answerDelayMs?: number;
  /** Answers this, without acting. */
  readonly status?: number;
  readonly body?: unknown;
  /** Cuts the connection before the server acts, or after it has. */
  readonly drop?: 'request' | 'answer';
};

/** What a test can ask of the server besides good answers. */
export type Trouble = {
  /** Every request to the API so far, and every upload to the storage. */
  readonly requests: readonly SeenRequest[];
  /** Applies to requests whose "METHOD /path" contains or matches `route`. Returns what ends it. */
  on(route: string | RegExp, fault: Fault & { readonly times?: number }): () => void;
  /** Decides for each request. Returns what ends it. */
  decide(rule: Rule): () => void;
  clear(): void;
};

type Rule = (request: SeenRequest) => Fault | undefined;

export function createTrouble(): { trouble: Trouble; middleware: RequestHandler } {
  const requests: SeenRequest[] = [];
  const rules = new Set<Rule>();

  const decide = (rule: Rule) => {
    rules.add(rule);
    return () => void rules.delete(rule);
  };

  const on: Trouble['on'] = (route, { times = Number.POSITIVE_INFINITY, ...fault }) =>
    decide(({ method, path }) => {
      const line = `${method} ${path}`;
      const matches = typeof route === 'string' ? line.includes(route) : route.test(line);
      return matches && times-- > 0 ? fault : undefined;
    });

  const middleware: RequestHandler = async (request, response, next) => {
    const { method, path, query, headers, body } = request;
    const seen = { method, path, query, headers, body };
    requests.push(seen);

    let fault: Fault | undefined;
    for (const rule of rules) fault ??= rule(seen);
    if (!fault) return next();

    if (fault.delayMs) await sleep(fault.delayMs, undefined, { ref: false });
    if (fault.drop === 'request') return void request.socket.destroy();
    if (fault.status) return void response.status(fault.status).json(fault.body ?? {});
    if (fault.drop === 'answer') {
      response.end = () => response.destroy();
    } else if (fault.answerDelayMs) {
      const end = response.end.bind(response);
      response.end = (...answer: unknown[]) => {
        sleep(fault.answerDelayMs, undefined, { ref: false }).then(() => Reflect.apply(end, response, answer));
        return response;
      };
    }
    next();
  };

  return { trouble: { requests, on, decide, clear: () => rules.clear() }, middleware };
}

import { admit, isRecord } from '#/models/helpers/shapes';
import { FETCH_AWAITS_BODY, readText } from '#/platform/browser/readText';
import { captureException } from '#/platform/reporting/crashReports';
import { hideTokens } from '#/platform/reporting/hideTokens';
import type { HttpRequest, Outcome, Query, RequestError } from './types';

/** A connection that has gone silent must not hold up what waits behind it for ever. */
const ANSWER_TIMEOUT_MS = 60_000;
const DOWNLOAD_TIMEOUT_MS = 10 * 60_000;
/** For what may be megabytes, where the wait for the answer includes its body. */
const WHOLE_ANSWER_TIMEOUT_MS = 3 * 60_000;

let isPageEnding = false;

/** Lets the requests that `start` sends outlive the page. */
export function sendWithPage(start: () => void) {
  isPageEnding = true;
  try {
    start();
  } finally {
    isPageEnding = false;
  }
}

/**
 * Browsers refuse requests that are to outlive their page as soon as all those under way hold more than this. A further
 * one is sent as any other, and may still be in time.
 */
const MAX_KEPT_ALIVE = 64 * 1024;
let keptAlive = 0;

/** Sends the request. It never throws, and always ends: a failure is one of its outcomes. */
export async function send<Body>(request: HttpRequest<Body>): Promise<Outcome<Body>> {
  if (request.url === undefined) return refused(404, undefined);

  const connection = new AbortController();
  // An aborted request does not always reject by itself, nor does the body of a broken one.
  const aborted = new Promise<never>((_resolve, reject) => connection.signal.addEventListener('abort', reject));
  let timeout = setTimeout(() => connection.abort(), getTimeout(request));
  let kept = 0;
  try {
    const init = toFetchOptions(request);
    const size = request.isBeacon || isPageEnding ? getSize(init.body) : Number.POSITIVE_INFINITY;
    const keepalive = keptAlive + size <= MAX_KEPT_ALIVE;
    if (keepalive) kept = size;
    keptAlive += kept;
    const options = { ...init, keepalive, signal: connection.signal };
    const answer = await Promise.race([fetch(request.url + toQueryString(request.query), options), aborted]);
    clearTimeout(timeout);
    timeout = setTimeout(() => connection.abort(), DOWNLOAD_TIMEOUT_MS);
    return toOutcome(request, answer, await Promise.race([readText(answer), aborted]));
  } catch {
    return failed({ message: 'The server did not answer' });
  } finally {
    clearTimeout(timeout);
    keptAlive -= kept;
  }
}

export const isRequestError = (error: unknown): error is RequestError =>
  isRecord(error) && error.isNetworkError === true;

/** What a deletion may be answered when it has been done before. */
export const isAlreadyGone = (error: unknown) =>
  isRequestError(error) && (error.response?.status === 404 || error.response?.status === 410);

/** What the learner may not see, or nobody can any more. */
export const isOutOfReach = (error: unknown) => isRequestError(error) && [403, 404, 410].includes(error.status ?? 0);

/** A failure that the next request would meet too: no answer, no valid token, a server that cannot work, new terms. */
export const wouldMeetAll = (error: unknown) =>
  isRequestError(error) && (BLOCKING_STATUSES.includes(error.status) || error.response?.body?.code === MUST_AGREE);

/** The server refuses everything until the learner has agreed to its terms of use. */
export const MUST_AGREE = 'MUST_AGREE_WITH_TERMS_OF_SERVICE';

const BLOCKING_STATUSES: readonly (number | undefined)[] = [undefined, 401, 429, 502, 503, 504];

const getTimeout = ({ method, timeoutMs }: HttpRequest) =>
  timeoutMs ?? (FETCH_AWAITS_BODY && method === 'GET' ? WHOLE_ANSWER_TIMEOUT_MS : ANSWER_TIMEOUT_MS);

function toOutcome<Body>(request: HttpRequest<Body>, { status, ok, headers }: Response, text: string): Outcome<Body> {
  const body = parseJson(text);
  // The sign-in page of a public Wi-Fi answers 200 to everything, and a proxy 404 while the server is being replaced.
  // Believing them would empty the outboxes.
  if (body === undefined && /^\s*</.test(text) && headers.get('content-type')?.includes('html')) {
    return failed({ status: ok ? undefined : status, message: 'A web page answered in the place of the server' });
  }
  if (!ok) return refused(status, body);
  const admitted = request.accepts ? admit(request.accepts, body) : { value: body, isWhole: true };
  const message = 'The answer does not have the expected shape';
  if (!admitted?.isWhole) captureException(new Error(hideTokens(`${message}: ${request.method} ${request.url}`)));
  return admitted ? { response: { status, body: admitted.value as Body } } : failed({ status, message });
}

const refused = (status: number, body: unknown) =>
  failed({ status, response: { status, body: isRecord(body) ? body : undefined }, message: `HTTP ${status}` });

const failed = (error: Omit<RequestError, 'isNetworkError'>) => ({
  error: { ...error, isNetworkError: true } as const,
});

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function toFetchOptions({ method, headers, body, form }: HttpRequest) {
  const options = { method, headers };
  if (form) {
    const formHeaders = { ...headers, 'content-type': 'application/x-www-form-urlencoded' };
    return { ...options, headers: formHeaders, body: toQueryString(form).slice(1) };
  }
  if (body === undefined || body instanceof FormData) return { ...options, body };
  return { ...options, headers: { ...headers, 'content-type': 'application/json' }, body: JSON.stringify(body) };
}

/** In bytes. Only the browser can tell how long a form with files is. */
const getSize = (body: FormData | string = '') =>
  typeof body === 'string' ? new Blob([body]).size : Number.POSITIVE_INFINITY;

function toQueryString(query: Query = {}) {
  const pairs = Object.entries(query).flatMap(([key, values]) =>
    [values].flat().flatMap((value) => (value === undefined || value === null ? [] : [[key, String(value)]])),
  );
  return pairs.length > 0 ? `?${new URLSearchParams(pairs)}` : '';
}

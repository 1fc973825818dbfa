/*
 * Tests the whole way of a request: its description, the sending, the actions dispatched around it
 * and the error that comes out. Most tests go through `pinging`, which sets the answer of a
 * `/ping` address and records the action types that `fsaRequest` dispatches. Where the development
 * server cannot give the answer needed, such as a page of HTML or a body that never ends, `fetch`
 * itself is replaced for one call.
 */
import { firstValueFrom, lastValueFrom, toArray } from 'rxjs';
import { resultsWithIds } from '#/models/helpers/shapes';
import { startUserActivity, suspendUserActivity } from '#/services/activities/actions';
import { getApiUrl } from '#/services/api';
import { syncTempData } from '#/services/sync/synchronisation';
import { CHANGE_OWNER_MEMBER_ID, LOGOUT } from '#/store/ActionTypes';
import type { AppDispatch } from '#/store/types';
import type { Fault } from '#dev-server/kit/trouble';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { crashReports } from '#test/platform/crashReporter';
import { signIn, startApp, startSignedInApp } from '#test/testApp';
import { apiRequest, type RequestDescription } from './apiRequest';
import { fsaRequest } from './fsaRequest';
import { path } from './path';
import { isAlreadyGone } from './send';

/**
 * Wraps a started app. `ping` describes a request without sending it, `types` collects the actions
 * and `requests` holds what the server received.
 */
function pinging(app: Awaited<ReturnType<typeof startApp>>, answer: Fault = { status: 200, body: { pong: true } }) {
  const types: string[] = [];
  // Only actions that pass through this wrapper are recorded. What a test dispatches on the store
  // directly, such as a logout or a sign-in, does not show up in `types`.
  const dispatch = ((action: { type: string }) => {
    types.push(action.type);
    return app.store.dispatch(action);
  }) as AppDispatch;
  app.server.trouble.on('/ping', answer);
  // The given description is spread last, so a test can replace even the scope and the path.
  const ping = (description: Partial<RequestDescription> = {}) =>
    fsaRequest(dispatch, app.store.getState, apiRequest({ scope: 'user', path: path`/ping`, ...description }), 'PING');
  return { ...app, types, ping, requests: app.server.trouble.requests };
}

it('starts once, and sends again on each subscription', async () => {
  const { requests, types, ping } = pinging(await startSignedInApp());

  const request = ping();
  // The start action is dispatched by the call itself, but nothing is sent before somebody
  // subscribes.
  expect(requests).toHaveLength(0);
  await firstValueFrom(request);

  expect((await lastValueFrom(request)).body).toEqual({ pong: true });
  // Two subscriptions give two successes but a single start.
  expect(types).toEqual(['PING', 'PING_RESOLVED', 'PING_RESOLVED']);
});

it('sends the standard headers, and a token only when there is one', async () => {
  const { store, server, requests, ping } = pinging(await startApp());
  // `since` is undefined and must not appear in the query, while the ampersand in `b&c` must not
  // split the value.
  await lastValueFrom(ping({ version: 2, query: { ids: ['a', 'b&c'], since: undefined } }));
  signIn(store, server);
  await lastValueFrom(ping());

  expect(requests[0]).toMatchObject({ path: '/v2/user/ping', query: { ids: ['a', 'b&c'] } });
  expect(requests[0]?.headers).not.toHaveProperty('authorization');
  expect(requests[1]?.headers).toMatchObject({
    authorization: `Bearer ${store.getState().userProfile.token}`,
    'x-kelvora-application': 'kelvora-training',
    'x-kelvora-application-version': '1.2.3',
    'x-kelvora-application-flavour': 'kelvora-tavrello',
    'x-kelvora-owner-member-id': OWNER_MEMBER_ID,
  });
  ping({ version: 2 });
  // Asking for version 2 in one request must not change the version that others get by default.
  expect(getApiUrl()).toBe(`${server.url}/api/v1`);
});

// Each row lists the actions expected between the start and the rejection. A 401 signs out after a
// GET but not after a POST, and an error code is stored before the logout.
it.each<[Fault, 'GET' | 'POST', string[]]>([
  [{ status: 401 }, 'GET', ['LOGOUT']],
  [{ status: 401 }, 'POST', []],
  [{ status: 401, body: { code: '00001' } }, 'GET', ['SET_ERROR_CODES_CONTAINER_CODE', 'LOGOUT']],
  [{ status: 403, body: { code: 'MUST_AGREE_WITH_TERMS_OF_SERVICE' } }, 'GET', ['MUST_AGREE_WITH_TOS']],
  [{ status: 404 }, 'GET', []],
  [{ status: 422 }, 'GET', ['NETWORK_ERROR']],
  [{ status: 503 }, 'GET', ['SERVICE_TEMPORAY_UNAVAILABLE', 'NETWORK_ERROR']],
  [{ drop: 'request' }, 'GET', ['NETWORK_ERROR']],
])('turns %j on a %s into %j', async (fault, method, expected) => {
  const { types, ping } = pinging(await startSignedInApp(), fault);

  const error = await lastValueFrom(ping({ method })).catch((failure) => failure);

  expect(types).toEqual(['PING', ...expected, 'PING_REJECTED']);
  // `isNetworkError` is true for any failed request here, even with a status. The dropped request
  // has none, so `undefined` is expected in that row.
  expect([error.status, error.isNetworkError]).toEqual([fault.status, true]);
  // An error may end up in a report, so its serialized form must hold neither the token nor the
  // address.
  expect(JSON.stringify(error)).not.toMatch(/Bearer|ping/);
});

it('does not sign out whoever has signed in since a refused token was sent', async () => {
  const { store, server, ping } = pinging(await startSignedInApp(), { status: 401 });
  // The request takes its token when it is made, but is sent only after the second sign-in, when
  // `lastValueFrom` subscribes.
  const withOldToken = ping();
  signIn(store, server);

  await expect(lastValueFrom(withOldToken)).rejects.toMatchObject({ status: 401 });
  // The 401 speaks of the former token, so the newer session has to survive it.
  expect(store.getState().userProfile.token).toBeDefined();
});

it.each<[string, Fault]>([
  [LOGOUT, { status: 200, body: {} }],
  [LOGOUT, { status: 403, body: { code: 'MUST_AGREE_WITH_TERMS_OF_SERVICE' } }],
  [CHANGE_OWNER_MEMBER_ID, { status: 200, body: {} }],
])('ends at %s, also for the same learner: %j goes nowhere, and nothing more is sent', async (type, answer) => {
  const { store, server, types, requests, ping } = pinging(await startSignedInApp(), answer);
  const request = ping();
  // `toArray` turns a stream that ends without a value into an empty list; `lastValueFrom` alone
  // would reject. This subscription starts before the session ends, the one further down after it.
  const answered = lastValueFrom(request.pipe(toArray()));
  store.dispatch({ type });
  signIn(store, server);

  expect([await answered, await lastValueFrom(request.pipe(toArray()))]).toEqual([[], []]);
  // One request went out, from the first subscription. Its answer led to no action, not even the
  // one for the terms of service.
  expect([types, requests.length]).toEqual([['PING'], 1]);
});

it('keeps a value within its segment of the path, or sends nothing', async () => {
  const { requests, ping } = pinging(await startSignedInApp());

  await lastValueFrom(ping({ path: path`/ping/${'../logout?x#y'}` }));
  // Dots would be resolved as steps in the path, an empty text would drop the segment, and a lone
  // surrogate cannot be percent-encoded. All four fail with a 404 that no server sent, as the list
  // of requests below shows.
  for (const value of ['.', '..', '', '\ud800']) {
    await expect(lastValueFrom(ping({ path: path`/ping/${value}` }))).rejects.toMatchObject({ status: 404 });
  }

  expect(requests.map((request) => request.path)).toEqual(['/v1/user/ping/..%2Flogout%3Fx%23y']);
});

it('fails and reports an answer of the wrong shape', async () => {
  const { types, ping } = pinging(await startSignedInApp(), { status: 200, body: { results: [null] } });

  // `null` is no record with an id. The mismatch counts as a failure and is reported, unlike an
  // ordinary refusal by the server.
  await expect(lastValueFrom(ping({ accepts: resultsWithIds }))).rejects.toBeDefined();
  expect(types).not.toContain('PING_RESOLVED');
  expect(crashReports).toHaveLength(1);
});

it('does not take the sign-in page of a public network for an answer', async () => {
  const { ping } = pinging(await startSignedInApp());
  // A `Response` has the status 200 unless told otherwise, so only the content gives this page
  // away.
  const portal = new Response('<html>Welcome</html>', { headers: { 'content-type': 'text/html' } });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(portal);

  const error = await lastValueFrom(ping({ method: 'POST' })).catch((failure) => failure);
  // The status is left undefined, because the 200 did not come from the server that was asked.
  expect([error.status, error.isNetworkError]).toEqual([undefined, true]);
});

// A 404 counts as gone when the body is JSON or empty. A page of HTML may come from something in
// between, which knows nothing about the record.
it.each([
  ['the server', '{}', 'application/json', true],
  ['the server, without a word', '', 'text/plain', true],
  ['the page of a proxy', '<html>No backend</html>', 'text/html', false],
])('takes what %s says is not there for gone: %s', async (_name, body, type, isGone) => {
  const { ping } = pinging(await startSignedInApp());
  const answer = new Response(body, { status: 404, headers: { 'content-type': type } });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(answer);

  const error = await lastValueFrom(ping({ method: 'DELETE' })).catch((failure) => failure);
  expect([error.status, isAlreadyGone(error)]).toEqual([404, isGone]);
});

it.each([
  ['an answer that never comes', () => new Promise<Response>(() => {})],
  ['a body that breaks off', async () => Object.assign(new Response(), { text: () => new Promise<string>(() => {}) })],
])('gives up on %s, even if its abortion goes unheard', async (_name, answer) => {
  const { ping } = pinging(await startSignedInApp());
  // The clock must be replaced before the request is sent, or its time limit would run on real
  // time.
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(answer);

  const outcome = lastValueFrom(ping({ method: 'POST' })).catch((failure) => failure);
  // Eleven minutes, 660,000 ms, have to be longer than the time limit of the request.
  await jest.advanceTimersByTimeAsync(11 * 60_000);
  expect(await outcome).toMatchObject({ isNetworkError: true });
});

it('reports an exception in the success action, and still hands over the answer', async () => {
  const { store, ping } = pinging(await startSignedInApp());
  const request = ping();
  const bug = new Error('bug');
  // The listener is added after `ping()`, so the start action passes undisturbed and the success
  // action is the first to throw.
  store.subscribe(() => {
    throw bug;
  });

  await expect(lastValueFrom(request)).resolves.toMatchObject({ status: 200 });
  // The exception is reported once and does not turn a request that succeeded into a failed one.
  expect(crashReports).toEqual([bug]);
});

it('in a preview asks for what belongs to the preview', async () => {
  const { requests, ping } = pinging(await startSignedInApp({ urlLaunchParams: { previewContext: 'lesson' } }));
  await lastValueFrom(ping());
  // "preview" takes the place of the scope "user", while the rest of the path stays.
  expect(requests.map((request) => request.path)).toEqual(['/v1/preview/ping']);
});

it('sends nothing in a standalone launch, whatever waits and however often it is tried', async () => {
  const { store, server } = await startSignedInApp({ urlLaunchParams: { integrationType: 'sco-track-standalone' } });
  // Starting and suspending an activity gives the synchronisation something that could be waiting.
  store.dispatch(startUserActivity(null, 'launch'));
  store.dispatch(suspendUserActivity());
  // The second pass would reveal anything that the first had put off. The default value is needed
  // because a synchronisation may end without a value, on which `lastValueFrom` would reject.
  for (let pass = 0; pass < 2; pass++) await lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });
  expect(server.trouble.requests).toEqual([]);
});

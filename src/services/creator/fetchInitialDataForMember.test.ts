/*
 * Checks the loading of the back office's first data against a development server inside a
 * signed-in app. `start` builds the app with chosen answers for some paths and returns a way to
 * load and a way to list the requested paths. The tests compare these paths with the gated ones,
 * which are skipped while fresh, and the ungated ones, which are requested on each load. They also
 * cover paging, a failing request, a change of acting user and the choice of group.
 */
import { waitFor } from '@testing-library/react-native';
import { lastValueFrom, toArray } from 'rxjs';
import { crashReports } from '#test/platform/crashReporter';
import { startSignedInApp } from '#test/testApp';
import { resetRefreshCacheKeys } from '../request/throttles';
import { fetchInitialDataForMember } from './fetchInitialDataForMember';
import { selectActingUserId } from './selectActingUserId';

const TIPS = '/v1/member/tips';
/**
 * The order counts: the test of freshness picks entries 0 and 3.
 */
const GATED = [
  '/v1/member/owned-user-groups/300/1',
  '/v2/member/owned-tracks',
  '/v1/member/creator-groups',
  '/v1/member/categories/200/1',
  TIPS,
];
const UNGATED = [
  '/v1/member/user-activity',
  '/v1/member/lessons/5000/1',
  '/v1/member/config/me',
  '/v1/member/me/options',
  '/v1/member/authorisations',
  '/v1/member/users/me',
  '/v1/member/me/authorisations',
  '/v1/member/interface-context',
];
/**
 * Sorted like the result of `pathsFrom`, because requests made side by side have no fixed order.
 */
const ALL = [...GATED, ...UNGATED].sort();

/** The development server has no back office: all that it lacks is answered with an empty list. */
async function start(answers: Record<string, { status: number; body?: unknown }> = {}) {
  // What was fetched is remembered outside the store, so without this one test's load could make
  // the next skip its gated requests.
  resetRefreshCacheKeys();
  const { server, store } = await startSignedInApp();
  const isServed = (path: string) => path === TIPS || path.endsWith('/users/me');
  // A test's own answer comes first. Undefined leaves the request to the development server.
  server.trouble.decide(({ path }) => answers[path] ?? (isServed(path) ? undefined : ok({ results: [] })));

  const pathsFrom = (index: number) =>
    server.trouble.requests
      .slice(index)
      .map(({ path }) => path)
      .sort();
  // `toArray` gives an empty list for a stream without values, on which `lastValueFrom` alone
  // would reject.
  const load = (getState = store.getState) =>
    lastValueFrom(fetchInitialDataForMember()(store.dispatch, getState).pipe(toArray()));
  return { store, pathsFrom, load };
}

const ok = (body: unknown) => ({ status: 200, body });

afterEach(() => jest.restoreAllMocks());

it('reads the lessons to their last page, and ends normally past a request that fails', async () => {
  const { pathsFrom, load } = await start({
    '/v1/member/me/options': { status: 500 },
    '/v1/member/lessons/5000/1': ok({ results: [{ _id: 'first' }], next: 4 }),
    '/v1/member/lessons/5000/4': ok({ results: [{ _id: 'last' }], next: null }),
  });
  const values = await load();

  expect(pathsFrom(0)).toEqual([...ALL, '/v1/member/lessons/5000/4'].sort());
  // 14 requests, the 13 usual ones and a second page of lessons, less the failed one.
  expect(values).toHaveLength(13);
  // Each page of lessons arrives as a value of its own, and no other value is an array.
  expect(values.filter(Array.isArray)).toEqual([[{ _id: 'first' }], [{ _id: 'last' }]]);
  expect(crashReports).toEqual([]);
});

// After 100 seconds every gated path is still fresh. After 200 the user groups, categories and
// tips are due again, but not the tracks and creator groups.
it.each([
  [100, []],
  [200, [GATED[0], GATED[3], TIPS]],
])('skips what is still fresh %s seconds later', async (seconds, stale) => {
  const { pathsFrom, load } = await start();
  await load();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000);
  await load();

  expect(pathsFrom(ALL.length)).toEqual([...UNGATED, ...stale].sort());
});

it('fetches everything again for another acting user', async () => {
  const { store, pathsFrom, load } = await start();
  await load();
  store.dispatch(selectActingUserId('colleague', 'authorisation'));

  // No second `load` is called: the selection itself starts the fetching, gated paths included.
  await waitFor(() => expect(pathsFrom(ALL.length)).toEqual(ALL));
});

// The user changes while the requests are still under way, so the stream ends without a value.
it('drops the late answers for the former acting user', async () => {
  const { load, store } = await start();
  const late = load();
  store.dispatch(selectActingUserId('colleague'));

  expect(await late).toEqual([]);
});

it('asks for the authorisations of the group that the member acts in', async () => {
  const { store, pathsFrom, load } = await start();
  const account = (name: string) => ({ _id: name, authorisation: { _id: `in ${name}` }, creatorGroup: { _id: name } });
  const state = store.getState();
  // Only `getState` is replaced here. The acting authorisation matches the second account, so the
  // group must be found by that id and not by position.
  await load(() => ({
    ...state,
    appContext: { ...state.appContext, actingAuthorisationId: 'in sales' },
    memberUserProfile: { accessingAccounts: [account('stores'), account('sales')] },
  }));

  expect(pathsFrom(0)).toContain('/v1/member/creator-groups/sales/authorisations');
  expect(pathsFrom(0)).not.toContain('/v1/member/authorisations');
});

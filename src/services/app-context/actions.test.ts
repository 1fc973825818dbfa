import { waitFor } from '@testing-library/react-native';
import { getFilters } from '#/models/app-context/filters';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { FilterName } from '#/models/filters/filterKeys';
import { OFFLINE_FOLDER } from '#/models/offline/localPaths';
import { isUserLogged } from '#/models/user/selectors';
import { clearCookies } from '#/platform/web-view/cookies';
import { FETCH_CATEGORIES, INIT_APP_FLAVOUR, INIT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { disk } from '#test/platform/fileSystem';
import { configOf } from '#test/stateAfter';
import { startSignedInApp } from '#test/testApp';
import { getOwnerMemberId } from '../api';
import { resetFilters, updateFilter } from './filters';
import { logout } from './logout';
import { changeParentMember } from './organisation';

describe('the filters of a list', () => {
  function setUp() {
    const store = initStore();
    const results = [{ _id: 'sales' }, { _id: 'closing', _parentIds: ['sales'] }];
    store.dispatch({ type: resolve(FETCH_CATEGORIES), payload: { results } });
    return {
      store,
      choose: (filter: FilterName, value: string) =>
        store.dispatch(updateFilter({ filterKey: 'catalog', filter, value })),
      filters: () => getFilters(store.getState(), 'catalog'),
    };
  }

  it('never show a subcategory under another category', () => {
    const { store, choose, filters } = setUp();
    const seen: unknown[] = [];
    store.subscribe(() => seen.push([filters().categoryId, filters().subCategoryId]));

    choose('categoryId', 'safety');
    choose('subCategoryId', 'closing');
    choose('categoryId', 'sales');
    choose('categoryId', 'safety');
    expect(seen).toEqual([
      ['safety', null],
      ['sales', 'closing'],
      ['sales', 'closing'],
      ['safety', null],
    ]);
  });

  it('are reset, but for those that are spared', () => {
    const { store, choose, filters } = setUp();
    choose('categoryId', 'sales');
    choose('types', 'live');

    store.dispatch(resetFilters({ filterKey: 'catalog', exclude: ['categoryId'] }));
    expect(filters()).toEqual({ categoryId: 'sales', subCategoryId: null, types: null });
    store.dispatch(resetFilters({ filterKey: 'catalog' }));
    expect(filters()).toEqual({});
  });
});

it('changes the organisation, its design and its requests in one step', () => {
  const store = initStore();
  const south = configOf('south');
  const seen: unknown[] = [];
  store.subscribe(() => {
    const { appContext, appContextNatif } = store.getState();
    seen.push([appContext.selectedDesign, appContextNatif._ownerMemberId, getOwnerMemberId()]);
  });

  store.dispatch(changeParentMember(south));
  expect(seen).toEqual([[south._id, south._memberId, south._memberId]]);
});

describe('the logout', () => {
  it.each([
    ['personal', 0],
    ['shared', 1],
  ] as const)(
    'on a %s device leaves %i downloads and no cookies, even when the server fails',
    async (type, downloads) => {
      const { server, store } = await startSignedInApp();
      const { token } = store.getState().userProfile;
      store.dispatch({
        type: INIT_DESIGN,
        design: configOf('own', { design: { ...DEFAULT_DESIGN, devices: { type } } }),
      });
      disk.add(`${OFFLINE_FOLDER}/video.webm`);
      server.trouble.on('/logout', { status: 500 });

      store.dispatch(logout());
      expect(isUserLogged(store.getState())).toBe(false);
      await waitFor(() =>
        expect(server.trouble.requests).toMatchObject([{ path: '/v1/logout', body: { access_token: token } }]),
      );
      expect(disk.size).toBe(downloads);
      expect(clearCookies).toHaveBeenCalled();
    },
  );

  it('forgets the organisation in an app that serves several', async () => {
    const { store } = await startSignedInApp();
    store.dispatch({ type: INIT_APP_FLAVOUR, appFlavour: 'kelvora-training' });
    store.dispatch(logout());
    expect(store.getState().appContextNatif._ownerMemberId).toBeNull();
  });
});

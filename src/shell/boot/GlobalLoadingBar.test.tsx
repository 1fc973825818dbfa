import { act, screen } from '@testing-library/react-native';
import { fetchUserCategories } from '#/services/categories/actions';
import { FETCH_ALL_DESIGNS } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { renderWithStore } from '#test/renderWithStore';
import { GlobalLoadingBar } from './GlobalLoadingBar';

it('runs while something loads, and not before', () => {
  const store = initStore();
  renderWithStore(<GlobalLoadingBar />);
  expect(screen.toJSON()).toBeNull();

  act(() => void store.dispatch(fetchUserCategories(null)));
  expect(screen.toJSON()).not.toBeNull();
});

it('does not run while a profile is completed, which has given up the load', () => {
  const store = initStore();
  const allConfigs = [{ _id: 'config', _memberId: 'member', compulsoryFieldsInfos: [{ name: 'site' }] }];
  store.dispatch({ type: resolve(FETCH_ALL_DESIGNS), payload: { allConfigs } });
  store.dispatch(fetchUserCategories(null));
  renderWithStore(<GlobalLoadingBar />);
  expect(screen.toJSON()).toBeNull();
});

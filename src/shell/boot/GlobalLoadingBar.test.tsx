import { act, screen } from '@testing-library/react-native';
import { fetchUserCategories } from '#/services/categories/actions';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { GlobalLoadingBar } from './GlobalLoadingBar';

it('runs while something loads, and not before', () => {
  const store = initStore();
  renderWithStore(<GlobalLoadingBar />);
  expect(screen.toJSON()).toBeNull();

  act(() => void store.dispatch(fetchUserCategories(null)));
  expect(screen.toJSON()).not.toBeNull();
});

import type { Categories } from '#/models/categories/category';
import { CHANGE_LOCALE, FETCH_CATEGORIES } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import { aCategory, idOf, idsOf } from '#test/catalogueFixtures';
import { type CategoriesState, categoriesReducer } from './categories';

const receive = (state: CategoriesState | undefined, results: Categories, deleted?: Categories) =>
  categoriesReducer(state, { type: resolve(FETCH_CATEGORIES), payload: { results, deleted } });

const tree = receive(undefined, [
  aCategory('a'),
  aCategory('b'),
  { ...aCategory('child', 'a'), lastUpdate: '2024-01-01' },
]);

const childrenOf = (state: CategoriesState, name: string) => state.categories[idOf(name)]?._childIds;

test('a category that moves keeps its other fields and leaves its old parent', () => {
  const moved = receive(tree, [{ _id: idOf('child'), _parentIds: idsOf('b') }]);

  expect(moved.categories[idOf('child')]).toMatchObject({ name: 'child', _parentIds: idsOf('b') });
  expect([childrenOf(moved, 'a'), childrenOf(moved, 'b')]).toEqual([[], idsOf('child')]);
});

test('a deletion removes the category and moves the mark', () => {
  const state = receive(tree, [], [{ _id: idOf('child'), lastUpdate: '2024-06-01' }]);

  expect(Object.keys(state.categories)).toEqual(idsOf('a', 'b'));
  expect(state.since).toBe('2024-06-01');
});

test('a change of language asks for all categories again, and an answer without news changes none', () => {
  const state = categoriesReducer(tree, { type: CHANGE_LOCALE });

  expect(state.since).toBeNull();
  expect(receive(state, [aCategory('a'), aCategory('child', 'a')]).categories).toBe(tree.categories);
});

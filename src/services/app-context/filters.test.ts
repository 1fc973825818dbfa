import type { UnknownAction } from 'redux';
import { getFilters } from '#/models/app-context/filters';
import type { FilterName } from '#/models/filters/filterKeys';
import type { AppDispatch } from '#/store/types';
import { aCategory, byId, idOf, stateWith } from '#test/catalogueFixtures';
import { continueWith } from '#test/stateAfter';
import { updateFilter } from './filters';

const CATEGORIES = byId(
  aCategory('Sales'),
  aCategory('Safety'),
  aCategory('Other'),
  aCategory('Site visits', 'Sales', 'Safety'),
);

test.each([
  ['Safety', 'Safety'],
  ['Other', 'Sales'],
])('a sub-category with two parents, chosen under %s, stands under %s', (chosen, expected) => {
  let state = stateWith({ categories: { categories: CATEGORIES } });
  const dispatch = (action: UnknownAction) => {
    state = continueWith(state, action);
  };
  const choose = (filter: FilterName, name: string) =>
    updateFilter({ filterKey: 'catalog', filter, value: idOf(name) })(dispatch as AppDispatch, () => state);

  choose('categoryId', chosen);
  choose('subCategoryId', 'Site visits');
  expect(getFilters(state, 'catalog')).toEqual({ categoryId: idOf(expected), subCategoryId: idOf('Site visits') });
});

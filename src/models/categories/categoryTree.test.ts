/*
 * Runs the category selectors and counts on two small trees. The first has a child with two
 * parents, a root without content and a child whose parent is unknown. The second has loops and
 * null fields.
 */
import type { Tip } from '#/models/tips/tip';
import {
  aCategory,
  aLesson,
  aTrack,
  byId,
  fromServer,
  holding,
  idOf,
  idsOf,
  names,
  stateWith,
} from '#test/catalogueFixtures';
import type { Category } from './category';
import { getNumberOfAllContentInCategory, sortCategoryByNbrOfContent } from './categoryCounts';
import { getRootCategory } from './categoryTree';
import { getAllCategoriesSortByParents, selectRootCategories } from './selectors';
import { getNbrOfUsedSubCategories, getUsedRootCategories } from './usedCategories';
import { withChildLinks } from './withChildLinks';

/**
 * Fire has two parents, with Safety first: it is listed under both roots, but the ranking counts
 * it for Safety. Orphan has a parent id that leads nowhere, so it is neither a root nor any root's
 * child.
 */
const categories = withChildLinks(
  byId(
    aCategory('Safety'),
    aCategory('Roads', 'Safety'),
    aCategory('Fire', 'Safety', 'Buildings'),
    aCategory('Buildings'),
    aCategory('Unused'),
    aCategory('Orphan', 'Deleted'),
  ),
);

const filedUnder = (...categoryNames: string[]) =>
  aLesson(categoryNames.join(), { categories: idsOf(...categoryNames) });

test('roots are listed by name, each followed by its children', () => {
  const listed = getAllCategoriesSortByParents(stateWith({ categories: { categories } }));
  expect(names(listed)).toEqual(['Buildings', 'Fire', 'Safety', 'Fire', 'Roads', 'Unused']);
});

test('content counts for the first parent of its category, and the fullest root comes first', () => {
  const lessons = [filedUnder('Fire', 'Roads'), filedUnder('Buildings'), filedUnder('Orphan')];
  const state = stateWith({ ...holding(lessons), categories: { categories } });
  const roots = selectRootCategories(state);
  const tips = [fromServer<Tip>({ _categoryIds: idsOf('Buildings') })];
  const tracks = [aTrack('track', { _categoryIds: idsOf('Buildings'), categories: idsOf('Buildings') })];

  expect(names(getUsedRootCategories(state))).toEqual(['Buildings', 'Safety']);
  // Fire, Roads and Orphan: a parent id is enough to count as a subcategory, even if that parent
  // is unknown.
  expect(getNbrOfUsedSubCategories(state)).toBe(3);
  // The first lesson counts twice for Safety, through Fire and through Roads, against one lesson
  // for Buildings.
  expect(names(sortCategoryByNbrOfContent(roots, categories, [], lessons, []))).toEqual(['Safety', 'Buildings']);
  // The tip and the track lift Buildings to 3, past the 2 of Safety, and the limit keeps only the
  // first.
  expect(names(sortCategoryByNbrOfContent(roots, categories, tips, lessons, tracks, 1))).toEqual(['Buildings']);
  // Here Fire counts as a child of Buildings, so two lessons, one tip and one track make 4.
  expect(getNumberOfAllContentInCategory(tracks, lessons, tips, categories[idOf('Buildings')], true)).toBe(4);
});

test('a tree with loops and null fields traps nothing', () => {
  const nameless = fromServer<Category>({ _id: idOf('nameless'), name: null, _parentIds: null, _childIds: null });
  const looped = withChildLinks(byId(aCategory('a', 'b'), aCategory('b', 'a'), aCategory('self', 'self'), nameless));
  const lessons = [filedUnder('a', 'self'), aLesson('unfiled', fromServer({ categories: null }))];
  const state = stateWith({ ...holding(lessons), categories: { categories: looped } });

  // One step up from a is b, and the climb ends there although b has a parent too.
  expect(getRootCategory(idOf('a'), looped)?.name).toBe('b');
  expect(names(getUsedRootCategories(state))).toEqual(['b', 'self']);
  // In a loop every category has a parent, so none of them is a root. Only the category with null
  // parents is listed.
  expect(getAllCategoriesSortByParents(state)).toEqual([nameless]);
  expect(getNumberOfAllContentInCategory([], lessons, [], looped[idOf('self')], true)).toBe(1);
});

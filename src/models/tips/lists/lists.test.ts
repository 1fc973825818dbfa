/*
 * Checks the list selectors, the text searches and the creators' table against tips fetched from
 * the development server. One signed-in app is started for all tests and its state is captured
 * once, after one tip was finished and another started. Tests that need other filters or extra
 * tips copy that state, so they do not affect each other. Expected lists are written as short
 * names in order, which makes the sorting part of each check.
 */
import { lastValueFrom } from 'rxjs';
import type { Filters } from '#/models/app-context/filters';
import { fetchUserCategories } from '#/services/categories/actions';
import { fetchTips } from '#/services/tips/actions';
import { finishTips, startTips } from '#/services/tips/viewings/actions';
import type { RootState } from '#/store/types';
import { categoryIdOf } from '#dev-server/seed/categories';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { OLDER_TIPS } from '#dev-server/seed/olderTips';
import { OWN_TIPS } from '#dev-server/seed/ownTips';
import { tipIdOf, tips } from '#dev-server/seed/tips';
import { startSignedInApp } from '#test/testApp';
import { selectTipsFromSearch } from '../editing/editSearch';
import { getTipsDataTableData } from '../editing/tipsTable';
import type { Tip } from '../tip';
import { getTips } from '../tipsSelectors';
import { getFilteredTips, getTipsListByCategories, getTipsOfCategoryScreen } from './listSelectors';
import { filterTipsByFeedId } from './tipFilters';
import { filterTipsByCategoriesAndTextSearch, filterTipsWithFilters } from './tipsMatching';

let state: RootState;

const names = (list: readonly (Tip | undefined)[] = []) => list.map((tip) => tip?.cid.replace('tip-', '')).join(' ');

beforeAll(async () => {
  const { store, server } = await startSignedInApp();
  // Must happen before the fetch, so that the state holds just the five tips that the expectations
  // name.
  for (const name of Object.keys({ ...OLDER_TIPS, ...OWN_TIPS })) tips(server.db).delete(`tip-${name}`);
  await lastValueFrom(store.dispatch(fetchTips()));
  await lastValueFrom(store.dispatch(fetchUserCategories()));
  store.dispatch(finishTips(tipIdOf('silence')));
  store.dispatch(startTips(tipIdOf('phishing')));
  // Taken after both dispatches, since the order and the `active` and `achieved` filters depend on
  // these viewings.
  state = store.getState();
});

// In the first row `silence` comes last although it is the newest article, as the date test at the
// end shows: it is completed, and completed tips follow the others.
test.each<[Filters, string]>([
  [{}, 'discount phishing apology voicemail silence'],
  [{ social: 'top-rated' }, 'silence apology phishing voicemail discount'],
  [{ social: 'active' }, 'phishing'],
  [{ social: 'achieved' }, 'silence'],
  [{ social: 'featured' }, ''],
  [{ categoryId: categoryIdOf('customers') }, 'silence apology'],
  [{ categoryId: categoryIdOf('customers'), subCategoryId: categoryIdOf('complaints') }, 'apology'],
])('the filters %j give "%s"', (catalog, expected) => {
  // Filters are stored per screen, so the key `catalog` has to match the argument given to the
  // selector.
  const filtered = { ...state, appContextNatif: { ...state.appContextNatif, filters: { catalog } } };
  expect(names(getFilteredTips(filtered, 'catalog'))).toBe(expected);
});

test('tips are grouped by root category, once each, and those without one come last', () => {
  // Three categories lead to only two roots, so one root is reached twice and must still list the
  // tip once. Having no creation date, the tip sorts behind the dated ones that are not completed,
  // yet before the completed `silence`.
  const twice = { cid: 'tip-twice', _categoryIds: (['listening', 'complaints', 'safety'] as const).map(categoryIdOf) };
  const groups = getTipsListByCategories({ ...state, tips: { ...state.tips, tips: { ...getTips(state), twice } } });

  expect(groups.map(({ categoryName, list }) => [categoryName, names(list)])).toEqual([
    ['Customers', 'apology twice silence'],
    ['Safety', 'phishing twice'],
    [undefined, 'discount voicemail'],
  ]);
});

test.each([
  ['a category, with its children', categoryIdOf('customers'), 'apology silence'],
  ['the others, with one whose category is gone', 'others', 'discount voicemail stray'],
])('the screen of %s', (_, categoryId, expected) => {
  // An id that no category has yields no root, so the tip falls into the group `others` instead of
  // vanishing.
  const stray = { cid: 'tip-stray', _categoryIds: ['gone'] };
  const withStray = { ...state, tips: { ...state.tips, tips: { ...getTips(state), stray } } };
  expect(names(getTipsOfCategoryScreen(withStray, categoryId))).toBe(expected);
});

// `apology` is in neither list: being absent from the main feed does not put a tip in the sales
// group.
test("a community's tips are not in the main feed", () => {
  expect(names(filterTipsByFeedId(getTips(state), 'mainFeed'))).toBe('silence phishing voicemail');
  expect(names(filterTipsByFeedId(getTips(state), GROUP_IDS.sales))).toBe('discount');
});

// `three` alone would match both `silence` and `phishing`; the author filter keeps the first, the
// category the second. The last check caps an otherwise open search at two tips.
test('a search ignores case and blanks, and every condition must hold', () => {
  const tips = getTips(state);
  expect(names(selectTipsFromSearch(tips, '  FALSE   invoice '))).toBe('phishing');
  expect(names(filterTipsWithFilters(tips, { searchText: 'three', authorFilter: 'amara' }))).toBe('silence');
  expect(names(filterTipsByCategoriesAndTextSearch(tips, 'three', [categoryIdOf('digitalSafety')]))).toBe('phishing');
  expect(filterTipsByCategoriesAndTextSearch(tips, '', [], 2)).toHaveLength(2);
});

test.each([
  ['creator', 1, 'silence voicemail phishing apology'],
  ['date', -1, 'silence phishing apology voicemail'],
] as const)("the creators' table sorts the articles by %s", (key, direction, expected) => {
  // The type is the only filter in force here, which is why `discount` is missing from both
  // results. `Dornel` is the name used for tips that carry no creator name.
  const rows = getTipsDataTableData(getTips(state), '', 'all', 'information', [], 'Dornel', key, direction);
  expect(names(rows.map((row) => row.actions))).toBe(expected);
});

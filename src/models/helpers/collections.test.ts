/*
 * Checks the helpers for collections: deep merging, seeded order, grouping and picking,
 * comparators, and the rule for showing a loader. The cases pin down what callers can rely on,
 * such as kept references, the order of elements and the place of missing values.
 */
import { canShowLoader } from './canShowLoader';
import { filterIndexedMapByIds, filterMapKeys, groupMapByValue, sortListRandomSeed } from './collections';
import { alphabeticStringComparator, dateComparator, sortByNumber } from './comparators';
import { mergeDeep } from './mergeDeep';
import { formatMapAsSelectOption } from './selectOptions';

describe('mergeDeep', () => {
  type Row = { title?: string | null; tags?: string[]; metrics?: { view?: number; share?: number } };
  const stored: Record<string, Row> = {
    a: { title: 'A', tags: ['x', 'y'], metrics: { view: 1, share: 2 } },
    b: { title: 'B', tags: ['z'] },
  };

  // In `a`, `view` becomes 5 while `share` stays 2, but `tags` becomes just ['y'].
  it('merges records, and replaces lists and nulls', () => {
    const merged = mergeDeep(stored, { a: { title: null, tags: ['y'], metrics: { view: 5 } }, c: { title: 'C' } });
    expect(merged).toEqual({
      a: { title: null, tags: ['y'], metrics: { view: 5, share: 2 } },
      b: stored.b,
      c: { title: 'C' },
    });
    // The merge must leave its input alone.
    expect(stored.a?.metrics?.view).toBe(1);
  });

  it('keeps the identity of whatever stays the same', () => {
    // The copy has equal content but shares no object, so `toBe` proves that the stored map itself
    // comes back.
    const copy = JSON.parse(JSON.stringify(stored));
    expect(mergeDeep(stored, copy)).toBe(stored);

    copy.a.title = 'New';
    const merged = mergeDeep(stored, copy);
    expect(merged.b).toBe(stored.b);
    expect(merged.a?.tags).toBe(stored.a?.tags);
  });

  // JSON.parse makes `__proto__` an ordinary key. Plain assignment of it would change the
  // prototype, and `isAdmin` would then be inherited.
  it('takes no prototype from an answer', () => {
    expect(mergeDeep({}, JSON.parse('{"__proto__": {"isAdmin": true}}'))).not.toHaveProperty('isAdmin');
  });
});

// A seed gives the same order on each run; 0 or no seed leaves the list as it was.
it.each([
  [1, 'cbad'],
  [0, 'abcd'],
  [undefined, 'abcd'],
])('the seed %s orders a list as %s', (seed, order) => {
  expect(sortListRandomSeed([...'abcd'], seed).join('')).toBe(order);
});

it('groups, picks and offers the elements of a collection in their order', () => {
  const [ann, bob, cy] = [
    { name: 'Ann', team: { id: 'red' }, site: 'Lyon' },
    { name: 'Bob', team: {}, site: 'Oslo' },
    { name: 'Cy', team: { id: 'red' }, site: 'Lyon' },
  ];
  const people = { ann, bob, cy };

  expect(groupMapByValue(people, 'site')).toEqual({ Lyon: [ann, cy], Oslo: [bob] });
  // An empty id is skipped, while an unknown one keeps its key with undefined. Only toStrictEqual
  // notices that key.
  expect(filterIndexedMapByIds(people, ['cy', '', 'zoe'])).toStrictEqual({ cy, zoe: undefined });
  expect(filterMapKeys(people, [])).toBe(people);
  // Ann and Cy share the team `red`, which gives one option labelled by the first of them. Bob has
  // no team id and gives none.
  expect(formatMapAsSelectOption(people, ['team', 'id'], ['name'])).toEqual([{ value: 'red', label: 'Ann' }]);
});

it('sorts texts whatever their case, accents and blanks', () => {
  // The texts are wrapped in objects because `sort` puts bare undefined elements last without
  // calling the comparator.
  const sorted = ['zoo', ' Éclair', undefined, 'apple'].map((text) => ({ text }));
  sorted.sort((a, b) => alphabeticStringComparator({ string1: a.text, string2: b.text }));
  expect(sorted.map(({ text }) => text)).toEqual([undefined, 'apple', ' Éclair', 'zoo']);
});

// Nulls stay last in both orders, and without a direction the order is descending.
it.each([
  ['ASC', [1, 2, null]],
  [undefined, [2, 1, null]],
] as const)('puts what is missing last in the direction %s', (sortDirection, expected) => {
  expect(sortByNumber([null, 1, 2], (number) => number, sortDirection)).toEqual(expected);
  expect([null, 1, 2].sort((date1, date2) => dateComparator({ date1, date2, sortDirection }))).toEqual(expected);
});

// An empty object counts as no data, but once fetched and no longer loading it shows no loader.
it.each([
  [{ data: undefined }, true],
  [{ data: {}, hasFetch: true }, false],
  [{ data: [], hasFetch: true, isLoading: true }, true],
  [{ data: { a: 1 }, isLoading: true }, false],
])('canShowLoader(%j) is %s', (flags, expected) => {
  expect(canShowLoader(flags)).toBe(expected);
});

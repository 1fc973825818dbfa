import { createSelector } from './createSelector';
import { memo } from './memo';

afterEach(() => jest.useRealTimers());

describe('memo', () => {
  it('keeps a result for each tuple of arguments, those with defaults too', () => {
    const take = memo((list: number[], count: number = 1) => list.slice(0, count));
    const list = [1, 2, 3];
    const first = take(list);

    expect(take(list, 2)).toEqual([1, 2]);
    expect(take(list, undefined)).toBe(first);
    expect(take([...list])).not.toBe(first);
  });

  it('remembers undefined, but not a failure', () => {
    const compute = jest.fn().mockImplementationOnce(() => JSON.parse('{'));
    const once = memo(compute);

    expect(once).toThrow();
    once();
    once();
    expect(compute).toHaveBeenCalledTimes(2);
  });

  it('lets results expire after the default age, unless the caller names another', () => {
    jest.useFakeTimers();
    process.env.EXPO_PUBLIC_MEMO_MAX_AGE = '5000';
    const { memo: memoWithAge } = loadAfresh();
    delete process.env.EXPO_PUBLIC_MEMO_MAX_AGE;
    const byDefault = memoWithAge(() => ({}));
    const ownAge = memoWithAge(() => ({}), { maxAge: 9000 });
    const before = [byDefault(), ownAge()];

    jest.advanceTimersByTime(5000);
    expect(byDefault()).toBe(before[0]);
    jest.advanceTimersByTime(1);
    expect(byDefault()).not.toBe(before[0]);
    expect(ownAge()).toBe(before[1]);
  });

  it('wraps nothing once the cache is switched off', () => {
    const fresh = loadAfresh();
    const compute = () => ({});
    fresh.disableCache();
    expect(fresh.memo(compute)).toBe(compute);
  });
});

it('a selector computes again only when an input changes, and serves several rows at once', () => {
  type State = { words: string[]; clock: number };
  const startingWith = createSelector(
    [(state: State) => state.words, (_: State, letter: string) => letter],
    (words, letter) => words.filter((word) => word.startsWith(letter)),
  );
  const state = { words: ['ant', 'bee'], clock: 0 };
  const ants = startingWith(state, 'a');

  expect(startingWith(state, 'b')).toEqual(['bee']);
  expect(startingWith({ ...state, clock: 1 }, 'a')).toBe(ants);
  expect(startingWith({ ...state, words: ['ape'] }, 'a')).toEqual(['ape']);
});

function loadAfresh(): typeof import('./memo') {
  jest.resetModules();
  return require('./memo');
}

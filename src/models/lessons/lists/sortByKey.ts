/** Below this length, sorting again costs less than it is worth to remember. */
const LONG_LIST = 200;
const REMEMBERED_ORDERS = 4;

/**
 * Makes a stable sort that remembers the order of its last long lists. Every answer makes new lesson lists in which
 * no title or count has changed: those are put in order in one pass.
 *
 * `prepare` turns a key into what `compare` takes, once for each element.
 */
export function createKeySort<Key extends string | number | undefined, Prepared>(
  prepare: (key: Key) => Prepared,
  compare: (a: Prepared, b: Prepared) => number,
) {
  let remembered: readonly { keys: readonly Key[]; order: readonly number[] }[] = [];

  function findOrder(keys: readonly Key[]) {
    const known = remembered.find(
      (entry) => entry.keys.length === keys.length && entry.keys.every((key, index) => key === keys[index]),
    );
    if (known) return known.order;

    const order = keys
      .map((key, index) => ({ index, value: prepare(key) }))
      .sort((a, b) => compare(a.value, b.value))
      .map(({ index }) => index);
    if (keys.length >= LONG_LIST) remembered = [{ keys, order }, ...remembered].slice(0, REMEMBERED_ORDERS);
    return order;
  }

  return <T>(list: readonly T[], getKey: (element: T) => Key): T[] =>
    findOrder(list.map((element) => getKey(element))).map((index) => list[index] as T);
}

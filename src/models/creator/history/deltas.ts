import { getIn } from '#/models/helpers/keyPaths';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import { isRecord } from '#/models/helpers/shapes';

// A delta of jsondiffpatch is [added], [before, after], [removed, 0, 0], or a record of deltas. In the record of a
// list (`_t: 'a'`), "3" is a position after the change and "_3" one before it: removed, or moved as ['', to, 3].

type Fields = Readonly<Record<string, unknown>>;

const MOVED = 3;

/**
 * The delta that takes this one back. The library's own miscounts where an element changes while others are added,
 * removed or moved around it, and then reverts the wrong element.
 */
export function reverse(delta: unknown): unknown {
  if (Array.isArray(delta)) {
    if (delta.length === 1) return [delta[0], 0, 0];
    return delta.length === 2 ? [delta[1], delta[0]] : [delta[0]];
  }
  if (!isRecord(delta)) return delta;
  return Object.fromEntries(
    Object.entries(delta).map(([key, child]) =>
      isListDelta(delta) ? reverseElement(delta, key, child) : [key, reverse(child)],
    ),
  );
}

/**
 * Whether the value has all that the delta reaches into, which the library skips without a word where it is missing.
 * With the value that the delta was made for, it must also find there what it found then.
 */
export function fits(value: unknown, delta: unknown, origin?: unknown): boolean {
  const isFound = (now: unknown, change: unknown, then: unknown): boolean => {
    if (Array.isArray(change)) return !origin || isDeepEqual(now, change.length > 1 ? change[0] : undefined);
    if (!isRecord(change)) return true;
    if (!isListDelta(change)) {
      return isRecord(now) && Object.keys(change).every((key) => isFound(now[key], change[key], getIn(then, [key])));
    }
    const isSameAt = (index: number) => isSame(getIn(now, [index]), getIn(then, [index]));
    return (
      Array.isArray(now) &&
      Object.entries(change).every(([key, child]) => {
        if (key === '_t') return true;
        const index = key.startsWith('_') ? toIndex(key) : getFormerIndex(change, toIndex(key));
        if (isAddition(child))
          return (isSameAt(index) || isSameAt(index - 1)) && has(now, child[0]) === has(then, child[0]);
        if (index >= now.length || !isSameAt(index)) return false;
        return isMove(child) ? isSameAt(child[1]) : isFound(now[index], child, getIn(then, [index]));
      })
    );
  };
  return isFound(value, delta, origin ?? value);
}

/** The delta with its removals where their elements stand now. Others may have moved them, or removed them already. */
export function followRemovals(value: unknown, delta: unknown): unknown {
  if (!isRecord(delta)) return delta;
  const isList = isListDelta(delta) && Array.isArray(value);
  const entries = Object.entries(delta).flatMap(([key, child]): [string, unknown][] => {
    if (isRecord(child)) {
      const former = isList ? getFormerIndex(delta, toIndex(key)) : key;
      return [[key, followRemovals(getIn(value, [former]), child)]];
    }
    const id = isList && isRemoval(child) && getElementId(child[0]);
    if (!id) return [[key, child]];
    const isMeant = (element: unknown) => getElementId(element) === id;
    // A copy may have kept the id of what it was made from.
    if (isMeant(value[toIndex(key)])) return [[key, child]];
    const index = value.findIndex(isMeant);
    return index < 0 ? [] : [[`_${index}`, child]];
  });
  return Object.fromEntries(entries);
}

/** An element with an id is followed when it moves. The others are matched by their position. */
export const getElementId = (element: unknown) => (isRecord(element) && (element._id || element.id)) || undefined;

/** An element without an id is only known by all that it holds. */
const isSame = (a: unknown, b: unknown) => {
  const id = getElementId(a);
  return id ? id === getElementId(b) : isDeepEqual(a, b);
};

const has = (list: unknown, element: unknown) => Array.isArray(list) && list.some((other) => isSame(other, element));

function reverseElement(list: Fields, key: string, child: unknown): [string, unknown] {
  if (key === '_t') return [key, child];
  if (isMove(child)) return [`_${child[1]}`, [child[0], toIndex(key), MOVED]];
  if (isAddition(child)) return [`_${key}`, reverse(child)];
  return [String(key.startsWith('_') ? toIndex(key) : getFormerIndex(list, toIndex(key))), reverse(child)];
}

/** Where the element that ends up at `index` stood before. */
function getFormerIndex(list: Fields, index: number) {
  const departures: number[] = [];
  let arrivalsBefore = 0;
  for (const [key, child] of Object.entries(list)) {
    if (isMove(child) && child[1] === index) return toIndex(key);
    if (isMove(child) ? child[1] < index : isAddition(child) && toIndex(key) < index) arrivalsBefore++;
    if (key !== '_t' && key.startsWith('_')) departures.push(toIndex(key));
  }
  return departures
    .sort((a, b) => a - b)
    .reduce((former, departure) => (departure <= former ? former + 1 : former), index - arrivalsBefore);
}

const isListDelta = (delta: Fields) => delta._t === 'a';

const isAddition = (delta: unknown): delta is [unknown] => Array.isArray(delta) && delta.length === 1;

const isMove = (delta: unknown): delta is [unknown, number, number] => Array.isArray(delta) && delta[2] === MOVED;

const isRemoval = (delta: unknown): delta is [unknown, 0, 0] => Array.isArray(delta) && delta[2] === 0;

const toIndex = (key: string) => Number(key.replace('_', ''));

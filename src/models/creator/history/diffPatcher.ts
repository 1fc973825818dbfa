import { create, type Delta } from 'jsondiffpatch';
import { fits, followRemovals, getElementId, reverse } from './deltas';

/** What a delta leads from and to, while it is in memory. By itself it knows elements only by their positions. */
const ends = new WeakMap<object, readonly [previous: unknown, next: unknown]>();

/**
 * The one encoding of a lesson's changes: the server keeps the deltas, and every client reads them back.
 * The library patches in place, so it is only ever given copies.
 */
export const diffPatcher = {
  /** Nothing when the two are equal. */
  diff(previous: unknown, next: unknown): Delta {
    const delta = library.diff(toPlain(previous), toPlain(next));
    if (delta) ends.set(delta, [previous, next]);
    return delta;
  },

  /** Throws when the delta does not fit the value. */
  patch: <Value>(value: Value, delta: Delta): Value => apply(value, followRemovals(value, delta) as Delta),

  // Others may have changed the value since. These two keep their work, or throw where they can't tell it apart.

  repatch<Value>(value: Value, delta: Delta): Value {
    const [previous, next] = getEnds(delta);
    return step(value, delta, previous, next);
  },

  unpatch<Value>(value: Value, delta: Delta): Value {
    const [previous, next] = getEnds(delta);
    return step(value, reverse(delta) as Delta, next, previous);
  },
};

const getEnds = (delta: Delta) => (delta && ends.get(delta)) ?? [];

/** Where others have moved what the delta is about, it is their work that is made again, on the value that it leads to. */
function step<Value>(value: Value, delta: Delta, from: unknown = value, to?: unknown): Value {
  const isInPlace = !to || fits(toPlain(value), delta, from);
  return isInPlace ? apply(value, delta, from) : apply(to as Value, diffPatcher.diff(from, value), from);
}

function apply<Value>(value: Value, delta: Delta, origin?: unknown): Value {
  const copy = toPlain(value);
  if (!fits(copy, delta, origin)) throw new Error('The change does not fit the lesson');
  return library.patch(copy, toPlain(delta)) as Value;
}

const library = create({ objectHash: (item, index) => String(getElementId(item) ?? `$$index: ${index}`) });

const toPlain = <Value>(value: Value): Value => (value === undefined ? value : JSON.parse(JSON.stringify(value)));

import { create, type Delta } from 'jsondiffpatch';
import { isRecord } from '#/models/helpers/shapes';
import { fits, reverse } from './deltas';

/**
 * The one encoding of a lesson's changes: the server keeps the deltas, and every client reads them back.
 * The library patches in place, so it is only ever given copies.
 */
export const diffPatcher = {
  /** Nothing when the two are equal. */
  diff: (previous: unknown, next: unknown): Delta => library.diff(toPlain(previous), toPlain(next)),

  /** Throws when the delta does not fit the value. */
  patch<Value>(value: Value, delta: Delta): Value {
    if (!fits(value, delta)) throw new Error('The change does not fit the lesson');
    return library.patch(toPlain(value), toPlain(delta)) as Value;
  },

  unpatch: <Value>(value: Value, delta: Delta): Value => diffPatcher.patch(value, reverse(delta) as Delta),
};

/** An element with an id is followed when it moves. The others are matched by their position. */
const library = create({
  objectHash: (item, index) => String((isRecord(item) && (item._id || item.id)) || `$$index: ${index}`),
});

const toPlain = <Value>(value: Value): Value => (value === undefined ? value : JSON.parse(JSON.stringify(value)));

import { isDeepEqual, isMap } from '#/models/helpers/mergeDeep';
import type { Tip } from '../tip';
import { withFilesOf } from './tipFiles';

/**
 * What the author has changed here, on top of what was changed elsewhere meanwhile. `base` is the server's copy that the
 * local one was made from.
 */
export function rebaseTip(local: Tip, base: Tip, fetched: Tip): Tip {
  // A recording that was downloaded meanwhile is no change of the author's.
  const rebased = withFilesOf(local, rebase(local, withFilesOf(local, base), fetched) as Tip);
  return isDeepEqual(rebased, local) ? local : rebased;
}

/** Field by field. A list is one thing: the parts of a video or of a question belong together. */
function rebase(local: unknown, base: unknown, fetched: unknown): unknown {
  if (isDeepEqual(local, base)) return fetched;
  if (!isMap(local) || !isMap(base) || !isMap(fetched)) return local;
  const fields = Object.keys({ ...fetched, ...local }).map((key) => [key, rebase(local[key], base[key], fetched[key])]);
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

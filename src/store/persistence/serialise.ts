/*
 * Turns one slice into the text to be stored, after taking out tokens or, for `unsentWork`, the
 * outboxes of slices that are not persisted.
 */
import { filterMap, type Keyed } from '#/models/helpers/collections';
import type { UnsentWork } from '#/store/unsentWork';
import { isPersisted, type PersistenceConfig } from './config';
import { withoutSecrets } from './secrets';

export function serialise(name: string, slice: object, config: PersistenceConfig) {
  const storable =
    name === 'unsentWork' ? (slice as readonly UnsentWork[]).map(toStorable(config)) : withoutSecrets(name, slice);
  // A transform that returns null or undefined leaves the slice as `storable` has it.
  return JSON.stringify(config.transform?.in(storable, name) ?? storable);
}

/** Without what came out of slices that are not persisted. */
const toStorable = (config: PersistenceConfig) => (work: UnsentWork) => ({
  ...work,
  outboxes: filterMap(work.outboxes as Keyed<unknown>, (_, name) => isPersisted(config, name)),
});

import type { PersistenceConfig } from './config';
import { withoutSecrets } from './secrets';

export function serialise(name: string, slice: object, { transform }: PersistenceConfig) {
  const storable = withoutSecrets(name, slice);
  return JSON.stringify(transform?.in(storable, name) ?? storable);
}

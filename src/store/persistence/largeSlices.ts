import { captureException } from '#/platform/reporting/crashReports';
import { stateStorage } from '#/platform/storage/stateStorage';
import type { RootState, SliceName } from '#/store/types';
import { isPersisted, type PersistenceConfig } from './config';
import { serialise } from './serialise';

/**
 * Megabytes that change once a day, and that the server can bring back. Each has an entry of its own, so that an answer
 * to a question doesn't write them all again.
 */
const LARGE_SLICES = ['lessonsPrivate', 'lessonsActivity', 'tracks'] as const satisfies readonly SliceName[];

type Owned = Pick<Partial<RootState>, 'userProfile' | 'appContextNatif'>;

export const isLargeSlice = (name: string) => LARGE_SLICES.some((large) => large === name);

export function createLargeSliceWriter(config: PersistenceConfig) {
  const names = LARGE_SLICES.filter((name) => isPersisted(config, name));
  const written = new Map<SliceName, { slice: unknown; head: string }>();

  return async (state: RootState) => {
    const head = headOf(config, state);
    const write = async (name: SliceName) => {
      const slice = state[name];
      const last = written.get(name);
      if (last?.slice === slice && last.head === head) return;
      written.set(name, { slice, head });
      let json: string;
      try {
        json = serialise(name, slice, config);
      } catch (error) {
        // The slice stays as it was last written, and the storage is not at fault.
        return captureException(error);
      }
      try {
        await stateStorage.write(keyOf(config, name), `${head}"${name}":`, json, '}');
      } catch (error) {
        written.delete(name);
        throw error;
      }
    };
    await Promise.all(names.map(write));
  };
}

/** The texts that belong to the rest of the stored state. One that an interrupted write left to another user does not. */
export async function readLargeSlices(config: PersistenceConfig, stored: Owned): Promise<readonly string[]> {
  const names = LARGE_SLICES.filter((name) => isPersisted(config, name));
  const texts = await Promise.all(names.map((name) => stateStorage.read(keyOf(config, name))));
  return texts.filter((text) => text !== undefined).filter((text) => text.startsWith(headOf(config, stored)));
}

const keyOf = ({ key }: PersistenceConfig, name: SliceName) => `${key}-${name}`;

/** Who the slice belongs to, as far as the stored state tells. */
function headOf(config: PersistenceConfig, { userProfile, appContextNatif }: Owned) {
  const owner = [
    isPersisted(config, 'userProfile') && userProfile?._id,
    isPersisted(config, 'appContextNatif') && appContextNatif?._ownerMemberId,
  ];
  return `{"owner":${JSON.stringify(owner)},`;
}

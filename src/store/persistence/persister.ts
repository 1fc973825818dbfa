import { captureException } from '#/platform/reporting/crashReports';
import { stateStorage } from '#/platform/storage/stateStorage';
import { reportStorageFailure } from '#/store/storageFailures';
import type { RootState } from '#/store/types';
import { isPersisted, type PersistenceConfig } from './config';
import { createLargeSliceWriter, isLargeSlice } from './largeSlices';
import { createSecretsWriter } from './secrets';
import { serialise } from './serialise';

export type Persister = {
  /** Cheap enough for every action: the work is done when the throttle has run out. */
  update(state: RootState): void;
  /** Starts the write before it returns, so that it can be called while the page is being left. */
  flush(): Promise<void>;
};

/** Writes what has changed since its last success. When it fails, its next call tries again. */
export type StateWriter = (state: RootState) => Promise<void>;

export function createPersister(write: StateWriter, throttle: number): Persister {
  let pending: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (!pending) return;
    const state = pending;
    pending = undefined;
    await write(state).catch(reportStorageFailure);
  }

  return {
    flush,
    update(state) {
      pending = state;
      timer ??= setTimeout(flush, throttle);
    },
  };
}

export function createStateWriter(config: PersistenceConfig): StateWriter {
  const serialised = new Map<string, { slice: unknown; json: string }>();
  const writeSecrets = createSecretsWriter(config);
  const writeLargeSlices = createLargeSliceWriter(config);
  let isBehind = false;

  function serialiseChanges(state: RootState) {
    for (const [name, slice] of Object.entries(state)) {
      if (!isPersisted(config, name) || isLargeSlice(name) || serialised.get(name)?.slice === slice) continue;
      try {
        const json = serialise(name, slice, config);
        // A copy without its outbox is another object each time, and mostly the same text.
        if (json !== serialised.get(name)?.json) isBehind = true;
        serialised.set(name, { slice, json });
      } catch (error) {
        // The slice stays as it was last written; the others are still saved.
        captureException(error);
      }
    }
  }

  async function writeOthers() {
    if (!isBehind) return;
    isBehind = false;
    const slices = Array.from(serialised).flatMap(([name, { json }], n) => [`${n > 0 ? ',' : ''}"${name}":`, json]);
    try {
      await stateStorage.write(config.key, '{', ...slices, '}');
    } catch (error) {
      isBehind = true; // A full disk, most likely.
      throw error;
    }
  }

  return async (state) => {
    serialiseChanges(state);
    await Promise.all([writeOthers(), writeSecrets(state), writeLargeSlices(state)]);
  };
}

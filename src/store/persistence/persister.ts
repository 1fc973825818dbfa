import { isRecord } from '#/models/helpers/shapes';
import { captureException } from '#/platform/reporting/crashReports';
import { stateStorage } from '#/platform/storage/stateStorage';
import { reportStorageFailure } from '#/store/storageFailures';
import type { RootState } from '#/store/types';
import { isPersisted, type PersistenceConfig } from './config';
import { createSecretsWriter, withoutSecrets } from './secrets';

export type StoredState = Partial<RootState>;

export type Persister = {
  /** Cheap enough for every action: the work is done when the throttle has run out. */
  update(state: RootState): void;
  /** Starts the write before it returns, so that it can be called while the page is being left. */
  flush(): Promise<void>;
};

/** Fails when the entry is cut short or is not what a persister writes. */
export async function readStoredState(config: PersistenceConfig): Promise<StoredState | undefined> {
  const text = await stateStorage.read(config.key);
  if (!text) return undefined;
  const stored = parseWithoutQuoting(text);
  if (!isRecord(stored)) throw new Error('The stored state is damaged');
  const slices = Object.entries(stored).filter(([name]) => isPersisted(config, name));
  return Object.fromEntries(slices.map(([name, slice]) => [name, config.transform?.out(slice, name) ?? slice]));
}

export function createPersister(config: PersistenceConfig): Persister {
  const serialised = new Map<string, { slice: unknown; json: string }>();
  const writeSecrets = createSecretsWriter(config);
  let pending: RootState | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isBehind = false;

  function serialiseChanges(state: RootState) {
    for (const [name, slice] of Object.entries(state)) {
      if (!isPersisted(config, name) || serialised.get(name)?.slice === slice) continue;
      try {
        const storable = withoutSecrets(name, slice);
        serialised.set(name, { slice, json: JSON.stringify(config.transform?.in(storable, name) ?? storable) });
        isBehind = true;
      } catch (error) {
        // The slice stays as it was last written; the others are still saved.
        captureException(error);
      }
    }
  }

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (!pending) return;
    const state = pending;
    pending = undefined;

    serialiseChanges(state);
    if (!isBehind) return;
    isBehind = false;
    const text = `{${Array.from(serialised, ([name, { json }]) => `"${name}":${json}`).join(',')}}`;
    try {
      await Promise.all([stateStorage.write(config.key, text), writeSecrets(state)]);
    } catch (error) {
      reportStorageFailure(error);
      isBehind = true; // A full disk, most likely: the next change tries again.
    }
  }

  return {
    flush,
    update(state) {
      pending = state;
      timer ??= setTimeout(flush, config.throttle);
    },
  };
}

/** A parser's own error quotes the text, and that would put a learner's data into the crash report. */
function parseWithoutQuoting(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

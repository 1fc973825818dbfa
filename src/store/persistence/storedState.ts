import { defer, firstValueFrom, retry } from 'rxjs';
import { isRecord } from '#/models/helpers/shapes';
import { captureException } from '#/platform/reporting/crashReports';
import { stateStorage } from '#/platform/storage/stateStorage';
import type { RootState } from '#/store/types';
import { isPersisted, type PersistenceConfig } from './config';
import { readLargeSlices } from './largeSlices';

export type StoredState = Partial<RootState>;

const READ_RETRIES = { count: 2, delay: 150 };

/** Fails only when the storage does, several times. The entry may then hold anything, and must not be replaced. */
export async function readStoredState(config: PersistenceConfig): Promise<StoredState | undefined> {
  const text = await patiently(() => stateStorage.read(config.key));
  const stored = text ? await parseOrPutAside(text, config) : undefined;
  if (!stored) return undefined;
  const largeSlices = await patiently(() => readLargeSlices(config, stored));
  return Object.assign(stored, ...largeSlices.map((part) => parse(part, config)));
}

const patiently = <Result>(read: () => Promise<Result>) => firstValueFrom(defer(read).pipe(retry(READ_RETRIES)));

/** A text that is cut short, or is not what a persister writes, is copied to a key that nothing overwrites. */
export async function parseOrPutAside(text: string, config: PersistenceConfig): Promise<StoredState | undefined> {
  const stored = parse(text, config);
  if (stored) return stored;
  // Not the parser's own error: that quotes the text, and would put a learner's data into the crash report.
  captureException(new Error('The stored state is damaged'));
  await putAside(text, config);
  return undefined;
}

/** For a text of which a part can't be restored: the next write would replace the only copy. */
export async function putStoredStateAside(config: PersistenceConfig) {
  const text = await stateStorage.read(config.key);
  if (text) await putAside(text, config);
}

const putAside = (text: string, { key }: PersistenceConfig) =>
  stateStorage.write(`${key}-damaged-${Date.now()}`, withoutTokens(text));

/** No logout clears the copy. */
const withoutTokens = (text: string) => text.replace(/("(?:token|mergeToken)":")[^"]*/g, '$1');

function parse(text: string, config: PersistenceConfig): StoredState | undefined {
  try {
    const stored: unknown = JSON.parse(text);
    if (!isRecord(stored)) return undefined;
    const slices = Object.entries(stored).filter(([name]) => isPersisted(config, name));
    return Object.fromEntries(slices.map(([name, slice]) => [name, config.transform?.out(slice, name) ?? slice]));
  } catch {
    return undefined;
  }
}

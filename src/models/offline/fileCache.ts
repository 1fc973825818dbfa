import type { Id } from '#/models/types';
import { filterMap, isEmpty, type Keyed, omitKeys } from '../helpers/collections';
import type { DownloadedFile, OfflineFile, OfflineFiles, QueueEntry, RestoredFile } from './offlineFile';

/** What is on the device and what waits to be fetched, all by remote address. An address is in one place only. */
export type FileCache = {
  readonly files: OfflineFiles;
  /** Never to be fetched again: the server lacks them, or their copy was broken. */
  readonly filesInError: Keyed<true>;
  readonly filesToDownload: Keyed<QueueEntry>;
  readonly priorityFilesToDownload: Keyed<QueueEntry>;
  /** The megabytes that count against the limit. */
  readonly cacheSizeUsed: number;
};

/** Queues what is not on the device yet. A file that is there takes the entry's priority and learns its owners. */
export function enqueue(cache: FileCache, entries: readonly QueueEntry[]): FileCache {
  const files: Record<string, OfflineFile> = {};
  const ordinary: Record<string, QueueEntry> = {};
  const priority: Record<string, QueueEntry> = {};
  const promoted: string[] = [];

  for (const [url, entry] of mergeByAddress(entries)) {
    if (cache.filesInError[url]) continue;
    const file = cache.files[url];
    const inPriority = cache.priorityFilesToDownload[url];
    const known = file ?? inPriority ?? cache.filesToDownload[url];
    const ids = known ? union(known.ids, entry.ids) : entry.ids;
    const hasNewOwner = ids !== known?.ids;

    if (file) {
      const isPriority = Boolean(entry.priority);
      if (hasNewOwner || file.priority !== isPriority) files[url] = { ...file, ids, priority: isPriority };
    } else if (inPriority) {
      if (hasNewOwner) priority[url] = { ...inPriority, ids };
    } else if (entry.priority) {
      priority[url] = { ...entry, ids };
      promoted.push(url);
    } else if (hasNewOwner || entry.fileExtension !== known?.fileExtension) {
      ordinary[url] = ids === entry.ids ? entry : { ...entry, ids };
    }
  }

  return change(cache, {
    ...withRecords(cache, files),
    filesToDownload: withEntries(omitKeys(cache.filesToDownload, promoted), ordinary),
    priorityFilesToDownload: withEntries(cache.priorityFilesToDownload, priority),
  });
}

export function storeFiles(cache: FileCache, downloads: readonly DownloadedFile[], date: number): FileCache {
  if (downloads.length === 0) return cache;
  const files = { ...cache.files };
  let used = cache.cacheSizeUsed;

  for (const { fileUrl, size, localFileName, fileExtension, ids, priority } of downloads) {
    const earlier = files[fileUrl];
    const inPriority = cache.priorityFilesToDownload[fileUrl];
    // Other owners may have asked for the address while it was being fetched.
    const known = earlier ?? inPriority ?? cache.filesToDownload[fileUrl];
    const file = {
      fileUrl,
      size,
      localFileName,
      fileExtension,
      date,
      priority: Boolean(priority || inPriority),
      ids: union(ids, known?.ids ?? []),
    };
    files[fileUrl] = file;
    used += countedSize(file) - countedSize(earlier);
  }

  const urls = downloads.map(({ fileUrl }) => fileUrl);
  return { ...dequeue(cache, urls), files, cacheSizeUsed: Math.max(used, 0) };
}

export function removeRecords(cache: FileCache, urls: readonly string[]): FileCache {
  const freed = [...new Set(urls)].reduce((total, url) => total + countedSize(cache.files[url]), 0);
  return change(cache, {
    files: omitKeys(cache.files, urls),
    cacheSizeUsed: Math.max(cache.cacheSizeUsed - freed, 0),
  });
}

/** Evicted files wait for room, each in the queue that it came from. */
export function requeue(cache: FileCache, urls: readonly string[]): FileCache {
  const evicted = urls.flatMap((url) => cache.files[url] ?? []);
  const entries = evicted.map(({ fileUrl, fileExtension, ids, priority }) => ({
    fileUrl,
    fileExtension,
    ids,
    priority,
  }));
  return enqueue(removeRecords(cache, urls), entries);
}

export function markInError(cache: FileCache, urls: readonly string[]): FileCache {
  const marks = urls.filter((url) => !cache.filesInError[url]).map((url) => [url, true] as const);
  return change(dequeue(cache, urls), { filesInError: withEntries(cache.filesInError, Object.fromEntries(marks)) });
}

export function setPriority(cache: FileCache, urls: readonly string[], priority: boolean): FileCache {
  const changed: Record<string, OfflineFile> = {};
  for (const url of urls) {
    const file = cache.files[url];
    if (file && file.priority !== priority) changed[url] = { ...file, priority };
  }
  return change(cache, withRecords(cache, changed));
}

/** The queues may have been rebuilt before the records arrive: what turns out to be on the device leaves them. */
export function restoreRecords(cache: FileCache, rows: readonly RestoredFile[]): FileCache {
  const restored = Object.fromEntries(rows.map(({ url, ...row }) => [url, { ...row, fileUrl: url }]));
  const files = filterMap(
    restored,
    ({ localFileName }, url) => localFileName && !localFileName.includes('/') && !cache.filesInError[url],
  );
  const cacheSizeUsed = Object.values(files).reduce((total, file) => total + countedSize(file), 0);
  return { ...dequeue(cache, Object.keys(files)), files, cacheSizeUsed };
}

const countedSize = (file: OfflineFile | undefined) => (file && !file.priority ? file.size : 0);

/** A file starts or stops counting against the limit as it loses or gains its priority. */
function withRecords(cache: FileCache, records: OfflineFiles) {
  const growth = Object.entries(records).reduce(
    (total, [url, file]) => total + countedSize(file) - countedSize(cache.files[url]),
    0,
  );
  return { files: withEntries(cache.files, records), cacheSizeUsed: Math.max(cache.cacheSizeUsed + growth, 0) };
}

const dequeue = (cache: FileCache, urls: readonly string[]) =>
  change(cache, {
    filesToDownload: omitKeys(cache.filesToDownload, urls),
    priorityFilesToDownload: omitKeys(cache.priorityFilesToDownload, urls),
  });

/** One entry for each address, with all its owners; a priority one when any of them asks for that. */
function mergeByAddress(entries: readonly QueueEntry[]): Map<string, QueueEntry> {
  const merged = new Map<string, QueueEntry>();
  const sharedBy = new Map<string, Set<Id>>();

  for (const entry of entries) {
    const earlier = merged.get(entry.fileUrl);
    if (earlier && earlier.ids !== entry.ids) {
      const owners = sharedBy.get(entry.fileUrl) ?? new Set(earlier.ids);
      for (const id of entry.ids) owners.add(id);
      sharedBy.set(entry.fileUrl, owners);
    }
    if (!earlier?.priority) merged.set(entry.fileUrl, entry);
  }

  for (const [url, owners] of sharedBy) {
    const entry = merged.get(url);
    if (entry) merged.set(url, { ...entry, ids: [...owners] });
  }
  return merged;
}

/** `ids` itself when it has them all. */
function union(ids: readonly Id[], more: readonly Id[]): readonly Id[] {
  if (more.length === 1 && more[0] === ids[0]) return ids;
  const all = new Set([...ids, ...more]);
  return all.size === ids.length ? ids : [...all];
}

function withEntries<T>(map: Keyed<T>, entries: Keyed<T>): Keyed<T> {
  if (isEmpty(entries)) return map;
  return isEmpty(map) ? entries : { ...map, ...entries };
}

/** The cache itself when the fields are what they were. */
function change(cache: FileCache, fields: Partial<FileCache>): FileCache {
  const isSame = Object.entries(fields).every(([name, value]) => Reflect.get(cache, name) === value);
  return isSame ? cache : { ...cache, ...fields };
}

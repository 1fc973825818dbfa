import type { Id } from '#/models/types';
import type { Keyed } from '../helpers/collections';

/** An address that waits to be downloaded. */
export type QueueEntry = {
  readonly fileUrl: string;
  /** A guess, until the answer tells the real type. */
  readonly fileExtension: string;
  /** The lessons, tracks, designs, users and avatars that use the file. */
  readonly ids: readonly Id[];
  /** A priority file is fetched first, does not count against the cache's limit, and is not evicted for it. */
  readonly priority?: boolean;
};

/** The local copy of an address. */
export type OfflineFile = QueueEntry & {
  /** A name inside `OFFLINE_FOLDER`, never a path: iOS moves that folder with every update of the app. */
  readonly localFileName: string;
  /** Megabytes. */
  readonly size: number;
  readonly priority: boolean;
  /** When it was stored, in milliseconds since 1970. */
  readonly date: number;
};

export type DownloadedFile = QueueEntry & Pick<OfflineFile, 'localFileName' | 'size'>;

/** A record as the database gives it back. */
export type RestoredFile = Omit<OfflineFile, 'fileUrl'> & { readonly url: string };

/** By remote address. */
export type OfflineFiles = Keyed<OfflineFile>;

/** Where a package was unpacked, relative to `CACHE_DIR`. */
export type UnzipData = { readonly dir: string };

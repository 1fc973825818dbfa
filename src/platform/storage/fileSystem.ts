/**
 * Paths are absolute and written as in an address ("%20" for a blank), with or without "file://".
 * The folders are given without it, and without a final slash.
 */
export type FileSystemService = {
  /** False in a browser, where nothing exists and nothing can be moved. */
  readonly isAvailable: boolean;
  readonly documentFolder: string;
  /** The system may empty it when the disk runs full. */
  readonly cacheFolder: string;
  exists(path: string): Promise<boolean>;
  /** Deletes a file, or a folder with all that it holds. Fails when there is neither. */
  delete(path: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  list(folder: string): Promise<readonly { readonly name: string; readonly isFolder: boolean }[]>;
  /** The file's first bytes: enough to tell its format. */
  readStart(path: string): Promise<Uint8Array>;
  /**
   * Streams the answer's body into the file, whatever its status, and makes the folder if need be.
   * Fails when no whole answer comes.
   */
  download(url: string, path: string, onProgress?: (fraction: number) => void): Promise<DownloadAnswer | undefined>;
  /**
   * Sends the file by PUT, also once the app has been left. Fails only when no answer comes.
   * In a browser, the path is a "data:" or "blob:" address.
   */
  upload(
    path: string,
    url: string,
    headers: Record<string, string>,
    watch?: UploadWatch,
  ): Promise<{ readonly status: number }>;
  /** Never writes outside `folder`: an entry that leads out of it fails the archive, and links are left out. */
  unzip(archive: string, folder: string, nameCharset?: 'CP437', onProgress?: (fraction: number) => void): Promise<void>;
};

type UploadWatch = {
  readonly onProgress?: (fraction: number) => void;
  /** Ends the upload, which then fails. */
  readonly signal?: AbortSignal;
};

export type DownloadAnswer = { readonly status: number; readonly headers: Readonly<Record<string, string>> };

export declare const fileSystem: FileSystemService;

/** Paths are absolute, with or without "file://". The folders are given without it, and without a final slash. */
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
};

export declare const fileSystem: FileSystemService;

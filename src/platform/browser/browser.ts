/** The page, its address and its cookies. */
export type BrowserService = {
  /** The page's path and query. */
  getAddress(): string;
  /** Rewrites the current history entry, and adds none. */
  replaceAddress(pathAndQuery: string): void;
  /** Reloads the page if an update has replaced it, and with it the files that it still asks for. */
  reloadIfReplaced(): Promise<void>;
  readCookie(name: string): string | undefined;
  /** Without a lifetime, it ends when the browser is closed. */
  writeCookie(name: string, value: string, lifetimeMs?: number): void;
  deleteCookie(name: string): void;
};

/** Absent on a device. */
export declare const browser: BrowserService | undefined;

/** The address bar and the cookies. */
export type BrowserService = {
  /** The page's path and query. */
  getAddress(): string;
  /** Rewrites the current history entry, and adds none. */
  replaceAddress(pathAndQuery: string): void;
  readCookie(name: string): string | undefined;
  /** Without a lifetime, it ends when the browser is closed. */
  writeCookie(name: string, value: string, lifetimeMs?: number): void;
  deleteCookie(name: string): void;
};

/** Absent on a device. */
export declare const browser: BrowserService | undefined;

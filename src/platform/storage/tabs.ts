/** This page among the others that share its storage. It has an entry of its own, which is safe while the page lives. */
export type Tab = {
  /** Without a text, the entry is removed. The write has started by the time this returns. */
  write(text: string | undefined): Promise<void>;
  /** The keys of the entries whose tabs are gone. */
  listLeftBehind(): Promise<string[]>;
  /**
   * Hands such an entry to this tab alone, unless another was quicker. If `take` succeeds, what it gives back stays
   * there, or else nothing.
   */
  takeOver(key: string, take: (text: string) => Promise<string | undefined>): Promise<void>;
  /** Somebody may be looking at the page. */
  isSeen(): boolean;
  /** No other page shares the storage just now. */
  isAlone(): Promise<boolean>;
  tell(news: TabNews): void;
  /** Hears what the other tabs tell. */
  onNews(listener: (news: TabNews) => void): void;
};

export type TabNews = 'signed-in' | 'signed-out';

/** Gives nothing on a phone, and in a browser that has no locks to tell a living tab from a closed one. */
export type JoinTabs = () => Promise<Tab | undefined>;

export declare const joinTabs: JoinTabs;

export type SharedItem = { readonly data?: string; readonly mimeType?: string };

/** What other apps share with this one. A browser is no target of a share menu. */
export type ShareMenuService = {
  /** Hands over the item that is waiting, if any, and then each new one: every item once. The result stops it. */
  onShare(listener: (item: SharedItem) => void): () => void;
};

export declare const shareMenu: ShareMenuService | undefined;

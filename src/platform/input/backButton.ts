/** Android's back button; in a browser, its own and the Escape key. */
export type BackButtonService = {
  /** The newest listener hears a press first, and keeps it from the others by answering true. */
  listen(listener: () => boolean): () => void;
};

export declare const backButton: BackButtonService;

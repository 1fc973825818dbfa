export type BackPress = 'back' | 'escape';

/** Android's back button; in a browser, its own and the Escape key. */
export type BackButtonService = {
  /** The newest listener hears a press first, and keeps it from the others by answering true. */
  listen(listener: (press: BackPress) => boolean): () => void;
  /** Lets a browser's button be heard on the page that the app was opened at, from where it would leave the app. */
  hold(): void;
};

export declare const backButton: BackButtonService;

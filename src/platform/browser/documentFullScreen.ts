/** The browser's own full-screen mode. On a device there is none, and nothing here does anything. */
export type DocumentFullScreenService = {
  readonly isEnabled: boolean;
  /** Works only within a press. */
  request(): void;
  exit(): void;
  toggle(): void;
  /** Also when the user leaves it by the browser's means. The result stops listening. */
  onExit(listener: () => void): () => void;
};

export declare const documentFullScreen: DocumentFullScreenService;

/** Each function returns the one that stops its listener. */
export type AppLifecycleService = {
  /** "active", "background" or, on ios, "inactive". A page that has lost the focus counts as in the background. */
  onStateChange(listener: (state: string) => void): () => void;
  /** The device has turned, or the window has come to rest at a new size. */
  onWindowChange(listener: () => void): () => void;
};

export declare const appLifecycle: AppLifecycleService;

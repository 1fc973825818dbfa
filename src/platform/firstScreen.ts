let announce: () => void;

/** Settles once the first screen stands: the moment for downloads that must not delay it. */
export const firstScreenShown = new Promise<void>((resolve) => {
  announce = resolve;
});

export const markFirstScreenShown = () => announce();

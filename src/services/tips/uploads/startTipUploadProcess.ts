import type { Thunk } from '#/store/types';

/** Placeholder: it sends nothing yet. */
export const startTipUploadProcess = (): Thunk => () => {};

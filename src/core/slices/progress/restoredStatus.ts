import type { LoadingStatus } from '#/models/types';

/** A request that was under way when the app stopped will never end. */
export const restoredStatus = (stored: LoadingStatus | undefined): LoadingStatus =>
  !stored || stored === 'loading' ? null : stored;

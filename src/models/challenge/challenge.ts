/** A timed challenge under way. Both are milliseconds; `start` counts from the epoch. */
export type IChallenge = { readonly duration: number; readonly start: number };

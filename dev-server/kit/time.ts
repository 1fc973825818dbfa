const DAY_MS = 24 * 60 * 60 * 1000;

let lastStamp = 0;

/** The time of a change. No two are equal, so that a fetch "since" one of them misses nothing. */
export function now() {
  lastStamp = Math.max(Date.now(), lastStamp + 1);
  return new Date(lastStamp).toISOString();
}

export const daysAgo = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

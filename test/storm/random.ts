import { createHash } from 'node:crypto';

export type Random = ReturnType<typeof createRandom>;

/** The same seed gives the same draws. */
export function createRandom(seed: string) {
  let draws = 0;
  const next = () => createHash('sha1').update(`${seed}:${draws++}`).digest().readUInt32BE() / 2 ** 32;
  const below = (limit: number) => Math.floor(next() * limit);

  return {
    below,
    chance: (probability: number) => next() < probability,
    pick: <T>(values: readonly T[]) => values[below(values.length)]!,
    /** One of the last three: those are the likeliest to be under way. */
    pickRecent: <T>(values: readonly T[]) => values.at(-1 - below(Math.min(3, values.length))),
  };
}

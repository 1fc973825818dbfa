import type { Join } from '#/models/helpers/joins';
import { createRandom, type Random } from './storm/random';

/** Copies meet in any order, in any grouping and more than once: it must not show. */
export function expectJoinLaws<T>(join: Join<T>, makeCopy: (random: Random) => T) {
  for (let seed = 0; seed < 400; seed++) {
    const random = createRandom(`copies ${seed}`);
    const [a, b, c] = [makeCopy(random), makeCopy(random), makeCopy(random)];
    const joined = join(a, b);

    expect([seed, join(b, a)]).toEqual([seed, joined]);
    expect([seed, join(a, join(b, c))]).toEqual([seed, join(joined, c)]);
    expect(join(a, a)).toBe(a);
    expect(join(joined, b)).toBe(joined);
  }
}

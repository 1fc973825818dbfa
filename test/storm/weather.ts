import type { Fault, Trouble } from '#dev-server/kit/trouble';
import type { Random } from './random';

/** No 404 and no 410: a server that says so of a post which it still has cannot be told from an honest one. */
const PASSING_REFUSALS = [400, 403, 409, 422, 429, 500, 500, 502, 503, 504];
/** Nor a 403 of a favourite, which ends it too. */
const PASSING_FAVORITE_REFUSALS = PASSING_REFUSALS.filter((status) => status !== 403);

const SPELLS = ['rough', 'rough', 'rough', 'slow', 'slow', 'offline', 'deaf'] as const;

/** Troubles every request, until it is cleared. */
export function startWeather(trouble: Trouble, random: Random) {
  let spell: (typeof SPELLS)[number] = 'rough';

  const clear = trouble.decide(({ method, path }): Fault | undefined => {
    // A list is a long answer: on a slow network, the confirmation of a later change overtakes it.
    const late = { answerDelayMs: 1 + random.below(method === 'GET' ? 400 : 40) };
    switch (spell) {
      case 'offline':
        return { drop: 'request' };
      case 'deaf':
        return { drop: 'answer' };
      case 'slow':
        return late;
      case 'rough':
        if (random.chance(0.5)) return undefined;
        return random.pick<Fault>([
          late,
          { delayMs: random.below(60) },
          { drop: 'answer' },
          { drop: 'request' },
          { status: random.pick(path.includes('playlist') ? PASSING_FAVORITE_REFUSALS : PASSING_REFUSALS) },
        ]);
    }
  });

  return {
    clear,
    turn() {
      spell = random.pick(SPELLS);
    },
  };
}

export const PASSWORD_VARIATIONS = { digits: /\d/, lower: /[a-z]/, upper: /[A-Z]/, nonWords: /\W/ };

type Scoring = {
  readonly pass: string;
  readonly minLength: number;
  readonly limit: number;
  readonly variations: Readonly<Record<string, RegExp>>;
};

/** Rewards variety: a character is worth less each time it comes back. It only informs, and never refuses a password. */
export function scorePassword({ pass, minLength, limit, variations }: Scoring) {
  if (!pass || pass.length < minLength) return 0;

  const occurrences = new Map<string, number>();
  let score = 0;
  for (const unit of pass.split('')) {
    const count = (occurrences.get(unit) ?? 0) + 1;
    occurrences.set(unit, count);
    score += 5 / count;
  }
  const classes = Object.values(variations).filter((variation) => variation.test(pass)).length;
  return limitValue({ value: score + 10 * (classes - 1), minValue: 0, maxValue: limit });
}

export function limitValue({ value, minValue, maxValue }: { value: unknown; minValue: number; maxValue: number }) {
  const whole = Number.parseInt(String(value), 10) || 0;
  return Math.min(Math.max(whole, minValue), maxValue);
}

/** The level, weakest first, that a score from 0 to 100 reaches. Only 100 reaches the last. */
export const calculateLevel = <Level>(score: number, levels: readonly [Level, ...Level[]]) =>
  levels[Math.floor(((levels.length - 1) * score) / 100)] ?? levels[0];

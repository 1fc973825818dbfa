/** 1 is ascending. */
export type Direction = 1 | -1;

/** Texts are compared as words, whatever their case; all else by size. Equal rows keep their order. */
export function sortRows<Row>(
  rows: readonly Row[],
  key: keyof Row,
  direction: Direction,
  compare = compareValues,
): readonly Row[] {
  return [...rows].sort((a, b) => direction * compare(a[key], b[key]));
}

/** Texts that begin with a number, such as "9%" and "3 / 10", are compared by that number. */
export function compareFigures(a: unknown, b: unknown) {
  const difference = Number.parseFloat(String(a)) - Number.parseFloat(String(b));
  return Number.isFinite(difference) ? difference : compareValues(a, b);
}

const collator = new Intl.Collator(undefined, { sensitivity: 'accent' });

function compareValues(a: unknown, b: unknown) {
  if (typeof a === 'string' && typeof b === 'string') return collator.compare(a, b);
  return Number(a) - Number(b) || 0;
}

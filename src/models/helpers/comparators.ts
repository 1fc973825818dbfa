import { type DateValue, toTime } from './dates';
import { isFiniteNumber } from './numbers';
import { tidyText } from './search';

export type SortDirection = 'ASC' | 'DESC';

// `localeCompare` would set up a collator of its own for every comparison. Letter case is left to it: "I" is the capital
// of "ı" in Turkish.
const collator = new Intl.Collator(undefined, { sensitivity: 'accent' });

export function alphabeticStringComparator({
  string1,
  string2,
  sortDirection = 'ASC',
}: {
  string1: string | null | undefined;
  string2: string | null | undefined;
  sortDirection?: SortDirection;
}): number {
  return compareTexts(tidyText(string1), tidyText(string2), sortDirection);
}

/** The order of `alphabeticStringComparator`, reading each text only once: the one to use on long lists. */
export function sortByText<T>(
  list: readonly T[],
  getText: (element: T) => string | null | undefined,
  sortDirection: SortDirection = 'ASC',
): T[] {
  return list
    .map((element) => ({ element, text: tidyText(getText(element)) }))
    .sort((a, b) => compareTexts(a.text, b.text, sortDirection))
    .map(({ element }) => element);
}

/** Newest first by default. Missing dates come last in both directions. */
export function dateComparator({
  date1,
  date2,
  sortDirection,
}: {
  date1: DateValue | null | undefined;
  date2: DateValue | null | undefined;
  sortDirection?: SortDirection;
}): number {
  return numberComparator({ number1: toTime(date1), number2: toTime(date2), sortDirection });
}

/** Largest first by default. What is no finite number comes last in both directions. */
export function numberComparator({
  number1,
  number2,
  sortDirection = 'DESC',
}: {
  number1: number | null | undefined;
  number2: number | null | undefined;
  sortDirection?: SortDirection;
}): number {
  if (!isFiniteNumber(number1)) return 1;
  if (!isFiniteNumber(number2)) return -1;
  return sortDirection === 'ASC' ? number1 - number2 : number2 - number1;
}

/** The order of `numberComparator`, reading each number only once. With `toTime` it sorts by date. */
export function sortByNumber<T>(
  list: readonly T[],
  getNumber: (element: T) => number | null | undefined,
  sortDirection: SortDirection = 'DESC',
): T[] {
  const sign = sortDirection === 'ASC' ? 1 : -1;
  return list
    .map((element) => {
      const number = getNumber(element);
      return { element, rank: isFiniteNumber(number) ? sign * number : Number.MAX_VALUE };
    })
    .sort((a, b) => a.rank - b.rank)
    .map(({ element }) => element);
}

function compareTexts(a: string, b: string, sortDirection: SortDirection): number {
  return sortDirection === 'ASC' ? collator.compare(a, b) : collator.compare(b, a);
}

const UNITS = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'k'],
  [1, ''],
] as const;

/** 1234 is "1.2k". It never rounds up: 999999 is "999k". */
export function formatNumberWithUnits({ num }: { num: number | null | undefined }): string {
  if (!isFiniteNumber(num)) return '0';
  const unit = UNITS.find(([size]) => num >= size);
  if (!unit) return '0';
  const [size, letter] = unit;
  return `${num < 100 * size ? Math.floor((num * 10) / size) / 10 : Math.floor(num / size)}${letter}`;
}

/** 1234567.891 is "1 234 567.891". */
export function formatNumberWithSpaces(number: number): string {
  return String(number).replace(/\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ' '));
}

/** The nearest multiple of `step`. A half goes up unless `strict`; a negative number always moves toward 0. */
export function roundInteger(n: number, step: number, strict = false): number {
  const rest = n % step;
  const goesUp = strict ? rest > step / 2 : rest >= step / 2;
  return goesUp ? n + (step - rest) : n - rest;
}

/** What is no finite number counts as 0. */
export function sum(a: number | null | undefined, b: number | null | undefined): number {
  return (isFiniteNumber(a) ? a : 0) + (isFiniteNumber(b) ? b : 0);
}

export function sumBy<T>(list: readonly T[] | null | undefined, getValue: (item: T) => number): number {
  return list?.reduce((total, item) => total + getValue(item), 0) ?? 0;
}

const DECIMAL_OR_BLANK = /^\s*([+-]?(\d+(\.\d*)?|\.\d+)(e[+-]?\d+)?\s*)?$/i;

export function getSafeNumber(value: unknown, fallback = 0): number {
  const isReadable =
    typeof value === 'string'
      ? DECIMAL_OR_BLANK.test(value)
      : typeof value === 'number' || typeof value === 'boolean' || value === null;
  return isReadable && Number.isFinite(Number(value)) ? Number(value) : fallback;
}

export function shortenNumber(number: number): string {
  return formatNumberWithUnits({ num: Math.round(number) });
}

export function shortenBigDecimal(number: number): string {
  return number < 1 ? '< 1' : shortenNumber(number);
}

export function isFiniteNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

/** From 0 up to, but without, `length`. */
export const createNumberArray = (length = 0) => Array.from({ length }, (_, index) => index);

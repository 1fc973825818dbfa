export type Figure = {
  readonly name: string;
  readonly value: number;
  /** The value must not be above it. */
  readonly goal: number;
  readonly unit: 'ms' | 'KB' | '×';
  /** What the value was worked out from. */
  readonly detail?: string;
};

export const median = (values: readonly number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** One after another, so that the runs do not slow each other. */
export async function repeatedly<Result>(times: number, run: () => Promise<Result>) {
  const results: Result[] = [];
  while (results.length < times) results.push(await run());
  return results;
}

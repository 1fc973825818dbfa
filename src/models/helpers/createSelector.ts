import { memoize } from './memo';

/**
 * A selector whose result is computed again only when one of its inputs gives another value.
 *
 * ```ts
 * const getLessonsOfTrack = createSelector(
 *   [getAllLessons, (_: RootState, trackId: Id) => trackId],
 *   (lessons, trackId) => lessons.filter(…),
 * );
 * ```
 *
 * It remembers a result for each tuple of input values, so all the rows of a list can share one selector.
 */
export function createSelector<const Inputs extends readonly Input[], Result>(
  inputs: Inputs,
  combine: (...values: ValuesOf<Inputs>) => Result,
): (...args: ArgumentsOf<Inputs>) => Result;
export function createSelector(
  inputs: readonly ((...args: unknown[]) => unknown)[],
  combine: (...values: unknown[]) => unknown,
) {
  const combineOnce = memoize(combine);
  return (...args: unknown[]) => combineOnce(...inputs.map((input) => input(...args)));
}

type Input = (...args: never) => unknown;

type ValuesOf<Inputs extends readonly Input[]> = {
  -readonly [Index in keyof Inputs]: Inputs[Index] extends (...args: never) => infer Value ? Value : never;
};

/** The arguments that satisfy every input at once. */
type ArgumentsOf<Inputs> = Inputs extends readonly [(...args: infer First) => unknown, ...infer Rest]
  ? Both<First, ArgumentsOf<Rest>>
  : [];

type Both<A extends unknown[], B extends unknown[]> = A extends []
  ? B
  : B extends []
    ? A
    : [[], []] extends [A, B]
      ? [(A[0] & B[0])?, ...Both<Tail<A>, Tail<B>>]
      : [A[0] & B[0], ...Both<Tail<A>, Tail<B>>];

type Tail<List extends unknown[]> = List extends [unknown?, ...infer Rest] ? Rest : [];

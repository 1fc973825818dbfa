/**
 * A check for data from outside, such as the `accepts` of a request. It names what reducers rely on and what is drawn:
 *
 *     listOf(recordWith({ _id: isText, title: isTranslated, likes: orLeftOut(isNumber) }))
 */
export type Shape = {
  (value: unknown): boolean;
  /** Takes out of a value that fails the check what it can do without. What is left may still fail. */
  readonly salvage?: (value: unknown) => unknown;
};

/** The value without its bad parts, or nothing when it is of no use even so. */
export function admit<Value>(shape: Shape, value: Value): { value: Value; isWhole: boolean } | undefined {
  if (shape(value)) return { value, isWhole: true };
  const rest = salvaged(shape, value);
  return shape(rest) ? { value: rest as Value, isWhole: hasAllOf(rest, value) } : undefined;
}

export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isText = (value: unknown): value is string => typeof value === 'string';

/** Old records hold some numbers as text, which is read. */
export const isNumber: Shape = shapeOf(Number.isFinite, (value) =>
  isText(value) && value.trim() ? Number(value) : value,
);

export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';

export const hasId: Shape = (value) => isRecord(value) && isText(value._id);

export function recordWith(fields: Readonly<Record<string, Shape>>): Shape {
  const checks = Object.entries(fields);
  return shapeOf(
    (value) => isRecord(value) && checks.every(([name, check]) => check(value[name])),
    (value) => {
      if (!isRecord(value)) return value;
      const record = { ...value };
      for (const [name, check] of checks) {
        record[name] = salvaged(check, value[name]);
        if (record[name] === undefined) delete record[name];
      }
      return record;
    },
  );
}

/** A bad item costs only itself. A list in which nothing even has an id is some other list, not an empty one. */
export const listOf = (item: Shape): Shape =>
  shapeOf(wholeListOf(item), (value) => {
    if (!Array.isArray(value)) return value;
    const good = value.map((each) => salvaged(item, each)).filter((each) => item(each));
    return good.length > 0 || value.some(hasId) ? good : value;
  });

/** For items that would mean something else with one missing: the chapters of a lesson, the answers of an attempt. */
export const wholeListOf = (item: Shape): Shape =>
  shapeOf(
    (value) => Array.isArray(value) && value.every((each) => item(each)),
    (value) => (Array.isArray(value) ? value.map((each) => salvaged(item, each)) : value),
  );

/** Values under any keys, such as ids. A bad one costs only itself, as long as a good one is left. */
export const recordOf = (item: Shape): Shape =>
  shapeOf(
    (value) => isRecord(value) && Object.values(value).every((each) => item(each)),
    (value) => {
      if (!isRecord(value)) return value;
      const entries = Object.entries(value).map(([key, each]) => [key, salvaged(item, each)] as const);
      const good = entries.filter(([, each]) => item(each));
      return good.length > 0 ? Object.fromEntries(good) : value;
    },
  );

/** May be missing; if it is there and wrong, its record is bad. */
export const optional = (shape: Shape): Shape =>
  shapeOf(
    (value) => value === undefined || value === null || shape(value),
    (value) => salvaged(shape, value),
  );

/** May be missing; if it is there and wrong, its record does without it. */
export const orLeftOut = (shape: Shape): Shape => shapeOf(optional(shape), (value) => admit(shape, value)?.value);

export const either = (first: Shape, second: Shape): Shape =>
  shapeOf(
    (value) => first(value) || second(value),
    (value) => (admit(first, value) ?? admit(second, value) ?? { value }).value,
  );

/** The platform's usual list: `{ results: [{ _id }, …] }`. */
export const resultsWithIds = recordWith({ results: listOf(hasId) });

/** Some lists come under `results` or bare. */
export type ResultsOrList<Item> = readonly Item[] | { readonly results?: readonly Item[] };

export const resultsOrListOf = (item: Shape) => either(listOf(item), recordWith({ results: optional(listOf(item)) }));

export const resultsOf = <Item>(answer: ResultsOrList<Item> | null | undefined): readonly Item[] =>
  (answer && (Array.isArray(answer) ? answer : (answer as { results?: readonly Item[] }).results)) ?? [];

/** A text, by itself or by language. */
export const isTranslated = either(isText, recordOf(optional(isText)));

function shapeOf(check: (value: unknown) => boolean, salvage: (value: unknown) => unknown): Shape {
  return Object.assign((value: unknown) => check(value), { salvage });
}

/** Nothing is lost where a number was read. */
function hasAllOf(rest: unknown, value: unknown): boolean {
  if (rest === value || (isText(value) && isNumber(rest))) return true;
  if (typeof rest !== 'object' || typeof value !== 'object' || !rest || !value) return false;
  return Object.entries(value).every(([key, part]) => hasAllOf(Reflect.get(rest, key), part));
}

function salvaged(shape: Shape, value: unknown) {
  return !shape.salvage || shape(value) ? value : shape.salvage(value);
}

export interface MemoOptions {
  /** Milliseconds after which a result is computed afresh. */
  maxAge?: number;
  /** How many leading arguments make the key. All of them by default. */
  length?: number;
}

const DEFAULT_MAX_AGE = Number.parseInt(process.env.EXPO_PUBLIC_MEMO_MAX_AGE ?? '', 10) || undefined;

let isCaching = true;

/**
 * Keeps one result for each tuple of arguments, compared by identity.
 *
 * Objects are held weakly, so a result goes when a record it was made from does. Texts and numbers
 * are held for as long as the objects before them live: never pass a token, and round a clock first.
 * An options object written at the call is a new key every time, and so is the index that `map` adds.
 */
export function memo<Args extends unknown[], Result>(
  compute: (...args: Args) => Result,
  options?: MemoOptions,
): (...args: Args) => Result {
  return isCaching ? memoize(compute, { maxAge: DEFAULT_MAX_AGE, ...options }) : compute;
}

/** Makes every later call of `memo` return its function unwrapped. */
export function disableCache(): void {
  isCaching = false;
}

/** `memo` for results whose identity must hold whatever the settings say. */
export function memoize<Args extends unknown[], Result>(
  compute: (...args: Args) => Result,
  { maxAge, length = Number.POSITIVE_INFINITY }: MemoOptions = {},
): (...args: Args) => Result {
  const root = new CacheNode<Result>();

  return (...args) => {
    let count = Math.min(args.length, length);
    while (count > 0 && args[count - 1] === undefined) count--;

    let node = root;
    for (let index = 0; index < count; index++) node = node.child(args[index]);

    if (node.expiresAt === NEVER || (maxAge && Date.now() <= node.expiresAt)) return node.result as Result;

    const result = compute(...args);
    node.result = result;
    node.expiresAt = maxAge ? Date.now() + maxAge : NEVER;
    return result;
  };
}

const NEVER = -1;
const NOT_COMPUTED = -2;

/** A tree with one level for each argument. */
class CacheNode<Result> {
  result: Result | undefined = undefined;
  expiresAt = NOT_COMPUTED;
  private byObject: WeakMap<object, CacheNode<Result>> | undefined = undefined;
  private byValue: Map<unknown, CacheNode<Result>> | undefined = undefined;

  child(key: unknown): CacheNode<Result> {
    let child: CacheNode<Result> | undefined;
    if ((typeof key === 'object' && key !== null) || typeof key === 'function') {
      this.byObject ??= new WeakMap();
      child = this.byObject.get(key);
      if (!child) {
        child = new CacheNode();
        this.byObject.set(key, child);
      }
    } else {
      this.byValue ??= new Map();
      child = this.byValue.get(key);
      if (!child) {
        child = new CacheNode();
        this.byValue.set(key, child);
      }
    }
    return child;
  }
}

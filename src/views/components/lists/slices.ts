import { type Collection, toList } from '#/models/helpers/collections';

type Slice<Item> = { iterable: Collection<Item>; start?: number; end?: number };

/** The elements from `start` up to, but without, `end`. */
export function useIterableToSlicedList<Item>({ iterable, start, end }: Slice<Item>): readonly Item[] {
  'use memo';
  return toList(iterable).slice(start, end);
}

/** The same, but an `end` of 0 sets no limit. */
export function useIterableToSlicedArray<Item>({ iterable, start, end }: Slice<Item>) {
  return useIterableToSlicedList({ iterable, start, end: end || undefined });
}

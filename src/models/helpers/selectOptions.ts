import { type Collection, toList } from './collections';
import { getIn, type KeyPath } from './keyPaths';
import { memoize } from './memo';

export interface SelectOption<Value = string, Label = string> {
  readonly value: Value;
  readonly label: Label;
}

/** One option for each distinct value, labelled after the first element that has it. */
export const formatMapAsSelectOption = memoize(
  (
    collection: Collection<object>,
    valuePath: KeyPath,
    labelPath: KeyPath,
  ): readonly SelectOption<unknown, unknown>[] => {
    const labels = new Map<unknown, unknown>();
    for (const element of toList(collection)) {
      const value = getIn(element, valuePath);
      if (value && !labels.has(value)) labels.set(value, getIn(element, labelPath));
    }
    return Array.from(labels, ([value, label]) => ({ value, label }));
  },
);

/** Elements without a value or without a label are left out. */
export function getOptionsList<T, Value>({
  list,
  valueGetter,
  labelGetter,
}: {
  list: Collection<T>;
  valueGetter: (element: T) => Value | null | undefined;
  labelGetter: (element: T) => string | null | undefined;
}): readonly SelectOption<Value>[] {
  return toList(list).flatMap((element) => {
    const value = valueGetter(element);
    const label = labelGetter(element);
    return value && label ? [{ value, label }] : [];
  });
}

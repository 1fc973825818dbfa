import type { TextKey } from '#/i18n/translate';
import type { FilterValue } from '#/models/filters/filterKeys';
import type { IconComponent } from '../icons/icon';

/** One choice of a filter. It is chosen when the stored value is this very `value`, also if that is a list. */
export type FilterOption<Value extends FilterValue = FilterValue> = {
  readonly value: Value;
  readonly label?: string;
  /** Used where there is no `label`. */
  readonly labelKey?: TextKey;
  readonly Icon?: IconComponent;
};

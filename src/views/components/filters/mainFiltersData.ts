/*
 * Maps each main filter to its own name and two text keys, so that a chooser finds its texts by
 * the filter's name alone. `as const` keeps the keys as literal types, which a plain `string`
 * would lose.
 */
import { MAIN_FILTERS } from '#/models/filters/filterKeys';

const TEXTS = 'global-user:catalog.filterModal';

/** The title of each filter's chooser, and the text of its "all" choice. */
export const MAIN_FILTERS_DATA = {
  [MAIN_FILTERS.CATEGORY]: {
    value: MAIN_FILTERS.CATEGORY,
    labelKey: `${TEXTS}.categories.title`,
    defaultLabelKey: `${TEXTS}.categories.subtitle`,
  },
  [MAIN_FILTERS.SUBCATEGORY]: {
    value: MAIN_FILTERS.SUBCATEGORY,
    labelKey: `${TEXTS}.subCategories.title`,
    defaultLabelKey: `${TEXTS}.subCategories.subtitle`,
  },
  [MAIN_FILTERS.LESSON_TYPES]: {
    value: MAIN_FILTERS.LESSON_TYPES,
    labelKey: `${TEXTS}.learningTypes.title`,
    defaultLabelKey: `${TEXTS}.learningTypes.subtitle`,
  },
  [MAIN_FILTERS.SOCIAL]: {
    value: MAIN_FILTERS.SOCIAL,
    labelKey: `${TEXTS}.sort.title`,
    defaultLabelKey: `${TEXTS}.sort.subtitle`,
  },
} as const;

import type { Design } from '#/models/design/design';
import type { FilterKey } from '#/models/filters/filterKeys';

export type FilterProps = { filterKey: FilterKey; design: Design; hideTypeFilter?: boolean; hideCategory?: boolean };

export type FilterSheetProps = FilterProps & {
  /** How many lessons the screen lists under these filters. Only the screen knows what else it leaves out. */
  nbLessons: number;
};

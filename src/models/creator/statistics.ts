export const MULTI_EXPORT_TABS = { users: 'users', capsules: 'capsules', tracks: 'tracks' } as const;

// The ids of the statistics' widgets, in the order of the screen.

const BASE_WIDGETS = [
  'CONNECTED_USER_NUMBER',
  'CONNEXION_DURATION',
  'MOST_VIEWED_CAPSULES',
  'BEST_SCORE_CASPULES',
  'TOP_LEARNER',
  'UNIQUE_CAPSULES_VIEWS',
  'COMBINED_CASPULES_VIEWS',
  'AVERGAE_TIME_SPENT',
  'AVERAGE_NUMBER_CAPSULES',
  'ACTIVITY_RATES',
] as const;

export const WIDGET_LIST = [
  ...BASE_WIDGETS,
  'DETAILED_UNIQUE_CAPSULES_VIEWS',
  'DETAILED_COMBINED_CASPULES_VIEWS',
  'DETAILED_ACTIVITY_RATES',
  'DETAILED_SUCCESS_RATE',
  'DETAILED_AVERGAE_TIME_SPENT',
] as const;

export function getWidgetsList({
  includeDetailed,
  includeDetailedTopCapsulesToTalTime,
}: {
  includeDetailed?: boolean;
  includeDetailedTopCapsulesToTalTime?: boolean;
} = {}): readonly string[] {
  if (!includeDetailed) return BASE_WIDGETS;
  return includeDetailedTopCapsulesToTalTime ? [...WIDGET_LIST, 'DETAILED_TOP_CAPSULES_TOTAL_TIME'] : WIDGET_LIST;
}

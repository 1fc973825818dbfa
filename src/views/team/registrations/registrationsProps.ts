import type { FilterChoice, RegistrationFilters } from '#/models/manager/registrationFilters';

export type FilterProps = {
  filters: RegistrationFilters;
  onFiltersChange: (filters: RegistrationFilters) => void;
  /** The learners to choose from. */
  managedUsers: readonly FilterChoice[];
  periodOptions: readonly FilterChoice[];
};

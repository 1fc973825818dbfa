/*
 * Gives user groups in two memoised orders, by title and by whether they are `disabled`; a group
 * without that flag counts as enabled and stays in the first part.
 */
import { sortByText } from '#/models/helpers/comparators';
import { memo } from '#/models/helpers/memo';
import type { UserGroup } from '#/models/user/userGroup';

export const sortGroupsAlphabeticaly = memo((groups: readonly UserGroup[]): readonly UserGroup[] =>
  sortByText(groups, (group) => group.title),
);

/** The disabled ones last; each kind keeps its order. */
export const sortGroupEnabledDisabled = memo((groups: readonly (UserGroup & { readonly disabled?: boolean })[]) => [
  ...groups.filter(({ disabled }) => !disabled),
  ...groups.filter(({ disabled }) => disabled),
]);

import { toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { CreatorGroupNode } from '../creatorGroupTree';
import type { CreatorState } from '../creatorState';
import { memberCreatorGroupsAsList } from '../groups/creatorGroupSelectors';
import { creatorGroup } from './memberSelectors';

/** The group of the authorisation that the member acts under, with the organisation's root groups below it. */
export const getParentGroup = createSelector(
  [
    (state: CreatorState) => (state.appContext.actingAuthorisationId ? creatorGroup(state) : undefined),
    memberCreatorGroupsAsList,
  ],
  (group, groups): CreatorGroupNode | undefined =>
    group && { ...group, children: toList(groups).filter(({ _parentIds }) => !_parentIds?.length) },
);

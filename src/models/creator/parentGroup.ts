import { sortByText } from '#/models/helpers/comparators';
import type { RootState } from '#/store/types';
import { type CreatorGroupNode, flattenCreatorGroups } from './creatorGroupTree';
import type { CreatorState } from './creatorState';

/** A back office's state, or the learner's, which knows no creator groups. */
type State = RootState & Partial<Pick<CreatorState, 'appContext' | 'memberUserProfile' | 'memberCreatorGroups'>>;

/** The group of the authorisation that the member acts under, with the organisation's root groups below it. */
export function getParentGroup(state: State): CreatorGroupNode | undefined {
  const { actingAuthorisationId } = state.appContext;
  if (!actingAuthorisationId) return undefined;
  const accounts = state.memberUserProfile?.accessingAccounts;
  const group = accounts?.find(({ authorisation }) => authorisation?._id === actingAuthorisationId)?.creatorGroup;
  return group && { ...group, children: memberCreatorGroupsAsList(state).filter(isRoot) };
}

/** Every group of the tree, by name. */
export const memberCreatorGroupsAsList = (state: State) =>
  sortByText(flattenCreatorGroups(state.memberCreatorGroups?.creatorGroups), ({ name }) => name);

const isRoot = ({ _parentIds }: CreatorGroupNode) => !_parentIds?.length;

import { type Collection, EMPTY_MAP, indexBy, type Keyed, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { memo } from '#/models/helpers/memo';
import type { ById, Id, Maybe } from '#/models/types';
import { type CreatorGroupNode, flattenCreatorGroups, type TreeViewNode } from '../creatorGroupTree';
import type { CreatorState } from '../creatorState';

type Groups = Collection<CreatorGroupNode>;

/** The key under which all groups are counted while the creator acts in none. */
export const MAIN_ACCOUNT_KEY = '__MAIN_ACCOUNT__';

const getRoots = (state: CreatorState) => state.memberCreatorGroups?.creatorGroups;

const getExpandedStatus = (state: CreatorState) => state.memberCreatorGroups?.treeNodeExpandedStatusByCreatorGroupId;

/** Looks at the top level only. A group that is not there has no fields. */
export const creatorGroupById = (groups: Groups, id: Maybe<Id>): Partial<CreatorGroupNode> =>
  toList(groups).find(({ _id }) => _id === id) ?? EMPTY_MAP;

export const getCreatorGroupById = (state: CreatorState, id: Maybe<Id>) => creatorGroupById(getRoots(state), id);

export const memberCreatorGroups = createSelector([getRoots, getExpandedStatus], toTreeView);

export const creatorGroupsChildrenForActingCreatorGroup = createSelector(
  [(_: CreatorState, groups: Groups) => groups, getExpandedStatus],
  toTreeView,
);

/** Each group before its descendants. */
export const getAllCreatorGroupsWithChildrensIndexById = createSelector([getRoots], (roots) =>
  indexBy(flattenCreatorGroups(roots), '_id'),
);

/** Each group after its descendants. */
export const indexedCreatorGroup = memo((groups: Groups) => indexBy(flattenFromLeaves(groups), '_id'));

export const parentMemberCreatorGroupsAsList = createSelector([getRoots], sortByName);

/** Every group of the tree by its id, in the order of the names. */
export const memberCreatorGroupsAsList = createSelector([getRoots], (roots) =>
  indexBy(sortByName(flattenCreatorGroups(roots)), '_id'),
);

export const indexedCreatorGroupsNames = memo(
  (groups: Groups): ReadonlySet<string | undefined> => new Set(toList(groups).map(({ name }) => name)),
);

export const getCreatorGroupAllChildren = memo((group: Maybe<CreatorGroupNode>) =>
  flattenCreatorGroups(group?.children),
);

/** How many of the given groups lie below each group. All of them lie below the acting one. */
export const creatorGroupsChildrenNumberByCreatorGroupId = memo(
  (groups: Groups, actingGroup?: Maybe<CreatorGroupNode>): Keyed<number> => {
    const list = toList(groups);
    const counts: Record<Id, number> = {};
    for (const id of list.flatMap(({ _parentIds }) => toList(_parentIds))) counts[id] = (counts[id] ?? 0) + 1;
    return { ...counts, [actingGroup?._id ?? MAIN_ACCOUNT_KEY]: list.length };
  },
);

/** Gives the bookmark. */
export function hasCreatorGroupBookmarkedCapsule(group: Maybe<CreatorGroupNode>, lessonId: Id) {
  const lessons = group?.bookmarkedContent?.lessons;
  return lessons?.length ? lessons.find(({ _id }) => _id === lessonId) : false;
}

function toTreeView(groups: Groups, expandedStatus: ById<boolean> | undefined): readonly TreeViewNode[] {
  return sortByCodes(groups, ({ name = '', _id }) => `${name}${_id}`.toUpperCase()).map(({ children, ...group }) => ({
    ...group,
    title: group.name,
    expanded: expandedStatus?.[group._id],
    ...(children && { children: toTreeView(children, expandedStatus) }),
  }));
}

function sortByName(groups: Groups): readonly CreatorGroupNode[] {
  return sortByCodes(groups, ({ name }) => name ?? LAST);
}

const LAST = '\uffff';

/** By the codes of the characters, so capitals come first. */
const sortByCodes = (groups: Groups, getKey: (group: CreatorGroupNode) => string) =>
  [...toList(groups)].sort((a, b) => Number(getKey(a) > getKey(b)) - Number(getKey(a) < getKey(b)));

const flattenFromLeaves = (groups: Groups): CreatorGroupNode[] =>
  toList(groups).flatMap((group) => [...flattenFromLeaves(group.children), group]);

/*
 * Selects users by the organisation's group mapping cases, and creates blank cases and conditions
 * to be filled in. A user is selected by meeting all the conditions of at least one case. The
 * stored cases are a list but their fallback is an empty map, so toList evens them out before use.
 */
import { createLocalId } from '#/models/authoring/lessonFactories';
import { type Collection, EMPTY_MAP, type Keyed, toList } from '#/models/helpers/collections';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import type { Id } from '#/models/types';
import type { CreatorState } from '../creatorState';
import type { GroupMappingCase, GroupMappingCondition } from './creatorConfig';
import { fromLogin } from './loginSelectors';

type Cases = Collection<GroupMappingCase>;

export const getGroupMappingConfig = fromLogin(({ groupMappings }): Cases => groupMappings || EMPTY_MAP);

export const getGroupMappingsConfigByGroupId = (state: CreatorState, groupId: Id) =>
  toList(getGroupMappingConfig(state)).filter(({ groupDefinitions }) =>
    groupDefinitions?.some((definition) => definition.groupId === groupId),
  );

/** Without cases nobody is filtered out; a case without conditions matches nobody. */
export function findMatchingUsersFromGroupMappings<User extends Keyed<unknown>>(users: Collection<User>, cases: Cases) {
  const list = toList(cases);
  // some() is false on an empty list, so without this line nobody would be returned.
  if (list.length === 0) return toList(users);
  // every() is true on an empty list, hence the check of the length first.
  return toList(users).filter((user) =>
    list.some(({ conditions }) => conditions?.length && conditions.every((condition) => meets(user, condition))),
  );
}

/**
 * Its empty list of accepted values matches nobody, so a blank case on its own selects no users
 * until it is filled in.
 */
export const createDefaultGroupMappingCaseCondition = (): GroupMappingCondition => ({
  _id: createLocalId(),
  type: 'checkAttributeValue',
  attributeName: '',
  acceptedValues: [],
});

export const createGroupMappingCaseFromGroupId = (groupId: Id): GroupMappingCase => ({
  _id: createLocalId(),
  groupDefinitions: [{ groupId }],
  conditions: [createDefaultGroupMappingCaseCondition()],
});

/**
 * One equal value is enough, and values are compared by content.
 */
const meets = (user: Keyed<unknown>, { attributeName, acceptedValues }: GroupMappingCondition) =>
  acceptedValues?.some((value) => isDeepEqual(value, user[attributeName]));

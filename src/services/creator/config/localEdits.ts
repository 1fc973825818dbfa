/*
 * Creates the actions that edit the configuration in the store, without sending a request. Most
 * edits set a value at a key path and carry the whole resulting configuration in one action type.
 * The group mapping edits instead have their own types and describe the change in a payload,
 * leaving its application to the reducer. Small factories such as `field` and `mappingField`
 * produce the repetitive creators while the module loads.
 */
import type { CreatorConfig, GroupMappingCase, SourceMapping } from '#/models/creator/config/creatorConfig';
import {
  createDefaultGroupMappingCaseCondition,
  createGroupMappingCaseFromGroupId,
} from '#/models/creator/config/groupMappings';
import { DEFAULT_MAPPING_TYPE, getExternalSourceIndex } from '#/models/creator/config/integrations';
import { type KeyPath, setIn } from '#/models/helpers/keyPaths';
import type { Id, Maybe } from '#/models/types';
import * as Types from '#/store/ActionTypes';

// These change the store alone: `updateConfig` saves them.

export const updateConfigLocally = (config: CreatorConfig) => ({ type: Types.UPDATE_CONFIG_LOCALY, config }) as const;

/**
 * The new value is set on the configuration passed in, not on the one in the store. Two edits in a
 * row must therefore build on each other's result, or the second overwrites the first.
 */
const setField = (config: CreatorConfig, path: KeyPath, value: unknown) =>
  updateConfigLocally(setIn(config, path, value));

/**
 * Here the caller chooses the full key path. As this line reads `setField` while the module loads,
 * that constant has to stay above it.
 */
export const changeColor: (config: CreatorConfig, path: KeyPath, color: string) => ConfigEdit = setField;

export const updateLrsUrl = field('lrsConfig', 'lrsUrl');
export const updateLrsLogin = field('lrsConfig', 'lrsLogin');
export const updateLrsSecret = field('lrsConfig', 'lrsSecret');
export const updateSupportEmail = field('support', 'email');
export const updateSharingPolicy = field('content', 'internalSharingPolicy');
export const updateDataMapping = field('customLogin', 'dataMapping');
export const updateGroupMapping = field('customLogin', 'groupMappings');
export const updateLoginConfig = field('customLogin', 'infos');
export const updateWbtInfos = field('customLogin', 'wbtInfos');

export const updateLangConfig = (config: CreatorConfig, locale: string) => setField(config, ['locale'], locale);
/**
 * A null, undefined or empty mode is stored as `'default'`.
 */
export const updateLoginMode = (config: CreatorConfig, mode: Maybe<string>) =>
  setField(config, ['customLogin', 'type'], mode || 'default');
export const updateApiKey = (config: CreatorConfig, key: string) =>
  setField(config, ['customLogin', 'google', 'apiKey'], key);

export const editSourceMappingForExternalSource = mappingField('sources');
export const editDestinationMappingForExternalSource = mappingField('destination');
export const editValueInterpolationForExternalSource = mappingField('valueInterpolation');

// Group mappings. A group that has no case yet gets one with its first edit.

export const addGroupMappingsCase = (groupId: Id) =>
  action(Types.ADD_GROUP_MAPPING_CASE, { case: createGroupMappingCaseFromGroupId(groupId) });

export const removeGroupMappingsCase = (caseId: Id) => action(Types.REMOVE_GROUP_MAPPING_CASE, { caseId });

export const updateGroupMappingsCase = (edited: GroupMappingCase) =>
  action(Types.UPDATE_GROUP_MAPPING_CASE, { case: edited });

/**
 * `edited` is null for a group without a case; a case made from `groupId` then travels with the
 * new condition, so the payload has one either way.
 */
export const addGroupMappingsCaseCondition = (edited: Maybe<GroupMappingCase>, groupId: Id) =>
  action(Types.ADD_GROUP_MAPPING_CASE_CONDITION, {
    condition: createDefaultGroupMappingCaseCondition(),
    case: edited ?? createGroupMappingCaseFromGroupId(groupId),
  });

export const removeGroupMappingsCaseCondition = (caseId: Id, conditionIndex: number) =>
  action(Types.REMOVE_GROUP_MAPPING_CASE_CONDITION, { caseId, conditionIndex });

export const updateGroupMappingsCaseConditionField = conditionEdit<string>(
  Types.UPDATE_GROUP_MAPPING_CASE_CONDITION_FIELD,
);

export const updateGroupMappingsCaseConditionValues = conditionEdit<readonly unknown[]>(
  Types.UPDATE_GROUP_MAPPING_CASE_CONDITION_VALUES,
);

/**
 * The one action shape that the key path edits share, derived from the creator so that the two
 * cannot drift apart.
 */
type ConfigEdit = ReturnType<typeof updateConfigLocally>;

type Section<Name extends keyof CreatorConfig> = NonNullable<CreatorConfig[Name]>;

/**
 * Has to remain a function declaration: the constants above call it while the module loads, before
 * this line is reached. The type parameters limit `key` to the chosen section and give `value` the
 * type of that key.
 */
function field<Name extends keyof CreatorConfig, Key extends keyof Section<Name> & string>(section: Name, key: Key) {
  return (config: CreatorConfig, value: Section<Name>[Key]) => setField(config, [section, key], value);
}

/**
 * Makes an editor for one key of a mapping's `data`. The source is looked up by name on each call,
 * because its position in the list is part of the key path.
 */
function mappingField(key: keyof SourceMapping) {
  return (config: CreatorConfig, sourceName: string, index: number, type: string | undefined, value: unknown) => {
    const source = getExternalSourceIndex(config, sourceName);
    // For an unknown source the configuration goes back unchanged; a negative index must not get
    // into the key path.
    if (source < 0) return updateConfigLocally(config);
    // For the source at position 1, `index` 2 and no type, the `sources` editor writes to
    // `integration.lessonExtDataSources[1].mappings[2]`, then the default type, then
    // `data.sources`. An empty string counts as a type, as `??` replaces null and undefined alone.
    const mapping = ['integration', 'lessonExtDataSources', source, 'mappings', index, type ?? DEFAULT_MAPPING_TYPE];
    return setField(config, [...mapping, 'data', key], value);
  };
}

/**
 * The caller's type argument decides what `value` may be: a string for the field, a list for the
 * values. As above, a group without a case gets one made from `groupId`.
 */
function conditionEdit<Value>(type: `UPDATE_GROUP_MAPPING_CASE_CONDITION_${'FIELD' | 'VALUES'}`) {
  return (groupId: Id, edited: Maybe<GroupMappingCase>, conditionIndex: number, value: Value) =>
    action(type, { case: edited ?? createGroupMappingCaseFromGroupId(groupId), conditionIndex, value });
}

/**
 * A constant is enough here despite its place at the end, since it runs when an action creator is
 * called and not while the module loads.
 */
const action = <Type extends string, Payload>(type: Type, payload: Payload) => ({ type, payload });

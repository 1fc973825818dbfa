/*
 * Reads how an organisation's users sign in, what is recorded about them, and which fields the
 * form for new users has, and checks the lines of a user import. Selectors on the state start from
 * getLoginConfig, which replaces missing login settings with an empty map. Where a caller must
 * know that there are no login settings, the functions look at customLogin itself.
 */
import { EMPTY_LIST, EMPTY_MAP, indexBy, isEmpty, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Maybe } from '#/models/types';
import { getParentGroup } from '../account/parentGroup';
import type { CreatorState } from '../creatorState';
import { ifAbsent } from '../ifAbsent';
import { fromConfig, getMemberConfig, readerOf } from './configSelectors';
import type { CreatorConfig, CustomLogin } from './creatorConfig';

/**
 * Gives the stored value, which may be null or undefined.
 */
export const getCustomLogin = fromConfig(({ customLogin }) => customLogin);
export const getLoginConfig = fromConfig(({ customLogin }): CustomLogin => customLogin || EMPTY_MAP);

export const fromLogin = readerOf(getLoginConfig);

export const getLoginConfigType = fromLogin(({ type }) => type);
export const getUniqueName = fromLogin(({ uniqueName }) => uniqueName);
export const getLoginSamlConfig = fromLogin(({ samlConfig }) => samlConfig || EMPTY_MAP);
export const getAllowOutsideLogin = fromLogin(({ allowOutsiderLogin }) => allowOutsiderLogin || false);
/**
 * An empty domain counts as unset: '' with a samlConfig domain of 'b' gives 'b'.
 */
export const getCustomDomain = fromLogin(({ customDomain, samlConfig }) => customDomain || samlConfig?.customDomain);
export const getScimInfos = fromLogin(({ scimInfos }) => ifAbsent(scimInfos, EMPTY_MAP));
export const getDataMappingConfig = fromLogin(({ dataMapping }) => dataMapping || EMPTY_MAP);

/**
 * Without login settings the result is an empty list, but login settings without mappings give
 * undefined, so callers must allow for both.
 */
export const extDataMapping = fromConfig(({ customLogin }) =>
  customLogin ? customLogin.extDataMapping?.mappings : EMPTY_LIST,
);

/**
 * A missing record and a record without logins count as default, since every() is true on an empty
 * list.
 */
export const isDefaultLoginType = (
  record: Maybe<{ readonly memberLogins?: readonly { readonly loginType?: string }[] }>,
) => toList(record?.memberLogins).every(({ loginType }) => loginType === 'default');

// What is known about each user

export const getCriteriaFields = (config: Maybe<CreatorConfig>) =>
  config?.customLogin ? config.customLogin.criteriaFields || EMPTY_MAP : null;

export const getFieldsDefinition = (config: Maybe<CreatorConfig>) => toList(config?.customLogin?.fieldsDefinitions);

export const getFieldsDefinitionNames = (config: Maybe<CreatorConfig>) =>
  getFieldsDefinition(config).map(({ name }) => name);

/**
 * Null stands for no login settings, and an empty map for login settings without criteria.
 */
export const selectCriteriaFields = fromConfig(getCriteriaFields);
export const selectFieldsDefinition = fromConfig(getFieldsDefinition);
/**
 * A lone field { name: 'a' } becomes { a: { name: 'a' } }.
 */
export const selectFieldDefinitionMap = createSelector([selectFieldsDefinition], (fields) => indexBy(fields, 'name'));

// New users. The department's form wins over the organisation's.

export const selectUserCreationConfig = (state: CreatorState) =>
  getParentGroup(state)?.config?.userCreationConfig || getMemberConfig(state).userCreationConfig;

/**
 * Falls back on the fields alone: a department's form without fields takes the organisation's,
 * although selectUserCreationConfig would return the department's form. An empty list still wins,
 * being truthy.
 */
export const selectUserCreationConfigFields = (state: CreatorState) =>
  getParentGroup(state)?.config?.userCreationConfig?.fields ||
  getMemberConfig(state).userCreationConfig?.fields ||
  EMPTY_LIST;

/** One user of an imported file. */
type ImportLine = {
  readonly login?: string;
  readonly invalid?: boolean;
  readonly fields?: readonly unknown[];
  readonly exists?: boolean;
  readonly accepted?: boolean;
};

/**
 * A line needs a login, no invalid mark and nothing in its fields. A file without lines passes.
 */
export const importConfigIsValid = (lines: readonly ImportLine[]) =>
  lines.every(({ invalid, fields, login }) => !invalid && isEmpty(fields) && login);

/** Despite the name, true when every line replaces a user and has been accepted. */
export const importConfigHasNonAcceptedOverrides = (lines: readonly ImportLine[]) =>
  lines.every(({ exists, accepted }) => exists && accepted);

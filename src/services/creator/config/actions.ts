import { getAuthorisationTemplates, getMemberConfig } from '#/models/creator/config/configSelectors';
import type { AuthorisationTemplate, CreatorConfig, CreatorDesign } from '#/models/creator/config/creatorConfig';
import type { Rights } from '#/models/creator/rights/authorisation';
import type { HomeConfig } from '#/models/design/design';
import { type KeyPath, setIn } from '#/models/helpers/keyPaths';
import { fireAndForget } from '#/services/request/fireAndForget';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { operation } from '../operations';
import { updateConfigLocally } from './localEdits';
import * as requests from './requests';

// The configuration travels in these actions with its keys and passwords: no slice that is persisted may take them.

export const fetchConfig = operation(Types.FETCH_MEMBER_CONFIG, requests.memberConfigUrl);
export const createConfig = operation(Types.CREATE_MEMBER_CONFIG, requests.updateMemberConfigUrl);
export const updateConfig = operation(Types.UPDATE_MEMBER_CONFIG, requests.createMemberConfigUrl, (config) => config);
export const checkUniqueName = operation(Types.CHECK_UNIQUE_NAME, requests.checkUniqueNameAvailability);
export const generateScimBearerToken = operation(Types.GENERATE_SCIM_TOKEN, requests.generateScimBearerTokenUrl);

// Edits that are saved at once. When that fails, the store keeps them all the same.

export const updateHomeConfig =
  (config: CreatorConfig, homeConfig: HomeConfig): Thunk =>
  (dispatch) =>
    dispatch(updateDesignConfig(config, { ...config.design, homeConfig }));

export const updateDesignConfig =
  (config: CreatorConfig, design: CreatorDesign): Thunk =>
  (dispatch) => {
    fireAndForget(dispatch(save(config, ['design'], design)));
  };

export const updateMenuItemConditionConfig = ({
  config,
  updatedConditions,
  menuItemIndex,
}: {
  config: CreatorConfig;
  updatedConditions: readonly unknown[];
  menuItemIndex: number;
}) => save(config, ['design', 'menuItems', menuItemIndex, 'isVisibleConditions'], updatedConditions);

type TemplateForm = Rights & { readonly name: string };

export const addToAuthorisationTemplates = (form: TemplateForm) =>
  saveTemplates((templates) => [...templates, { name: form.name, authorisation: rightsOf(form) }]);

export const duplicateAuthorisationTemplates = (form: TemplateForm) =>
  addToAuthorisationTemplates({ ...form, name: `copy-${form.name}` });

/** Of several templates with one name, the first. */
export const updateToAuthorisationTemplates = (form: TemplateForm & { readonly previousName?: string }) =>
  saveTemplates((templates) => {
    const edited = templates.find(({ name }) => name === (form.previousName || form.name));
    const authorisation = { ...edited?.authorisation, ...rightsOf(form) };
    return templates.map((template) =>
      template === edited ? { ...edited, name: form.name, authorisation } : template,
    );
  });

export const removeFromAuthorisationTemplates = ({ name }: Pick<TemplateForm, 'name'>) =>
  saveTemplates((templates) => templates.filter((template) => template.name !== name));

const save =
  (config: CreatorConfig, path: KeyPath, value: unknown): RequestThunk =>
  (dispatch) => {
    const edited = setIn(config, path, value);
    dispatch(updateConfigLocally(edited));
    return dispatch(updateConfig(edited));
  };

const saveTemplates =
  (edit: (templates: readonly AuthorisationTemplate[]) => readonly AuthorisationTemplate[]): RequestThunk =>
  (dispatch, getState) => {
    const config = getMemberConfig(getState());
    return dispatch(save(config, ['authorisationConfig', 'templates'], edit(getAuthorisationTemplates(config))));
  };

const rightsOf = ({ diffusionRights, editionRights, animationRights, statisticsRights }: Rights): Rights => ({
  diffusionRights,
  editionRights,
  animationRights,
  statisticsRights,
});

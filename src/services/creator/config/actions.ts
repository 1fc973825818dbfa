/*
 * Loads the member's configuration and saves edits to it, including the list of authorisation
 * templates. The edits of design, menu items and templates meet in `save`, which applies a
 * function to the configuration, updates the store and then sends the result whole. Template edits
 * reach it through `saveTemplates`, which takes the configuration from the store, while the others
 * get it from the caller, who must pass the current one.
 */
import { mergeMap } from 'rxjs';
import { getAuthorisationTemplates, getMemberConfig } from '#/models/creator/config/configSelectors';
import type { AuthorisationTemplate, CreatorConfig, CreatorDesign } from '#/models/creator/config/creatorConfig';
import type { Rights } from '#/models/creator/rights/authorisation';
import type { HomeConfig } from '#/models/design/design';
import { isEmpty } from '#/models/helpers/collections';
import { setIn } from '#/models/helpers/keyPaths';
import { fireAndForget } from '#/services/request/fireAndForget';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { operation } from '../operations';
import { updateConfigLocally } from './localEdits';
import * as requests from './requests';

// The configuration travels in these actions with its keys and passwords: no slice that is persisted may take them.

export const fetchConfig = operation(Types.FETCH_MEMBER_CONFIG, requests.memberConfigUrl);
/**
 * The names look crossed but the pairing is right: `updateMemberConfigUrl` sends the PUT that
 * creates, and `createMemberConfigUrl` below sends the POST that saves.
 */
export const createConfig = operation(Types.CREATE_MEMBER_CONFIG, requests.updateMemberConfigUrl);
export const updateConfig = operation(Types.UPDATE_MEMBER_CONFIG, requests.createMemberConfigUrl, (config) => config);
export const checkUniqueName = operation(Types.CHECK_UNIQUE_NAME, requests.checkUniqueNameAvailability);
export const generateScimBearerToken = operation(Types.GENERATE_SCIM_TOKEN, requests.generateScimBearerTokenUrl);

// Edits that are saved at once. When that fails, the store keeps them all the same.

export const updateHomeConfig =
  (config: CreatorConfig, homeConfig: HomeConfig): Thunk =>
  (dispatch) => {
    fireAndForget(dispatch(save(config, (current) => setIn(current, ['design', 'homeConfig'], homeConfig))));
  };

export const updateDesignConfig =
  (config: CreatorConfig, design: CreatorDesign): Thunk =>
  (dispatch) => {
    fireAndForget(dispatch(save(config, (current) => ({ ...current, design }))));
  };

/**
 * Unlike the two edits above, this one returns the thunk of `save`, so whoever dispatches it
 * receives the request's Observable.
 */
export const updateMenuItemConditionConfig = ({
  config,
  updatedConditions,
  menuItemIndex,
}: {
  config: CreatorConfig;
  updatedConditions: readonly unknown[];
  menuItemIndex: number;
}) =>
  save(config, (current) =>
    setIn(current, ['design', 'menuItems', menuItemIndex, 'isVisibleConditions'], updatedConditions),
  );

type TemplateForm = Rights & { readonly name: string };

/**
 * Names are not compared here, so a second template with the same name is simply appended.
 */
export const addToAuthorisationTemplates = (form: TemplateForm) =>
  saveTemplates((templates) => [...templates, { name: form.name, authorisation: rightsOf(form) }]);

/**
 * A form named `Tutors` is stored as a further template named `copy-Tutors`.
 */
export const duplicateAuthorisationTemplates = (form: TemplateForm) =>
  addToAuthorisationTemplates({ ...form, name: `copy-${form.name}` });

/** Of several templates with one name, the first. */
export const updateToAuthorisationTemplates = (form: TemplateForm & { readonly previousName?: string }) =>
  saveTemplates((templates) => {
    // `previousName` finds the template when the form renames it; if that is empty or missing, the
    // form's own name is used. Without a match `edited` is undefined, no template equals it below,
    // and the list is sent unchanged.
    const edited = templates.find(({ name }) => name === (form.previousName || form.name));
    // The four rights come from the form, and whatever else the stored authorisation holds is
    // kept.
    const authorisation = { ...edited?.authorisation, ...rightsOf(form) };
    return templates.map((template) =>
      template === edited ? { ...edited, name: form.name, authorisation } : template,
    );
  });

/**
 * Drops every template with this name, whereas an update touches the first one.
 */
export const removeFromAuthorisationTemplates = ({ name }: Pick<TemplateForm, 'name'>) =>
  saveTemplates((templates) => templates.filter((template) => template.name !== name));

/** The whole configuration is sent. An edit made before it has come waits for it: else nothing but the edit were left. */
const save =
  (config: CreatorConfig, edit: (config: CreatorConfig) => CreatorConfig): RequestThunk =>
  (dispatch) => {
    // The store is changed before the request is made, so the edit shows without waiting for the
    // server.
    const saveEdited = (current: CreatorConfig) => {
      const edited = edit(current);
      dispatch(updateConfigLocally(edited));
      return dispatch(updateConfig(edited));
    };
    // With an empty configuration the edit runs on the fetched body, and not before the returned
    // Observable is subscribed to. If the fetch fails, nothing is edited or saved.
    return isEmpty(config)
      ? dispatch(fetchConfig()).pipe(mergeMap(({ body }) => saveEdited(body)))
      : saveEdited(config);
  };

/**
 * `edit` gets the templates of the configuration that `save` hands over, not those read at
 * dispatch, so it also works on a freshly fetched one.
 */
const saveTemplates =
  (edit: (templates: readonly AuthorisationTemplate[]) => readonly AuthorisationTemplate[]): RequestThunk =>
  (dispatch, getState) =>
    dispatch(
      save(getMemberConfig(getState()), (config) =>
        setIn(config, ['authorisationConfig', 'templates'], edit(getAuthorisationTemplates(config))),
      ),
    );

/**
 * Picks the four rights one by one, so that `name` and `previousName` of a form do not end up
 * inside the authorisation.
 */
const rightsOf = ({ diffusionRights, editionRights, animationRights, statisticsRights }: Rights): Rights => ({
  diffusionRights,
  editionRights,
  animationRights,
  statisticsRights,
});

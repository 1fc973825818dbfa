/*
 * Turns the organisation's design into answers about what its users can do and which modules they
 * see. `hasOption` and `isEditable` each make a selector from one name, while the other selectors
 * read a single setting of the design. Two of them look further into the state: autoplay depends
 * on the integration type, and live creation on the groups of the user.
 */
import { getDesign } from '#/models/design/selectors';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { selectUserGroups } from '#/models/user/groupSelectors';
import type { RootState } from '#/store/types';

export const getMemberOptions = (state: RootState): readonly string[] => getDesign(state).memberOptions ?? EMPTY_LIST;

/**
 * The name must match an entry exactly. A design without options gives false for every name.
 */
const hasOption = (option: string) => (state: RootState) => getMemberOptions(state).includes(option);

export const hasLxpOption = hasOption('lxp');
export const canUseNewLogin = hasOption('new-login-app');
export const doNotUseFirebase = hasOption('no-firebase');
export const canReportComments = hasOption('report-comments');
export const canUseTipsVideo = hasOption('tips');

const isEditable = (field: string) => (state: RootState) =>
  Boolean(getDesign(state).profileEditionConfig?.editableFields?.includes(field));

export const canUserChangeProfileAlias = isEditable('alias');
export const canUserChangeProfilePicture = isEditable('photo');

export const getCustomMenuItems = (state: RootState) => getDesign(state).menuItems;
export const canUserShareCapsules = (state: RootState) => Boolean(getDesign(state).canUserShareCapsules);
export const isCatalogModuleEnabled = (state: RootState) => !getDesign(state).catalogDisabled;
/**
 * The flag says "disabled", so a silent design leaves the ranking on. `isSet` is needed because
 * the text 'false' is truthy: a plain `!` would turn the ranking off for it.
 */
export const isRankingActive = (state: RootState) => !isSet(getDesign(state).rankingDisabled);
export const isSuggestQuizzActive = (state: RootState) => !isSet(getDesign(state).suggestQuizzDisabled);

/**
 * Only an explicit false turns autoplay off; a missing setting leaves it on. In a preview it is
 * off whatever the design says.
 */
export const getVideoAutoplaySetting = (state: RootState) =>
  state.appContext.integrationType !== 'preview' && getDesign(state).videoSettings?.autoPlay !== false;

export const isLiveModuleEnabled = (state: RootState) => Boolean(getDesign(state).isLiveModuleEnabled);

/** Where the organisation names groups, belonging to one of them decides, whatever the switch says. */
export function isLiveCreationEnabled(state: RootState) {
  const { liveCreationInAppGroupRestrictions: groupIds, liveCreationInAppEnabled } = getDesign(state);
  // One shared group is enough. `in` looks at keys, so `selectUserGroups` has to give an object
  // keyed by group id. An empty list of groups restricts nothing and leaves the decision to the
  // switch.
  return groupIds?.length ? groupIds.some((id) => id in selectUserGroups(state)) : Boolean(liveCreationInAppEnabled);
}

/** Some organisations have these flags stored as text. */
const isSet = (flag: boolean | string | undefined) => flag === true || flag === 'true';

import type { CreatorState } from '../creatorState';
import { currentAuthorisation } from './memberSelectors';

/** The organisation's feature switches. Who acts through an authorisation has only those that it passes on. */
export function optionList(state: CreatorState) {
  const authorisation = currentAuthorisation(state);
  return authorisation ? authorisation.inheritedOptions : state.memberUserProfile?.options;
}

export const hasNamedOption = (state: CreatorState, name: string) => Boolean(optionList(state)?.includes(name));

const option = (name: string) => (state: CreatorState) => hasNamedOption(state, name);

export const optionLmsActivated = option('lms');
export const optionWhiteBrandAppActivated = option('white-brand-app');
export const optionSirhActivated = option('sirh');
export const optionSsoActivated = option('sso');
export const hasOptionHierarchy = option('hierarchy');
export const hasOptionMergeAccount = option('merge-account');
export const hasBetaSessionsOptions = option('beta-sessions');
export const optionLiveActivated = option('live');
export const optionTipsActivated = option('tips');
export const optionRivavIrezivadiActivated = option('rivavirezivadi-integration');
export const hasOptionLessonCollaboration = option('lesson-collaboration');
export const hasOptionGoogleGroups = option('googleGroups');

export const canAddUserByCriteria = (state: CreatorState) =>
  optionLmsActivated(state) || optionSirhActivated(state) || optionSsoActivated(state);

/*
 * Decides from the store which portal shows and which modals the app may open by itself. The open
 * portals are reduced to one by severity and age. The `canShow` selectors for system modals share
 * one gate and add their own condition to it, whereas the terms of use have separate checks and
 * ignore that gate. Several may hold at once, since none of them looks at the others.
 */
import { getAllConfigs, getCurrentOwnerMemberId, mustPickParentMember } from '#/models/app-context/selectors';
import { getGeneralDeviceType } from '#/models/app-context/sharedDevice';
import { DEVICE_TYPES } from '#/models/design/devicePolicy';
import { PREVIEW_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { showAvatarEvolution } from '#/models/profile/avatarLevels';
import { checkIfHasDuplicateAccounts, getAccountMergeData } from '#/models/user/accountMerge';
import { isUserAccountSecured } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import type { PortalEntry } from './portals';

/** The portal that shows: the most severe one, and of equals the one opened last. */
export const getCurrentPortal = (state: RootState) =>
  state.portalSystem.portals.reduce<PortalEntry | null>(
    (current, portal) => (current && current.severity > portal.severity ? current : portal),
    null,
  );

/**
 * Any integration type blocks it, not just a preview: the tutorial, by contrast, still shows
 * inside an LMS.
 */
export const canShowAvatarEvolutionPortal = (state: RootState) =>
  canShowSystemModal(state) && !state.appContext.integrationType && showAvatarEvolution(state);

export function canShowLessonTutorial(state: RootState) {
  const { lessonTutorial, lessonTutorialDismissed } = state.appContext;
  return canShowSystemModal(state) && Boolean(lessonTutorial) && !lessonTutorialDismissed;
}

/**
 * Both true and false are answers to the question. It stays due as long as the value is not a
 * boolean.
 */
export const canShowChooseDeviceTypePortal = (state: RootState) =>
  canShowSystemModal(state) &&
  getGeneralDeviceType(state) === DEVICE_TYPES.MIXED &&
  typeof state.appContextNatif.isSharedDevice !== 'boolean';

export const canShowMergeAccountDoneModal = (state: RootState) =>
  canShowSystemModal(state) && hasUnseenMerge(state, 'completed');

export const canShowMergeAccountErrorModal = (state: RootState) =>
  canShowSystemModal(state) && hasUnseenMerge(state, 'error');

/**
 * Due before any merge has begun, or while a pending one is unseen. Once merge data has another
 * status, or was seen, this stays quiet.
 */
export const canShowMergeAccountMailValidationModal = (state: RootState) =>
  canShowSystemModal(state) &&
  checkIfHasDuplicateAccounts(state) &&
  !state.userProfile.isMergePutOff &&
  isUserAccountSecured(state) &&
  (!getAccountMergeData(state) || hasUnseenMerge(state, 'pending'));

/** The learner has yet to accept the current version of the organisation's terms of use. */
export function canShowTosPortal(state: RootState) {
  const { token, _id, acceptedTosVersions, acceptedTosVersionsLocal, acceptancesToSend } = state.userProfile;
  const ownerId = getCurrentOwnerMemberId(state);
  // Has to precede the check of `_id`: a signed-out state may lack one too and would be asked to
  // accept.
  if (isPreview(state) || !token || !ownerId) return false;
  // A launch that brought only a token: nothing is known to be accepted until the profile has come.
  if (!_id) return true;

  const required = getAllConfigs(state)?.find((config) => config._memberId === ownerId)?.tosVersion;
  // A version of 0 means that there is nothing to accept. An empty list counts as present, so it
  // goes on to the comparison and makes the terms due; two absent lists do not.
  if (!required || (!acceptedTosVersions && !acceptedTosVersionsLocal)) return false;
  // What waits to be sent may have been accepted before an expired token.
  const accepted = [...(acceptedTosVersions ?? []), ...(acceptedTosVersionsLocal ?? []), acceptancesToSend[ownerId]];
  // One acceptance for this organisation at or above the required version is enough. With 3
  // required, a 2 leaves the terms due. A missing version counts as 0, and `?.` covers an
  // organisation with nothing waiting to be sent.
  return !accepted.some(
    (acceptance) => acceptance?._ownerMemberId === ownerId && (acceptance.version ?? 0) >= required,
  );
}

/**
 * The common gate: a token, no parent member left to pick, loading finished and no preview.
 */
const canShowSystemModal = (state: RootState) =>
  Boolean(state.userProfile.token) &&
  !mustPickParentMember(state) &&
  !state.appContextNatif['global-loading'] &&
  !isPreview(state);

const isPreview = (state: RootState) => PREVIEW_INTEGRATION_TYPE.includes(state.appContext.integrationType);

/**
 * Without merge data the status is undefined and matches none of the three, so the result is
 * false.
 */
function hasUnseenMerge(state: RootState, status: 'pending' | 'completed' | 'error') {
  const merge = getAccountMergeData(state);
  return merge?.status === status && !merge.seen;
}

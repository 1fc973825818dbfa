import { doesUserNeedsAccountValidation } from '#/core/app-context/accountSecurity';
import { getCurrentOwnerMemberId, hasIntegrationType } from '#/core/app-context/selectors';
import type { RootState } from '#/core/store/types';
import {
  canShowChooseDeviceTypePortal,
  canShowLessonTutorial,
  canShowMergeAccountDoneModal,
  canShowMergeAccountErrorModal,
  canShowMergeAccountMailValidationModal,
  canShowTosPortal,
} from '#/models/portals/selectors';
import { isUserLogged } from '#/models/user/selectors';

export const areTermsDue = (state: RootState) => !hasIntegrationType(state) && canShowTosPortal(state);

export const isAccountValidationDue = (state: RootState) =>
  doesUserNeedsAccountValidation(state) && isUserLogged(state);

/** The overlays that the app raises by itself, the most urgent first. Each of them comes before every portal. */
const RULES = [
  ['need-login', (state) => state.appContextNatif.showNeedLoginModal],
  ['identity-check', (state) => state.appContextNatif.showIdentityCheckModal],
  ['device-type', canShowChooseDeviceTypePortal],
  ['permission', (state) => state.appContextNatif.showPermissionModal],
  ['terms-due', (state) => areTermsDue(state) && getCurrentOwnerMemberId(state)],
  ['account-validation', isAccountValidationDue],
  ['terms', (state) => state.appContext.displayCgus],
  ['merge-done', canShowMergeAccountDoneModal],
  ['merge-error', canShowMergeAccountErrorModal],
  ['merge-mail-validation', canShowMergeAccountMailValidationModal],
  ['lesson-tutorial', canShowLessonTutorial],
] as const satisfies readonly (readonly [string, (state: RootState) => unknown])[];

export type OverlayKind = (typeof RULES)[number][0];

export const getDueOverlay = (state: RootState): OverlayKind | undefined =>
  RULES.find(([, isDue]) => isDue(state))?.[0];

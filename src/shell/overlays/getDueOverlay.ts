import { doesUserNeedsAccountValidation } from '#/models/app-context/accountSecurity';
import { canUseNewLogin } from '#/models/app-context/memberOptions';
import { getCurrentOwnerMemberId, hasIntegrationType } from '#/models/app-context/selectors';
import {
  canShowChooseDeviceTypePortal,
  canShowLessonTutorial,
  canShowMergeAccountDoneModal,
  canShowMergeAccountErrorModal,
  canShowMergeAccountMailValidationModal,
  canShowTosPortal,
} from '#/models/portals/selectors';
import { isUserLogged } from '#/models/user/selectors';
import type { RootState } from '#/store/types';

export const areTermsDue = (state: RootState) => !hasIntegrationType(state) && canShowTosPortal(state);

export const mustAcceptTerms = (state: RootState) => areTermsDue(state) && !!getCurrentOwnerMemberId(state);

const isAccountValidationDue = (state: RootState) => doesUserNeedsAccountValidation(state) && isUserLogged(state);

/** The overlays that the app raises by itself, the most urgent first. Each of them comes before every portal. */
const RULES = [
  ['need-login', (state) => state.appContextNatif.showNeedLoginModal],
  ['identity-check', (state) => state.appContextNatif.showIdentityCheckModal],
  ['device-type', canShowChooseDeviceTypePortal],
  ['permission', (state) => state.appContextNatif.showPermissionModal],
  // With the new login, accepting the terms is the first step of validating the account.
  ['account-validation', (state) => mustAcceptTerms(state) && canUseNewLogin(state)],
  ['terms-due', mustAcceptTerms],
  ['account-validation', isAccountValidationDue],
  ['terms', (state) => state.appContext.displayCgus],
  ['merge-done', canShowMergeAccountDoneModal],
  ['merge-error', canShowMergeAccountErrorModal],
  ['merge-mail-validation', canShowMergeAccountMailValidationModal],
  ['lesson-tutorial', canShowLessonTutorial],
] as const satisfies readonly (readonly [string, (state: RootState) => unknown])[];

export type OverlayKind = (typeof RULES)[number][0];

/** Passes over the kinds that have failed: what stands behind them is still due. */
export const getDueOverlay = (state: RootState, failed: readonly OverlayKind[] = []): OverlayKind | undefined =>
  RULES.find(([kind, isDue]) => !failed.includes(kind) && isDue(state))?.[0];

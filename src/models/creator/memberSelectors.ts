/*
 * Finds the logged-in member and the account they act through; creator group and animation rights
 * are both read from that account.
 */
import { DEPUTY_ANIMATION_RIGHTS } from './animationRights';
import type { CreatorState } from './creatorState';

export const getMemberLoggedId = (state: CreatorState) => state.memberUserProfile.profile?._id;

/** None while the creator acts as the holder of the account. */
export function currentActingAccount({ memberUserProfile, appContext }: CreatorState) {
  const { actingUserId, actingAuthorisationId } = appContext;
  // The authorisation id takes precedence; `actingUserId` is compared only when there is none.
  return memberUserProfile.accessingAccounts?.find((account) =>
    actingAuthorisationId ? account.authorisation?._id === actingAuthorisationId : account._id === actingUserId,
  );
}

export const creatorGroup = (state: CreatorState) => currentActingAccount(state)?.creatorGroup;

/**
 * The deputy rights also apply when the account's authorisation has no `animationRights`.
 */
export const getAnimationRights = (state: CreatorState) =>
  currentActingAccount(state)?.authorisation?.animationRights ?? DEPUTY_ANIMATION_RIGHTS;

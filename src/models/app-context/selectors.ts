/*
 * Reads the context of the running app from two branches of the store: `appContext` for the
 * configurations and the integration type, `appContextNatif` for the current organisation, the
 * device and the user's activity. Most selectors are plain reads, some of which turn a missing
 * value into false or undefined.
 */
import type { RootState } from '#/store/types';
import { isMultiAccountApp } from './flavours';

/** Milliseconds without a touch after which the user counts as inactive. */
export const INACTIVITY_DURATION = 30_000;

/** The organisation whose content the app shows. */
export const getCurrentOwnerMemberId = (state: RootState) => state.appContextNatif._ownerMemberId ?? undefined;

export const getAllConfigs = (state: RootState) => state.appContext.allConfigs;

/**
 * True only once there are configurations to pick from and no organisation is set. While the list
 * is missing or empty the answer is false, as there is nothing to offer.
 */
export const mustPickParentMember = (state: RootState) =>
  Boolean(getAllConfigs(state)?.length) && !getCurrentOwnerMemberId(state);

export const isMultiAccountAppFromState = (state: RootState) => isMultiAccountApp(state.appContextNatif.appFlavour);

/**
 * Tests for a string, so null and undefined both mean that the app is not embedded.
 */
export const hasIntegrationType = (state: RootState) => typeof state.appContext.integrationType === 'string';

export const getCurrentFCMKey = (state: RootState) => state.appContextNatif.currentFCMKey;
export const getMergeTokenValue = (state: RootState) => state.appContextNatif.mergeToken;

/**
 * Any other state, or none yet, counts as not active.
 */
export const isAppActive = (state: RootState) => state.appContextNatif.appState === 'active';
export const isUserActive = (state: RootState) => state.appContextNatif.userIsActive;
export const isUsingMedia = (state: RootState) => Boolean(state.appContextNatif.usingMedia);
export const getLastTimeUserWasActive = (state: RootState) => state.appContextNatif.lastTimeUserWasActive;

export const hasSeenSwipeCardsTutorial = (state: RootState) => Boolean(state.appContextNatif.tutoSwipcards);

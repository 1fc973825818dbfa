import type { RootState } from '#/store/types';
import { canShareCapsule, getUgcConfig } from './selectors';

/** One switch governs the sharing of lessons and of tips. */
export const canShareTips = canShareCapsule;

export const areCommentsAllowed = (state: RootState) => Boolean(getUgcConfig(state)?.interactionsConfig?.enableComment);

export const areUserReactionsAllowed = (state: RootState) =>
  Boolean(getUgcConfig(state)?.interactionsConfig?.enableReactions);

/** Whether learners may see who has reacted. */
export const hasSeeReactionsEnabled = (state: RootState) =>
  Boolean(getUgcConfig(state)?.interactionsConfig?.enableSeeReactions);

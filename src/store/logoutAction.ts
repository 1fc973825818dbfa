import { isRecord } from '#/models/helpers/shapes';
import type { Id } from '#/models/types';
import { LOGOUT } from './ActionTypes';

export type LogoutConfig = {
  readonly keepDesign?: boolean;
  /** The server has refused the token. */
  readonly fromAuthError?: boolean;
  /** The way the app was opened asks for a new sign-in. */
  readonly fromLaunch?: boolean;
  /** A shared device has been left alone: whoever pressed the button may be the next learner. */
  readonly fromSharedDevice?: boolean;
  /** The learner has turned back from a screen that stands before the app: terms, securing, profile, groups. */
  readonly fromGate?: boolean;
  readonly fromOtherTab?: boolean;
  /** Another account has taken this one in. */
  readonly fromMerge?: { readonly into: Id };
};

export type LogoutAction = { type: typeof LOGOUT; logoutConfig?: LogoutConfig; _ownerMemberId?: Id | null };

export const isLogout = (action: unknown): action is LogoutAction => isRecord(action) && action.type === LOGOUT;

/** Somebody has pressed a button here: it holds for every tab. */
export const isChosenLogout = ({ logoutConfig: why }: LogoutAction) =>
  !(why?.fromAuthError || why?.fromLaunch || why?.fromOtherTab || why?.fromMerge);

/** Only the learner's own "Log out" drops what they have not sent yet. */
export const isOwnLogout = (action: LogoutAction) =>
  isChosenLogout(action) && !(action.logoutConfig?.fromSharedDevice || action.logoutConfig?.fromGate);

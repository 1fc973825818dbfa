import type { Id } from '#/models/types';
import type { LOGOUT } from './ActionTypes';

export type LogoutConfig = {
  readonly keepDesign?: boolean;
  /** The server has refused the token. */
  readonly fromAuthError?: boolean;
  /** The way the app was opened asks for a new sign-in. */
  readonly fromLaunch?: boolean;
  /** A shared device has been left alone: whoever pressed the button may be the next learner. */
  readonly fromSharedDevice?: boolean;
};

/** Only a logout that the learner chose drops what they have not sent yet. */
export const isOwnLogout = ({ logoutConfig }: LogoutAction) =>
  !(logoutConfig?.fromAuthError || logoutConfig?.fromLaunch || logoutConfig?.fromSharedDevice);

export type LogoutAction = { type: typeof LOGOUT; logoutConfig?: LogoutConfig; _ownerMemberId?: Id | null };

import type { Id } from '#/models/types';
import type { LOGOUT } from './ActionTypes';

export type LogoutConfig = {
  readonly keepDesign?: boolean;
  /** The server has refused the token. */
  readonly fromAuthError?: boolean;
  /** The way the app was opened asks for a new sign-in. */
  readonly fromLaunch?: boolean;
};

export type LogoutAction = { type: typeof LOGOUT; logoutConfig?: LogoutConfig; _ownerMemberId?: Id | null };

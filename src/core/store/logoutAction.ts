/*
 * Types the LOGOUT action; its options and member id may be absent, so readers must allow for
 * that.
 */
import type { Id } from '#/models/types';
import type { LOGOUT } from '#/services/ActionTypes';

export type LogoutConfig = { readonly keepDesign?: boolean; readonly fromAuthError?: boolean };

export type LogoutAction = { type: typeof LOGOUT; logoutConfig?: LogoutConfig; _ownerMemberId?: Id | null };

import type { RootState } from '#/store/types';
import { getOwnDisplayName, getUserAlias, getUserFullName } from './displayNames';
import type { UserIdentity } from './userProfile';

export const getUserProfile = (state: RootState) => state.userProfile;
export const getUserId = (state: RootState) => state.userProfile._id;
export const getAccessToken = (state: RootState) => state.userProfile.token;
export const isUserLogged = (state: RootState) => Boolean(state.userProfile.token);
export const isUserAccountSecured = (state: RootState) => Boolean(state.userProfile.isAccountSecured);
export const hasLoginAndPassword = (state: RootState) => !state.userProfile.email;

/** At most one: the server takes it for the organisation that the request names. */
export const getAcceptanceToSend = ({ userProfile, appContextNatif }: RootState) =>
  [userProfile.acceptancesToSend[appContextNatif._ownerMemberId ?? '']].filter(
    (acceptance) => acceptance !== undefined,
  );

export const highContrastEnabled = (state: RootState) => state.userProfile.highContrastMode;
export const isEmailNotifEnabled = (state: RootState) =>
  state.userProfile.notificationsSettings?.emails?.disabled !== true;
export const isNativeNotifEnabled = (state: RootState) =>
  state.userProfile.notificationsSettings?.notifications?.disabled !== true;

export const getDisplayName = (state: RootState) => getUserDisplayName(state.userProfile);

/** How the app calls the signed-in user. Lists of other people use the rule of `displayNames.ts`. */
export function getUserDisplayName(user: UserIdentity | undefined): string {
  if (!user) return '';
  const login = user.login?.trim() ?? '';
  const email = user.email?.trim() ?? '';
  const at = email.lastIndexOf('@');
  return (
    getUserFullName(user) ||
    getOwnDisplayName(user.displayName, login) ||
    getUserAlias(user) ||
    (at > 0 ? email.slice(0, at) : email) ||
    login
  );
}

/** The identifier shown as the account that the user is signed in with. */
export const getConnectedAsField = (user: UserIdentity | undefined) => user?.email || user?.alias || user?.login;

/** An account without a login: whoever logs out of it gives it up. */
export const isAnonymous = ({ userProfile }: RootState) =>
  Boolean(userProfile._id) && !getConnectedAsField(userProfile);

export const selectProfilePicture = (user: UserIdentity | undefined) => user?.fields?.thumbnail_url ?? undefined;

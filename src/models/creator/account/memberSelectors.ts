import { compact } from '#/models/helpers/collections';
import type { Id, Maybe, TypedImage } from '#/models/types';
import type { CreatorState } from '../creatorState';
import { IUserRole, type MemberUserProfile } from './memberProfile';

export const getCurrentUserId = (state: CreatorState) => state.memberUserProfile?._id;
export const getMemberApiAccessToken = (state: CreatorState) => state.memberUserProfile?.token;
export const getCurrentMemberUserProfile = (state: CreatorState) => state.memberUserProfile?.profile;
export const getAuthorProfile = (state: CreatorState) => state.memberUserProfile?.authorProfile;
export const getMemberLoggedId = (state: CreatorState) => getCurrentMemberUserProfile(state)?._id;
export const hasUserAdminRole = (state: CreatorState) => getCurrentMemberUserProfile(state)?.role === IUserRole.ADMIN;

export const hasOptInOption = (state: CreatorState, name: string) =>
  Boolean(getCurrentMemberUserProfile(state)?.optinOptions?.includes(name));

export const isEnterprise = (member: Maybe<MemberUserProfile>) =>
  Boolean(member?.profile?.options?.includes('enterprise'));

export const isDemo = (member: Maybe<MemberUserProfile>) => member?.profile?.role === IUserRole.DEMO;

export const getUserDisplayImage = (user: Maybe<{ readonly img?: readonly TypedImage[] }>, type = 'mobile') =>
  user?.img?.find((image) => image.type === type)?.url ?? false;

/** The authorisation decides where it is given: a creator may hold several of one account. */
export const accessingAccount = (state: CreatorState, actingUserId: Maybe<Id>, actingAuthorisationId?: Maybe<Id>) =>
  state.memberUserProfile?.accessingAccounts?.find((account) =>
    actingAuthorisationId ? account.authorisation?._id === actingAuthorisationId : account._id === actingUserId,
  );

/** None while the creator acts as the holder of the account. */
export const currentActingAccount = (state: CreatorState) =>
  accessingAccount(state, state.appContext.actingUserId, state.appContext.actingAuthorisationId);

export const currentAuthorisation = (state: CreatorState) => currentActingAccount(state)?.authorisation;
export const getStatisticsRight = (state: CreatorState) => currentAuthorisation(state)?.statisticsRights;
export const creatorGroup = (state: CreatorState) => currentActingAccount(state)?.creatorGroup;

export const currentAccountLogin = (state: CreatorState) => currentAccount(state)?.login;
export const currentAccountEmail = (state: CreatorState) => currentAccount(state)?.email;

export function accessingAccountName(state: CreatorState) {
  const account = currentActingAccount(state);
  if (!account) return null;
  const { companyName, firstName, lastName, email } = account;
  return companyName || (lastName ? compact([firstName, lastName]).join(' ') : email);
}

const currentAccount = (state: CreatorState) => currentActingAccount(state) ?? state.memberUserProfile;

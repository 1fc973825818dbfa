import type { UserProfile } from '#/models/user/userProfile';
import {
  ACCEPT_TOS_VERSION,
  CREATE_USER,
  EMAIL_LMS_MERGE,
  FETCH_USER_LMS_HIDDEN_EMAIL,
  SEND_PASSWORD_RECOVERY,
  UPDATE_EMAIL,
  UPDATE_USER_PROFILE,
} from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './accountRequests';
import { runAs } from './runAs';

export const createUser = runAs(CREATE_USER, requests.createUserUrl);
export const passRecoveryEmail = runAs(SEND_PASSWORD_RECOVERY, requests.sendPasswordUrl);
export const changeExtDataPassword = runAs(SEND_PASSWORD_RECOVERY, requests.changeExtDataPasswordUrl);
export const fetchHiddenEmailForLmsLearnerId = runAs(
  FETCH_USER_LMS_HIDDEN_EMAIL,
  requests.fetchHiddenEmailForLmsLearnerIdUrl,
);
export const mergeUser = runAs(CREATE_USER, requests.mergeUserUrl);
export const emailAssociation = runAs(EMAIL_LMS_MERGE, requests.mergeLmsUserUrl);

export const acceptTosVersion =
  (tosVersion: number): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.acceptTosVersionUrl(tosVersion), ACCEPT_TOS_VERSION, { tosVersion });

export const updateEmail = (email: string) => ({ type: UPDATE_EMAIL, email }) as const;

export const updateProfile = (user: Partial<UserProfile>) => ({ type: UPDATE_USER_PROFILE, user }) as const;

/*
 * Binds the requests of the member's account to their action types: options, the two profiles, the
 * data export, the merge flag and the interface context. Most are plain pairs made by `operation`.
 * Two do more: one sends both stored profiles, the other filters the interface context before it
 * is sent.
 */
import { EMPTY, merge } from 'rxjs';
import { type InterfaceContext, PERSISTENCE_WHITE_LIST_SET } from '#/models/creator/account/interfaceContext';
import { getAuthorProfile, getCurrentMemberUserProfile } from '#/models/creator/account/memberSelectors';
import { fetchAuthorUrl, updateAuthorProfileUrl, updateMemberProfileUrl } from '#/services/auth/accountRequests';
import { fetchUserUrl } from '#/services/user/requests';
import * as Types from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { operation } from '../operations';
import * as requests from './requests';

export const fetchOptions = operation(Types.FETCH_MEMBER_OPTIONS, requests.getOptions);

// The two profiles are the member's own, whoever they act for.

export const fetchMemberProfile = operation(Types.FETCH_USER_PROFILE, fetchUserUrl);
export const fetchAuthorProfile = operation(Types.FETCH_AUTHOR_PROFILE, fetchAuthorUrl);
export const updateMemberProfile = operation(Types.SYNC_UPDATE_USER_PROFILE, updateMemberProfileUrl);
/**
 * Sends the profile it is given. The edits in `profileEdits.ts` change the store and do not call
 * it.
 */
export const updateAuthorProfile = operation(Types.SYNC_UPDATE_AUTHOR_PROFILE, updateAuthorProfileUrl);

/** Sends the stored profiles side by side, and fails as soon as one of them does. */
export const sendUpdateGlobalProfile = (): RequestThunk => (dispatch, getState) => {
  // Both profiles are read at dispatch, so an edit made while the requests are under way is not
  // part of them.
  const profile = getCurrentMemberUserProfile(getState());
  const author = getAuthorProfile(getState());
  // `EMPTY` completes at once, so a missing profile does not hold up the other. With neither
  // profile the result completes without a value, and `lastValueFrom` on it would reject. When one
  // request fails, the other may already have been saved.
  return merge(
    profile ? dispatch(updateMemberProfile(profile)) : EMPTY,
    author ? dispatch(updateAuthorProfile(author)) : EMPTY,
  );
};

export const exportRgpdData = operation(Types.EXPORT_RGPD_PDF, requests.exportRgpdData);
export const updateUserMergeNeeded = operation(Types.UPDATE_PROFILE_MERGE_NEEDED, requests.updateMergeNeeded);

export const fetchInterfaceContext = operation(Types.FETCH_INTERFACE_CONTEXT, requests.fetchInterfaceContextUrl);

/**
 * Not exported, so that other modules have to go through the filter below.
 */
const sendInterfaceContext = operation(Types.UPDATE_INTERFACE_CONTEXT, requests.persisteInterfaceContextUrl);

/** Sends only the keys that the server keeps. */
export const persisteInterfaceContext = (context: InterfaceContext) =>
  sendInterfaceContext(
    Object.fromEntries(Object.entries(context).filter(([key]) => PERSISTENCE_WHITE_LIST_SET.has(key))),
  );

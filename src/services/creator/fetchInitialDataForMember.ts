/*
 * Starts the requests that fill the back office and joins their results into one stream. Values
 * come through in the order in which they arrive, without a mark of which request gave them. The
 * `refresh` operations may skip a request whose data is still fresh.
 */
import { merge, type Observable } from 'rxjs';
import { getParentGroup } from '#/models/creator/account/parentGroup';
import type { Thunk } from '#/store/types';
import { ignoreFailure } from '../request/fireAndForget';
import { refreshEditTips } from '../tips/editing/actions';
import { fetchInterfaceContext, fetchMemberProfile, fetchOptions } from './account/actions';
import { fetchMemberGivenAuthorisations, fetchMemberOwnedAuthorisations } from './authorisations/actions';
import { refreshMemberCategories } from './categories/actions';
import { fetchConfig } from './config/actions';
import { refreshCreatorGroups } from './creator-groups/actions';
import { fetchLessons } from './lessons/actions';
import { fetchUsersActivities } from './statistics/actions';
import { refreshMemberTracks } from './tracks/actions';
import { refreshUserGroups } from './user-groups/actions';

/** Fetches all that the back office starts with, side by side. It never fails, and ends when every request has. */
export const fetchInitialDataForMember = (): Thunk<Observable<unknown>> => (dispatch, getState) => {
  // The parent group is read once, when the thunk runs; a later change of account does not alter
  // this request.
  const operations: readonly Thunk<Observable<unknown>>[] = [
    fetchUsersActivities(),
    fetchLessons(),
    refreshUserGroups(),
    refreshMemberTracks(),
    fetchConfig(),
    fetchOptions(),
    refreshCreatorGroups(),
    fetchMemberOwnedAuthorisations(getParentGroup(getState())),
    refreshMemberCategories(),
    fetchMemberProfile(),
    fetchMemberGivenAuthorisations(),
    fetchInterfaceContext(),
    refreshEditTips(),
  ];
  // `ignoreFailure` is put on each stream before merging, since one error would otherwise end
  // `merge` and cut off the others.
  return merge(...operations.map((operation) => dispatch(operation).pipe(ignoreFailure())));
};

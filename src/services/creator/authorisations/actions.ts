import type { CreatorGroupNode } from '#/models/creator/creatorGroupTree';
import { fsaRequest } from '#/services/request/fsaRequest';
import {
  FETCH_MEMBER_AUTHORISATIONS,
  FETCH_MEMBER_AUTHORISATIONS_FOR_GROUP,
  FETCH_MEMBER_GIVEN_AUTHORISATIONS,
} from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import * as requests from './requests';

/** Those that the member has handed out: within one group, or all of them. */
export const fetchMemberOwnedAuthorisations =
  (group?: CreatorGroupNode): RequestThunk =>
  (dispatch, getState) =>
    group
      ? fsaRequest(
          dispatch,
          getState,
          requests.fetchAuthorisationsForGroup(group),
          FETCH_MEMBER_AUTHORISATIONS_FOR_GROUP,
          group,
        )
      : fsaRequest(dispatch, getState, requests.fetchAuthorisations(), FETCH_MEMBER_AUTHORISATIONS);

/** Those that the member has received. */
export const fetchMemberGivenAuthorisations = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchGivenAuthorisations(), FETCH_MEMBER_GIVEN_AUTHORISATIONS);

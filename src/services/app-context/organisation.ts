import type { MemberConfig } from '#/models/design/memberConfig';
import { setOwnerMemberId } from '#/services/api';
import { changeOwnerMemberId, selectDesign } from '#/services/auth/sessionActions';
import { SELECT_MEMBER_CONFIG } from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import type { Thunk } from '#/store/types';

/** Moves the app, its design and its requests to another of the user's organisations. */
export const changeParentMember =
  (config: MemberConfig): Thunk =>
  (dispatch) =>
    batch(() => {
      dispatch({ type: SELECT_MEMBER_CONFIG, newConfig: config });
      dispatch(selectDesign(config._id));
      setOwnerMemberId(config._memberId);
      dispatch(changeOwnerMemberId(config._memberId));
    });

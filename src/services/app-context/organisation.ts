import { batch } from '#/core/store/batch';
import type { Thunk } from '#/core/store/types';
import type { MemberConfig } from '#/models/design/memberConfig';
import type { Id } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, SELECT_DESIGN, SELECT_MEMBER_CONFIG } from '#/services/ActionTypes';
import { setOwnerMemberId } from '#/services/api';

/** Many slices reset on it: their records belong to the organisation that is left. */
export const changeOwnerMemberId = (_ownerMemberId: Id) => ({ type: CHANGE_OWNER_MEMBER_ID, _ownerMemberId }) as const;

/** Moves the app, its design and its requests to another of the user's organisations. */
export const changeParentMember =
  (config: MemberConfig): Thunk =>
  (dispatch) =>
    batch(() => {
      dispatch({ type: SELECT_MEMBER_CONFIG, newConfig: config });
      dispatch({ type: SELECT_DESIGN, designId: config._id });
      setOwnerMemberId(config._memberId);
      dispatch(changeOwnerMemberId(config._memberId));
    });

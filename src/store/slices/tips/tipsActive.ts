/*
 * Keeps the learner's tip viewings in two maps: those waiting to be sent and those the server last
 * gave. A local change replaces the waiting viewing of its tip, and a fetch or the answer to a
 * send updates the persisted one. Both server paths go through withUnsent when a known viewing
 * holds more than the server's, so it waits to be sent again. Objects are compared by reference to
 * tell whether something changed during a request, so unchanged viewings must keep their identity.
 */
import { groupMapByValue, omitKeys, toList } from '#/models/helpers/collections';
import { isWholeBeside, joinViewings } from '#/models/tips/viewings/joinViewings';
import type { TipsActive } from '#/models/tips/viewings/tipsActive';
import type { ById, Id } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_OR_UPDATE_TIPS_ACTIVE,
  FETCH_TIPS_ACTIVE,
  LOGOUT,
  SEND_CREATE_TIPS_ACTIVE,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import type { AskedWith } from '../records';

/** The learner's viewings, by the `_id` of their tip. */
export type TipsActiveState = {
  /** Changed on the device, and waiting to be sent. */
  readonly tipsActive: ById<TipsActive>;
  /** As the server last gave them. */
  readonly tipsActivePersisted: ById<TipsActive>;
  readonly tipsLoading: boolean;
};

type Action =
  | RequestActions<typeof FETCH_TIPS_ACTIVE, readonly TipsActive[], AskedWith<TipsActive>>
  | { type: typeof CREATE_OR_UPDATE_TIPS_ACTIVE; tipsActive: TipsActive; tipsId: Id }
  | SuccessAction<typeof SEND_CREATE_TIPS_ACTIVE, TipsActive, TipsActive>
  | RehydrateAction<'tipsActive', TipsActiveState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: TipsActiveState = { tipsActive: {}, tipsActivePersisted: {}, tipsLoading: false };

export function tipsActiveReducer(state = initialState, action: Action): TipsActiveState {
  switch (action.type) {
    case FETCH_TIPS_ACTIVE:
      return { ...state, tipsLoading: true };
    case resolve(FETCH_TIPS_ACTIVE): {
      // Without recorded originalData the current map is compared with itself, so no viewing
      // counts as overtaken.
      const known = action.originalData?.known ?? state.tipsActivePersisted;
      // A slow list can be overtaken by the answer to a later change.
      const isOvertaken = ({ _tipsId }: TipsActive) => state.tipsActivePersisted[_tipsId] !== known[_tipsId];
      const fetched = action.payload.filter((viewing) => !isOvertaken(viewing));
      // One call of takeFetched for each tip, with tipsLoading already false in the state it
      // starts from.
      return toList(groupMapByValue(fetched, '_tipsId')).reduce(takeFetched, { ...state, tipsLoading: false });
    }
    case reject(FETCH_TIPS_ACTIVE):
      return { ...state, tipsLoading: false };

    case CREATE_OR_UPDATE_TIPS_ACTIVE:
      return { ...state, tipsActive: { ...state.tipsActive, [action.tipsId]: action.tipsActive } };
    case resolve(SEND_CREATE_TIPS_ACTIVE): {
      const tipId = action.payload._tipsId;
      const sent = action.originalData;
      const stored = state.tipsActivePersisted[tipId];
      // The answer becomes the persisted viewing in both outcomes below; what differs is only what
      // waits afterwards.
      const confirmed = { ...state, tipsActivePersisted: { ...state.tipsActivePersisted, [tipId]: action.payload } };
      // What was sent can be older than what the server had by then.
      if (stored && !isWholeBeside(sent, stored)) return withUnsent(confirmed, stored);
      // Taken off the waiting list only if it is still the very object that was sent. A change
      // made during the send has put another object there, which must wait for its own send.
      return state.tipsActive[tipId] === sent
        ? { ...confirmed, tipsActive: omitKeys(state.tipsActive, [tipId]) }
        : confirmed;
    }

    case REHYDRATE:
      // The initial values fill in any field that the restored slice lacks.
      return action.payload.tipsActive ? { ...initialState, ...action.payload.tipsActive } : state;
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

/** `onServer` are the learner's viewings of one tip: two, if they began it anew before the first had arrived. */
function takeFetched(state: TipsActiveState, onServer: readonly TipsActive[]): TipsActiveState {
  const joined = onServer.reduce(joinViewings);
  const tipId = joined._tipsId;
  const stored = state.tipsActivePersisted[tipId];
  const whole = stored ? joinViewings(joined, stored) : joined;
  // The server's own viewings are stored, without what only the device knew; that part is carried
  // by the waiting viewing instead.
  const next = { ...state, tipsActivePersisted: { ...state.tipsActivePersisted, [tipId]: joined } };

  // If two server viewings each hold a part of the whole, neither passes, and the joined one waits
  // to be sent. If one passes and nothing waits, nothing is queued.
  const isServerWhole = onServer.some((viewing) => isWholeBeside(viewing, whole));
  return state.tipsActive[tipId] || !isServerWhole ? withUnsent(next, whole) : next;
}

/** Has the viewing sent, together with what waits already. */
function withUnsent(state: TipsActiveState, viewing: TipsActive): TipsActiveState {
  const tipId = viewing._tipsId;
  const waiting = state.tipsActive[tipId];
  // The same state comes back, so the waiting object stays the one that the answer to a send is
  // compared with.
  if (waiting && isWholeBeside(waiting, viewing)) return state;
  return {
    ...state,
    tipsActive: { ...state.tipsActive, [tipId]: waiting ? joinViewings(waiting, viewing) : viewing },
  };
}

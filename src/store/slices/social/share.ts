/*
 * Holds shared lessons and tips from the moment they are shared until their sending succeeds. Each
 * kind has its own map, and both follow the same path: the share action adds an entry under its
 * `clientId`, and the success of the matching send takes it out. A failed send has no case here,
 * so its entry stays. A restart brings the saved entries back, while a logout drops them.
 */
import { type Keyed, omitKeys } from '#/models/helpers/collections';
import type { LessonShared, TipsShared } from '#/models/shares/share';
import { LOGOUT, SEND_SHARE_LESSON, SEND_SHARE_TIPS, SHARE_LESSON, SHARE_TIPS } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { resolve, type SuccessAction } from '#/store/requestActions';

/** The shares that wait to be sent, by `clientId`. They stay through a change of organisation. */
export type ShareState = {
  readonly lessonsSharedTemp: Keyed<LessonShared>;
  readonly tipsSharedTemp: Keyed<TipsShared>;
};

type Action =
  | { type: typeof SHARE_LESSON; lessonShared: LessonShared }
  | { type: typeof SHARE_TIPS; tipsShared: TipsShared }
  | SuccessAction<typeof SEND_SHARE_LESSON, unknown, LessonShared>
  | SuccessAction<typeof SEND_SHARE_TIPS, unknown, TipsShared>
  | RehydrateAction<'share', ShareState>
  | LogoutAction;

const initialState: ShareState = { lessonsSharedTemp: {}, tipsSharedTemp: {} };

export function shareReducer(state = initialState, action: Action): ShareState {
  switch (action.type) {
    case SHARE_LESSON: {
      const share = action.lessonShared;
      // A second share with the same `clientId` replaces the first, so an id has one entry at
      // most.
      return { ...state, lessonsSharedTemp: { ...state.lessonsSharedTemp, [share.clientId]: share } };
    }
    case resolve(SEND_SHARE_LESSON):
      // The key comes from the request, since the type leaves the server's answer `unknown`.
      return { ...state, lessonsSharedTemp: omitKeys(state.lessonsSharedTemp, [action.originalData.clientId]) };

    case SHARE_TIPS: {
      const share = action.tipsShared;
      return { ...state, tipsSharedTemp: { ...state.tipsSharedTemp, [share.clientId]: share } };
    }
    case resolve(SEND_SHARE_TIPS):
      return { ...state, tipsSharedTemp: omitKeys(state.tipsSharedTemp, [action.originalData.clientId]) };

    case REHYDRATE:
      // Spreading over the initial state gives an empty map to a saved copy that lacks one.
      return action.payload.share ? { ...initialState, ...action.payload.share } : state;
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

import type { Id } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  CLEAR_PARENT_CONFIG,
  DISMISS_AVATAR_EVOLUTION,
  DISMISS_QUIZZ_HELP,
  DISPLAY_QUIZZ_HELP,
  LOGOUT,
  SELECT_DESIGN,
} from '#/store/ActionTypes';
import { batch } from '#/store/batch';
import type { LogoutConfig } from '#/store/logoutAction';
import type { Thunk } from '#/store/types';
import { fireAndForget } from '../request/fireAndForget';
import { doLogout } from './actions';

/**
 * Tells the server without waiting for it: neither a lost network nor an expired token keeps anybody signed in.
 * Screens call the app's own `logout`, which also clears the device.
 */
export const logout =
  (logoutConfig?: LogoutConfig | null, ownerId?: Id | null, fcmKey?: string | null): Thunk =>
  (dispatch, getState) => {
    const { token } = getState().userProfile;
    const signOut = () => dispatch({ type: LOGOUT, logoutConfig: logoutConfig ?? undefined, _ownerMemberId: ownerId });
    // The request starts with a bare `LOGOUT` of its own, which would pass for the learner's choice.
    if (logoutConfig) signOut();
    if (token) fireAndForget(dispatch(doLogout({ token, fcmKey, ownerId })));
    signOut();
  };

export const changeOwnerMemberId = (_ownerMemberId: Id | undefined) =>
  ({ type: CHANGE_OWNER_MEMBER_ID, _ownerMemberId }) as const;

export const selectDesign = (designId: Id) => ({ type: SELECT_DESIGN, designId }) as const;

/** Has the learner choose an organisation again. What they have not sent yet waits for the one that they leave. */
export const clearSelectedParentConfig = (): Thunk => (dispatch) =>
  batch(() => {
    dispatch(changeOwnerMemberId(undefined));
    dispatch({ type: CLEAR_PARENT_CONFIG });
  });

export const dismissAvatarEvolution = (avatar: { readonly points: number }) =>
  ({ type: DISMISS_AVATAR_EVOLUTION, avatar, points: avatar.points }) as const;

export const dismissTutorialLesson = () => ({ type: DISMISS_QUIZZ_HELP }) as const;

export const displayTutorialLesson = () => ({ type: DISPLAY_QUIZZ_HELP }) as const;

let hasDisplayedQuizzHelp = false;

/** Shows the tutorial to a learner without points, once for each run of the app, whoever signs in meanwhile. */
export const tentativelyDisplayQuizzHelp = (): Thunk => (dispatch, getState) => {
  if (getState().userProfile.points || hasDisplayedQuizzHelp) return;
  hasDisplayedQuizzHelp = true;
  dispatch(displayTutorialLesson());
};

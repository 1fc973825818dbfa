import { io, type Socket } from 'socket.io-client';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { CommentRef, Discussion } from '#/models/discussions/discussion';
import { DISCUSSION_NAMESPACE, type DiscussionRoom } from '#/models/discussions/rooms';
import { getLastDiscussionSync } from '#/models/discussions/selectors';
import { admit, listOf } from '#/models/helpers/shapes';
import {
  getApplicationFlavour,
  getApplicationName,
  getAppParamsAppVersion,
  getAppWebsocketPath,
} from '#/models/launch/selectors';
import { getUserProfile } from '#/models/user/selectors';
import { SOCKET_OPTIONS } from '#/services/sockets/sockets';
import { FETCH_USER_DISCUSSIONS, RECEIVE_DISCUSSION_DATA, REMOVE_COMMENT, SYNC_DISCUSSIONS } from '#/store/ActionTypes';
import { reject, resolve } from '#/store/requestActions';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { askedWith } from './actions';
import { isCommentRef, isDiscussion } from './requests';

let discussionSocket: Socket | undefined;

/** Connects when it is first asked for, and stays connected for as long as the app runs, across logouts. */
export const getDiscussionSocket = (): Thunk<Socket> => (_dispatch, getState) => {
  const state = getState();
  discussionSocket ??= io((getAppWebsocketPath(state) ?? '') + DISCUSSION_NAMESPACE, {
    ...SOCKET_OPTIONS,
    // A connection shared with another namespace would not carry the query.
    forceNew: true,
    query: {
      'x-kelvora-application': getApplicationName(state),
      'x-kelvora-application-version': getAppParamsAppVersion(state),
      'x-kelvora-application-flavour': getApplicationFlavour(state),
    },
  });
  return discussionSocket;
};

/** Lets what the server pushes into the store. It runs after each sign-in. */
export const initDiscussionSocket = (): Thunk => (dispatch) => {
  dispatch(getDiscussionSocket())
    .off('updated')
    .off('remove-comment')
    .on('updated', (data: Discussion) => {
      if (isDiscussion(data)) dispatch({ type: RECEIVE_DISCUSSION_DATA, data });
    })
    .on('remove-comment', (data: CommentRef) => {
      if (isCommentRef(data)) dispatch({ type: resolve(REMOVE_COMMENT), data });
    });
};

/** Fetches the room's discussions and what was removed since the last join. From then on the server pushes changes. */
export const joinDiscussion =
  (room: DiscussionRoom): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const { token, _id: _userId } = getUserProfile(state);
    const request = {
      ...room,
      token,
      _userId,
      _ownerId: getCurrentOwnerMemberId(state),
      lastSyncTimestamp: getLastDiscussionSync(state),
    };
    // An answer can take as long as the network is away, and is not for whoever has signed in since.
    const isSameSession = watchSession(getState);
    const originalData = askedWith(state);

    dispatch({ type: FETCH_USER_DISCUSSIONS });
    dispatch(getDiscussionSocket())
      .emit('join-discussion', request, (payload: Discussion[]) => {
        if (!isSameSession()) return;
        const admitted = admit(listOf(isDiscussion), payload);
        if (admitted) dispatch({ type: resolve(FETCH_USER_DISCUSSIONS), payload: admitted.value, originalData });
        else dispatch({ type: reject(FETCH_USER_DISCUSSIONS), payload: JOIN_REFUSED });
      })
      .emit('sync-discussions', request, (payload: CommentRef[]) => {
        if (isSameSession() && listOf(isCommentRef)(payload)) dispatch({ type: resolve(SYNC_DISCUSSIONS), payload });
      });
  };

const JOIN_REFUSED = { message: 'The room could not be joined', isNetworkError: true } as const;

export const leaveDiscussion =
  (room: DiscussionRoom): Thunk =>
  (dispatch, getState) => {
    dispatch(getDiscussionSocket()).emit('leave-discussion', { ...room, token: getUserProfile(getState()).token });
  };

/** Joins now and after every reconnection, which brings what was missed meanwhile. The result leaves the room. */
export const stayInDiscussionRoom =
  (room: DiscussionRoom): Thunk<() => void> =>
  (dispatch) => {
    const join = () => dispatch(joinDiscussion(room));
    const manager = dispatch(getDiscussionSocket()).io;
    join();
    manager.on('reconnect', join);
    return () => {
      manager.off('reconnect', join);
      dispatch(leaveDiscussion(room));
    };
  };

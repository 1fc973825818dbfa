import { io, type Socket } from 'socket.io-client';
import { translate } from '#/i18n/translate';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { type CommentRef, type Discussion, IDiscussionCommentType } from '#/models/discussions/discussion';
import { DISCUSSION_NAMESPACE, type DiscussionRoom, getRoomNames, getRoomNamesOf } from '#/models/discussions/rooms';
import { commentsToCreate, getLastDiscussionSync, selectDiscussion } from '#/models/discussions/selectors';
import { admit, listOf } from '#/models/helpers/shapes';
import {
  getApplicationFlavour,
  getApplicationName,
  getAppParamsAppVersion,
  getAppWebsocketPath,
  isStandaloneLaunch,
} from '#/models/launch/selectors';
import type { Id } from '#/models/types';
import { getUserProfile } from '#/models/user/selectors';
import { SOCKET_OPTIONS } from '#/services/sockets/sockets';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { FETCH_USER_DISCUSSIONS, RECEIVE_DISCUSSION_DATA, REMOVE_COMMENT, SYNC_DISCUSSIONS } from '#/store/ActionTypes';
import { reject, resolve } from '#/store/requestActions';
import { watchSession } from '#/store/session';
import type { Thunk } from '#/store/types';
import { askedWith } from './actions';
import { isCommentRef, isDiscussion } from './requests';

let discussionSocket: Socket | undefined;

type Membership = {
  readonly token: string | null | undefined;
  readonly isSameSession: () => boolean;
  readonly patience: ReturnType<typeof setTimeout>;
};

const PATIENCE_MS = 10_000;

/** Who has joined each room, by its name. The socket outlives their session. */
const memberships = new Map<string, Membership>();

/** How many screens stay in each room. The server counts the socket once, so only the last of them may leave. */
const stays = new Map<string, number>();

/** Connects when it is first asked for, and stays connected for as long as the app runs, across logouts. */
export const getDiscussionSocket = (): Thunk<Socket> => (_dispatch, getState) => {
  const state = getState();
  discussionSocket ??= io((getAppWebsocketPath(state) ?? '') + DISCUSSION_NAMESPACE, {
    ...SOCKET_OPTIONS,
    autoConnect: !isStandaloneLaunch(state),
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
export const initDiscussionSocket = (): Thunk => (dispatch, getState) => {
  const isForLearner = (pushed: Discussion) =>
    getRoomNamesOf({ ...selectDiscussion(getState(), pushed._id), ...pushed }).some((name) =>
      memberships.get(name)?.isSameSession(),
    );

  dispatch(getDiscussionSocket())
    .off('updated')
    .off('remove-comment')
    .on('updated', (pushed: Discussion) => {
      const data = admit(isDiscussion, pushed)?.value;
      if (data && isForLearner(data)) dispatch({ type: RECEIVE_DISCUSSION_DATA, data });
    })
    .on('remove-comment', (data: CommentRef) => {
      if (isCommentRef(data)) dispatch(watchingAnswers(() => dispatch({ type: resolve(REMOVE_COMMENT), data })));
    });
};

/** Fetches the room's discussions and what was removed since the last join. From then on the server pushes changes. */
export const joinDiscussion =
  (room: DiscussionRoom): Thunk =>
  (dispatch, getState) => {
    const [name] = getRoomNames(room);
    if (!name) return;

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
    const originalData = { ...askedWith(state), roomName: name };
    const fail = () => {
      if (isSameSession()) dispatch({ type: reject(FETCH_USER_DISCUSSIONS), payload: JOIN_FAILED, originalData });
    };
    // Whoever waits is told, but the answer is still welcome.
    const patience = setTimeout(fail, PATIENCE_MS);
    clearTimeout(memberships.get(name)?.patience);
    memberships.set(name, { token, isSameSession, patience });

    dispatch({ type: FETCH_USER_DISCUSSIONS, originalData });
    dispatch(getDiscussionSocket())
      .emit('join-discussion', request, (payload: Discussion[]) => {
        clearTimeout(patience);
        if (!isSameSession()) return;
        const admitted = admit(listOf(isDiscussion), payload);
        if (!admitted) return fail();
        const received = { type: resolve(FETCH_USER_DISCUSSIONS), payload: admitted.value, originalData };
        dispatch(watchingAnswers(() => dispatch(received)));
      })
      .emit('sync-discussions', request, (payload: CommentRef[]) => {
        if (isSameSession() && listOf(isCommentRef)(payload))
          dispatch(watchingAnswers(() => dispatch({ type: resolve(SYNC_DISCUSSIONS), payload })));
      });
  };

/** What others remove may take an answer along that was still being written, or to be sent: its author is told. */
const watchingAnswers =
  (receive: () => void): Thunk =>
  (_dispatch, getState) => {
    const isThere = (discussionId: Id) => Boolean(selectDiscussion(getState(), discussionId));
    const waiting = commentsToCreate(getState()).filter(({ type }) => type === IDiscussionCommentType.COMMENT);
    const begun = Object.keys(getState().comment.drafts).filter(isThere);
    receive();
    if (![...waiting.map(({ _discussionId }) => _discussionId), ...begun].every(isThere))
      toast({ type: TOAST_TYPE.WARNING, text: translate('global-user:track.loadingInacessibleTitle') });
  };

const JOIN_FAILED = { message: 'The room could not be joined', isNetworkError: true } as const;

/** With the token that joined: after a logout the store has none, and the next learner would inherit the room. */
export const leaveDiscussion =
  (room: DiscussionRoom): Thunk =>
  (dispatch) => {
    const [name = ''] = getRoomNames(room);
    const membership = memberships.get(name);
    if (!membership) return;
    clearTimeout(membership.patience);
    memberships.delete(name);
    dispatch(getDiscussionSocket()).emit('leave-discussion', { ...room, token: membership.token });
  };

/** Joins now and after every reconnection, which brings what was missed meanwhile. The result ends the stay. */
export const stayInDiscussionRoom =
  (room: DiscussionRoom): Thunk<() => void> =>
  (dispatch) => {
    const [name = ''] = getRoomNames(room);
    const join = () => dispatch(joinDiscussion(room));
    const manager = dispatch(getDiscussionSocket()).io;
    stays.set(name, (stays.get(name) ?? 0) + 1);
    join();
    manager.on('reconnect', join);

    return () => {
      manager.off('reconnect', join);
      const others = (stays.get(name) ?? 1) - 1;
      if (others > 0) {
        stays.set(name, others);
      } else {
        stays.delete(name);
        dispatch(leaveDiscussion(room));
      }
    };
  };

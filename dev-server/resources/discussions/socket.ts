/*
 * Serves the live side of discussions: sockets join rooms, fetch what they missed and hear of
 * changes. Requests pass through answer, which finds the user by token before the handler runs and
 * hands the result to the acknowledgement. Joining stores the token on the socket, and tell checks
 * that stored token again at each event. The returned functions let HTTP code announce updates and
 * removals.
 */
import type { CommentRef, Discussion, DiscussionComment } from '#/models/discussions/discussion';
import { DISCUSSION_NAMESPACE, type DiscussionRoom, getRoomNames, getRoomNamesOf } from '#/models/discussions/rooms';
import { isMap } from '#/models/helpers/mergeDeep';
import type { Id } from '#/models/types';
import type { Platform } from '../../kit/platform';
import { findUserByToken } from '../../kit/tokens';
import { discussions, removals } from '../../seed/discussions';
import { canSeeContent, listDiscussions, presentDiscussion } from './views';

type Request = DiscussionRoom & { token?: string; lastSyncTimestamp?: number };

export type DiscussionRooms = ReturnType<typeof mountDiscussionSocket>;

/** Returns the ways of telling a discussion's rooms what has happened to it. */
export function mountDiscussionSocket({ io, db }: Platform) {
  const namespace = io.of(DISCUSSION_NAMESPACE);

  namespace.on('connection', (socket) => {
    /** The token alone says who is asking. */
    const answer = (event: string, respond: (request: Request, userId: Id) => unknown) =>
      socket.on(event, (request: Request | undefined, acknowledge: unknown) => {
        // A missing request or an unknown token gives a 401 answer instead of an exception, and
        // the handler is not run.
        const user = findUserByToken(db, request?.token);
        const response = request && user ? respond(request, user._id) : { status: 401, message: 'Unauthorized' };
        if (typeof acknowledge === 'function') acknowledge(response);
      });

    answer('join-discussion', (request, userId) => {
      // A discussion that is not stored yet is judged by the content ids in the request itself.
      const content = discussions(db).get(request._discussionId ?? '') ?? request;
      // A refused join returns before the token or the rooms are touched, so earlier rooms stay
      // joined.
      if (!canSeeContent(db, userId, content)) return { status: 404, message: 'Not found' };
      const rooms = getRoomNames(request);
      socket.data.token = request.token;
      socket.join(rooms);
      // One shared room name is enough for a discussion to be listed.
      return listDiscussions(db, userId, (discussion) =>
        getRoomNamesOf(discussion).some((room) => rooms.includes(room)),
      );
    });

    // Of every room: the app keeps one mark for all of them.
    answer('sync-discussions', ({ lastSyncTimestamp = 0 }) =>
      [...removals(db).values()]
        .filter(({ removedAt }) => removedAt >= lastSyncTimestamp)
        .map(({ commentId, discussionId }) => ({ commentId, discussionId })),
    );

    // Without a token too: screens leave their rooms after a logout.
    socket.on('leave-discussion', (request: unknown) => {
      // A request that is no map leaves no room.
      for (const room of isMap(request) ? getRoomNames(request) : []) socket.leave(room);
    });
  });

  function tell(discussion: Discussion, event: string, data: unknown) {
    const rooms = getRoomNamesOf(discussion);
    // Sockets are walked one by one because each token must still belong to a user; a socket in
    // several matching rooms gets the event once.
    for (const socket of namespace.sockets.values()) {
      if (rooms.some((room) => socket.rooms.has(room)) && findUserByToken(db, socket.data.token))
        socket.emit(event, data);
    }
  }

  return {
    tellUpdate(discussion: Discussion, item?: DiscussionComment) {
      // The item is matched by identity, so it must be the very object held in comments, or it
      // would appear twice once it is put in front.
      const others = discussion.comments?.filter((other) => other !== item) ?? [];
      tell(
        discussion,
        'updated',
        presentDiscussion(db, { ...discussion, comments: item ? [item, ...others] : others }),
      );
    },
    tellRemoval: (discussion: Discussion, post: CommentRef) => tell(discussion, 'remove-comment', post),
  };
}

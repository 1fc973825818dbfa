import { omitKeys } from '#/models/helpers/collections';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, Id } from '#/models/types';
import type { CommentRef, Discussion, DiscussionComment } from './discussion';
import { findDiscussion, isSameDiscussion } from './posts';
import { getRoomNamesOf } from './rooms';

// Each function gives back the same collection when it has nothing to change.
type Discussions = ById<Discussion>;

/**
 * A discussion as a fetch or a join gives it. `known` is what the store held when that was asked for: an item that
 * has been confirmed or pushed since may be newer than the answer, and stays.
 */
export function withFetchedDiscussion(discussions: Discussions, fetched: Discussion, known = discussions): Discussions {
  const stored = discussions[fetched._id];
  const twin = !stored && findWaitingTwin(discussions, fetched);
  if (twin) return withCreatedDiscussion(discussions, twin._id, fetched);

  const isNewer = ({ _id }: DiscussionComment) =>
    !known[fetched._id]?.comments?.some((item) => item._id === _id && !item.toCreate);
  const { comments, ...rest } = fetched;
  const received = comments ? withItemsOf(fetched, stored, isNewer) : rest;
  // An answer that is no longer the chosen one may come without a word about it.
  const merged = mergeDeep(
    stored,
    stored?.isSelectedDiscussion ? { isSelectedDiscussion: false, ...received } : received,
  );
  return merged === stored ? discussions : { ...discussions, [fetched._id]: merged };
}

/**
 * A join's answer is all that the room holds. Of what was `known` when it was asked for, the rest has been removed:
 * the list of removals can miss it, since one mark serves all rooms.
 */
export function withoutGone(
  discussions: Discussions,
  roomName: string,
  fetched: readonly Discussion[],
  known: Discussions,
): Discussions {
  const present = new Set(fetched.map(({ _id }) => _id));
  const gone = Object.values(known).filter(
    (discussion) =>
      !discussion.toCreate && !present.has(discussion._id) && getRoomNamesOf(discussion).includes(roomName),
  );
  return omitKeys(
    discussions,
    gone.map(({ _id }) => _id),
  );
}

/**
 * The server's copy takes the place of the discussion that was made here, maybe under another id. What is stored may be
 * newer: a colleague's answer can be pushed before the author's device hears that the discussion was saved.
 */
export function withCreatedDiscussion(discussions: Discussions, localId: Id, created: Discussion): Discussions {
  const { _id } = created;
  const merged = [discussions[localId], discussions[_id]].reduce<Discussion>(
    (copy, stored) => withItemsOf(copy, stored, () => true),
    created,
  );
  const comments = merged.comments?.map((item) => (item.toCreate ? { ...item, _discussionId: _id } : item));
  return {
    ...omitKeys(discussions, [localId]),
    [_id]: { ...merged, ...(comments && { comments }), ...(_id !== localId && { localId }) },
  };
}

/** The learner's own discussion, back from the server before the answer to its creation, which may be lost. */
const findWaitingTwin = (discussions: Discussions, received: Discussion) =>
  Object.values(discussions).find((waiting) => waiting.toCreate && isSameDiscussion(waiting, received));

/** A pushed discussion carries its new or changed item first. */
export function withPushedDiscussion(discussions: Discussions, pushed: Discussion): Discussions {
  const stored = discussions[pushed._id];
  const twin = !stored && findWaitingTwin(discussions, pushed);
  if (twin) return withCreatedDiscussion(discussions, twin._id, pushed);
  if (!stored?._id) return { ...discussions, [pushed._id]: pushed };

  const next = { ...discussions, [pushed._id]: { ...stored, isSelectedDiscussion: !!pushed.isSelectedDiscussion } };
  const item = pushed.comments?.[0];
  if (!item) return next;
  return (holdsItem(stored, item._id) ? withReplacedItem : withAppendedItem)(next, pushed._id, item);
}

export function withAppendedItem(discussions: Discussions, discussionId: Id, item: DiscussionComment): Discussions {
  const discussion = findDiscussion(discussions, discussionId);
  if (!discussion) return discussions;
  return { ...discussions, [discussion._id]: { ...discussion, comments: [...(discussion.comments ?? []), item] } };
}

export function withReplacedItem(discussions: Discussions, discussionId: Id, item: DiscussionComment): Discussions {
  const discussion = discussions[discussionId];
  if (!discussion || !holdsItem(discussion, item._id)) return discussions;
  const comments = discussion.comments?.map((stored) => (stored._id === item._id ? item : stored));
  return { ...discussions, [discussionId]: { ...discussion, comments } };
}

export function withoutPost(discussions: Discussions, { commentId, discussionId }: CommentRef): Discussions {
  const discussion = findDiscussion(discussions, discussionId);
  if (!discussion) return discussions;
  if (!commentId) return omitKeys(discussions, [discussion._id]);
  if (!holdsItem(discussion, commentId)) return discussions;
  const comments = discussion.comments?.filter((item) => item._id !== commentId);
  return { ...discussions, [discussion._id]: { ...discussion, comments } };
}

/** The server's copy, followed by what the learner has added to the stored one and the server still lacks. */
export const withWaitingItems = (received: Discussion, stored: Discussion | undefined) =>
  withItemsOf(received, stored, (item) => item.toCreate);

function withItemsOf(
  received: Discussion,
  stored: Discussion | undefined,
  stays: (item: DiscussionComment) => unknown,
) {
  const kept = stored?.comments?.filter((item) => !holdsItem(received, item._id) && stays(item)) ?? [];
  return kept.length > 0 ? { ...received, comments: [...(received.comments ?? []), ...kept] } : received;
}

const holdsItem = (discussion: Discussion, itemId: Id) => discussion.comments?.some((item) => item._id === itemId);

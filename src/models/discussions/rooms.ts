import type { Id } from '#/models/types';
import { DISCUSSION_CONTENT_KEYS, type Discussion, type DiscussionContentKey } from './discussion';

/** The platform spells it so. */
export const DISCUSSION_NAMESPACE = '/v1/learner/dicussions';

/** Named by one key: the discussions of a piece of content, or a single discussion. */
export type DiscussionRoom = { readonly [Key in DiscussionContentKey | '_discussionId']?: Id };

/** None for a room whose id is empty. */
export const getRoomNames = (room: DiscussionRoom) =>
  [...DISCUSSION_CONTENT_KEYS, '_discussionId' as const].filter((key) => room[key]).map((key) => `${key}:${room[key]}`);

/** The rooms that hear of a discussion. */
export const getRoomNamesOf = (discussion: Discussion) =>
  getRoomNames({ ...discussion, _discussionId: discussion._id });

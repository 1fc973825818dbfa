import type { Id } from '#/models/types';
import type { DiscussionContentKey } from './discussion';

/** The platform spells it so. */
export const DISCUSSION_NAMESPACE = '/v1/learner/dicussions';

/** Named by one key: the discussions of a piece of content, or a single discussion. */
export type DiscussionRoom = { readonly [Key in DiscussionContentKey | '_discussionId']?: Id };

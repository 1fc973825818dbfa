import type { Id, IsoDate, ValueOf } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';

export const DISCUSSION_WATCH_MODE = { NOTIFY: 'notify', SILENT: 'silent' } as const;

export const IDiscussionCommentType = {
  COMMENT: 'comment',
  UPVOTE: 'upvote',
  UPVOTE_CANCEL: 'upvote-cancel',
  DOWNVOTE: 'downvote',
  REPORT_ABUSE: 'reportAbuse',
  REPORT_PROMOTION: 'reportPromotion',
} as const;

export const IDiscussionAudienceType = {
  ADMIN: 'admin',
  PRIVATE: 'private',
  PUBLIC: 'public',
  AUTHOR: 'author',
} as const;

/** A thread on one piece of content. Its `title` is the opening post. */
export type Discussion = Post &
  DiscussionContent & {
    readonly title?: string;
    /** The id under which this device made it, if the server has given it another: what has begun with it goes on. */
    readonly localId?: Id;
    /** Its author's name. */
    readonly userName?: string;
    /** Answers, votes and likes, in the order of their arrival. */
    readonly comments?: readonly DiscussionComment[];
    readonly audience?: { readonly type: ValueOf<typeof IDiscussionAudienceType> };
    /** On a question tip, the answer that its author has chosen. */
    readonly isSelectedDiscussion?: boolean;
  };

/** An answer, a vote or a like. */
export type DiscussionComment = Post & {
  readonly type: ValueOf<typeof IDiscussionCommentType>;
  readonly body?: string;
  /** The liker's name, until the server's copy arrives. */
  readonly userName?: string;
  readonly lastUpdate?: IsoDate;
  readonly sending?: boolean;
  readonly sendingError?: boolean;
  readonly _discussionId?: Id;
};

/** What discussions and their items have in common. */
export type Post = {
  /** Made on the device. The server keeps an item's, but may give a discussion another. */
  readonly _id: Id;
  readonly _userId: Id;
  readonly user?: PublicUser;
  readonly clientCreationDate?: number;
  readonly creationDate?: IsoDate;
  readonly lang?: string;
  /** Fresh from its factory, not yet in the store. */
  readonly temp?: boolean;
  /** Waits to be sent. */
  readonly toCreate?: boolean;
};

export const DISCUSSION_CONTENT_KEYS = ['timelineActionCommonId', '_tipsId', '_lessonId', '_lessonSessionId'] as const;
export type DiscussionContentKey = (typeof DISCUSSION_CONTENT_KEYS)[number];

/** What is discussed: exactly one of the keys. `_notionId` narrows a lesson to one of its pages. */
export type DiscussionContent = { readonly [Key in DiscussionContentKey | '_notionId']?: Id };

/** Names an item, or without `commentId` the whole discussion. */
export type CommentRef = { readonly commentId?: Id; readonly discussionId: Id };

/** A removal that waits. */
export type Removal = CommentRef & {
  /** Of a discussion that the server had not confirmed: it may have it all the same, under an id of its own. */
  readonly clientCreationDate?: number;
};

/** The key of a removal or a report while it waits. */
export const getQueueKey = ({ commentId, discussionId }: CommentRef) => commentId || discussionId;

export type DiscussionWatcher = { readonly _discussionId?: Id; readonly mode: ValueOf<typeof DISCUSSION_WATCH_MODE> };

/** A user as the server embeds them in what they wrote. */
export type PublicUser = Pick<UserProfile, '_id'> & Partial<UserProfile>;

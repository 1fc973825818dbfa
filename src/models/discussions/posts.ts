import dayjs from 'dayjs';
import { EMPTY_MAP } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { ById, Id } from '#/models/types';
import { type Discussion, IDiscussionCommentType, type Post } from './discussion';

export const isCommentTemporary = (post?: Post) => !!post?.toCreate;

/** An empty record when nothing waits. */
export const getFirstTemporaryComment = <Item extends Post>(posts?: readonly Item[]): Item | typeof EMPTY_MAP =>
  posts?.find(isCommentTemporary) ?? EMPTY_MAP;

export const getDiscussionIndex = (discussions: readonly Post[] | undefined, discussion: Partial<Post>) =>
  discussions?.findIndex(({ _id }) => _id === discussion._id) ?? -1;

/** For a row, and what belongs to it: it stays the same when the server gives the discussion an id of its own. */
export const getDiscussionKey = ({ localId, _id }: Discussion) => localId ?? _id;

/** Also by the id that it had while it waited. */
export const findDiscussion = (discussions: ById<Discussion>, id: Id): Discussion | undefined =>
  discussions[id] ?? Object.values(discussions).find(({ localId }) => localId === id);

/** Whatever their ids: the time on its author's device goes with a discussion. */
export const isSameDiscussion = (made: Pick<Discussion, '_userId' | 'clientCreationDate'>, received: Discussion) =>
  toTime(made.clientCreationDate) === toTime(received.clientCreationDate) && made._userId === received._userId;

/** To the second, in local time with its offset. */
export const discDate = (post: Post) => dayjs(getDisplayTime(post)).format();

/** The post's age in words: "5 minutes". */
export const creationDate = (post: Post, now = Date.now()) => getAge(post, now, true);

/** "5 minutes ago" */
export const getCreationDateForTip = (post: Post, now = Date.now()) => getAge(post, now);

/** Oldest first. Posts of the same second stay in their order. */
export const sortChronologically = <Item extends Post>(posts: readonly Item[]): readonly Item[] =>
  sortByNumber(posts, (post) => Math.floor(getDisplayTime(post) / 1000), 'ASC');

/** The answers, without the votes. */
export const getDiscussionComments = memo(
  (discussion?: Discussion) =>
    sortChronologically(discussion?.comments?.filter(({ type }) => type === IDiscussionCommentType.COMMENT) ?? []),
  { length: 1 },
);

export const getNbComments = (discussion?: Discussion) => getDiscussionComments(discussion).length;

/** The discussions and their answers together. */
export const getNbDiscussions = memo(
  (discussions?: readonly Discussion[]) =>
    discussions?.reduce((count, discussion) => count + 1 + getNbComments(discussion), 0) ?? 0,
);

const getDisplayTime = (post: Post) => toTime(post.clientCreationDate || post.creationDate);

/** A post of a device whose clock is ahead is new, and not yet to come. */
const getAge = (post: Post, now: number, withoutSuffix?: boolean) =>
  dayjs(getDisplayTime(post)).from(Math.max(now, getDisplayTime(post)), withoutSuffix);

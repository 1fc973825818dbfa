import dayjs from 'dayjs';
import { type Discussion, IDiscussionCommentType, type Post } from '#/models/discussions/discussion';
import { type Collection, toList } from '#/models/helpers/collections';
import { sortByNumber } from '#/models/helpers/comparators';
import { createSelector } from '#/models/helpers/createSelector';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import type { Id, Maybe } from '#/models/types';
import { getCurrentMemberUserProfile } from '../account/memberSelectors';
import type { CreatorLesson } from '../creatorLesson';
import type { CreatorState } from '../creatorState';

export const filterFromLesson = <Thread extends { readonly _lessonId?: Id | null }>(
  discussions: Collection<Thread>,
  lessonId: Id,
) => toList(discussions).filter(({ _lessonId }) => _lessonId === lessonId);

export const selectDiscussionFromLesson = createSelector(
  [
    (state: CreatorState) => state.memberDiscussion?.discussions,
    (_: CreatorState, lesson: Maybe<CreatorLesson>) => lesson?._id ?? '',
  ],
  (discussions, lessonId): readonly Discussion[] => filterFromLesson(discussions, lessonId),
);

export const nbDicussions = (state: CreatorState, lesson: Maybe<CreatorLesson>) =>
  selectDiscussionFromLesson(state, lesson).length;

/** In local time. A post without a date is dated when this is first asked. */
export const discDate = memo((post: Pick<Post, 'clientCreationDate' | 'creationDate'>) =>
  dayjs(post.clientCreationDate || post.creationDate || undefined).format(),
);

/** What was written, without votes and reports, the oldest first. */
export const selectComments = memo((discussion: Maybe<Discussion>) =>
  sortByNumber(
    toList(discussion?.comments).filter(({ type }) => type === IDiscussionCommentType.COMMENT),
    (comment) => toTime(discDate(comment)),
    'ASC',
  ),
);

/** A translation is offered of what is known to be in another language than the creator's. */
export const isTranslateEnabledOnMember = (state: CreatorState, post: Maybe<Pick<Post, 'lang'>>) =>
  Boolean(post?.lang && post.lang !== getCurrentMemberUserProfile(state)?.locale);

export const isTranslationInprogressOnMember = (state: CreatorState, postId: Id) =>
  state.memberDiscussion?.translationsInProgress?.[postId];

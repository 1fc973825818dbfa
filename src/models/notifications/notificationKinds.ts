/*
 * Sorts notifications by the type of their destination, and finds user mentions in titles.
 */
import type { UserNotification } from './userNotification';

/**
 * Typed as unknown so that `includes` accepts a missing type, which matches nothing.
 */
const MANAGER_KINDS: readonly unknown[] = ['manager-user-deactivation', 'manager-multiple-users-deactivation'];
const COMMENT_KINDS: readonly unknown[] = ['discussion-lesson-comment', 'discussion-timeline-comment'];

export const isManagerNotification = ({ destination }: UserNotification) => MANAGER_KINDS.includes(destination?.type);

/** Its discussion can be watched. */
export const isCommentNotification = ({ destination }: UserNotification) => COMMENT_KINDS.includes(destination?.type);

export const isDiscussionNotification = (notification: UserNotification) =>
  isCommentNotification(notification) || notification.destination?.type === 'new-discussion-tips';

/**
 * "[Ann](user-12)" matches and "[Ann](lesson-12)" does not.
 */
export const mentionsUser = ({ title }: UserNotification) => /\[.+\(user-.+\)/.test(title ?? '');

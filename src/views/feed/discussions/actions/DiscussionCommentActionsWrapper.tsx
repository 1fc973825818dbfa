/*
 * Connects a post to the store and to the actions on it. Selectors say whether it is the learner's
 * own and whether it still waits to be synced, which disables the actions. Copy is done here,
 * while remove and report turn the post into a reference and dispatch an action for it. A host can
 * replace the ownership test and the actions.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Observable } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { CommentRef, Discussion, DiscussionComment, Post } from '#/models/discussions/discussion';
import { doesCommentNeedSync, isMyComment } from '#/models/discussions/selectors';
import { copyToClipboard } from '#/platform/system/clipboard';
import { removeComment, reportComment } from '#/services/discussions/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { RootState, Thunk } from '#/store/types';
import { DiscussionCommentActions } from './DiscussionCommentActions';

type PostAction = (post: CommentRef) => Thunk<Observable<unknown>>;

/**
 * A host's source replaces the default one as a whole. For an action that it leaves out nothing is
 * dispatched: there is no fallback to the default.
 */
export type ActionSource = { readonly onRemoveComment?: PostAction; readonly onReportComment?: PostAction };

type Props = {
  /** An answer must carry its `_discussionId`. */
  item: Discussion | DiscussionComment;
  isMyCommentSelector?: (state: RootState, post: Post) => boolean;
  actionSourceSelector?: ActionSource;
  disableActions?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const DEFAULT_ACTION_SOURCE: ActionSource = { onRemoveComment: removeComment, onReportComment: reportComment };

/** Lets the learner copy a post, and remove their own or report another's. */
export function DiscussionCommentActionsWrapper(props: Props) {
  const { item, isMyCommentSelector = isMyComment, actionSourceSelector = DEFAULT_ACTION_SOURCE } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isOwnComment = useAppSelector((state) => isMyCommentSelector(state, item));
  const isPending = useAppSelector((state) => doesCommentNeedSync(state, item._id));

  const run = (action: PostAction | undefined) => {
    if (action) fireAndForget(dispatch(action(toRef(item))));
  };
  // The stored text is copied, so a link keeps its written form, such as `[Fire](lesson-1)`. An
  // answer has its text in `body`, a discussion in `title`. The toast waits for the clipboard's
  // answer and shows only if that is true.
  const copy = async () => {
    const isCopied = await copyToClipboard((isAnswer(item) ? item.body : item.title) ?? '');
    if (isCopied) toast({ type: TOAST_TYPE.SUCCESS, duration: 300, text: t('global-user:chat.commentActions.copied') });
  };
  // The toast doesn't wait for the report, whose outcome isn't shown here.
  const report = () => {
    toast({ type: TOAST_TYPE.SUCCESS, duration: 2000, text: t('global-user:chat.commentActions.reportMessage') });
    run(actionSourceSelector.onReportComment);
  };

  return (
    <DiscussionCommentActions
      isOwnComment={isOwnComment}
      disableActions={props.disableActions || isPending}
      onCopy={copy}
      onRemove={() => run(actionSourceSelector.onRemoveComment)}
      onReport={report}
      containerStyle={props.containerStyle}
    >
      {props.children}
    </DiscussionCommentActions>
  );
}

const isAnswer = (item: Props['item']): item is DiscussionComment => 'type' in item && item.type === 'comment';

/**
 * Answer `a-1` of discussion `a` gives `{ commentId: 'a-1', discussionId: 'a' }`, and the
 * discussion itself `{ discussionId: 'a' }`. A reference without `commentId` thus means the
 * discussion.
 */
const toRef = (item: Props['item']): CommentRef =>
  isAnswer(item) ? { commentId: item._id, discussionId: item._discussionId ?? '' } : { discussionId: item._id };

/*
 * Shows the discussions of one content above a composer that starts a new one. They are selected
 * from the store by content, while new discussions and answers are dispatched as actions. Whether
 * the inputs for answers are disabled decides which callbacks the list gets: to send from where
 * the user is, or to open the thread's own screen. With a custom header the body is returned bare,
 * to sit in another page; otherwise it gets a page and a header of its own.
 */
import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Discussion } from '#/models/discussions/discussion';
import * as factories from '#/models/discussions/factories';
import {
  DISCUSSION_LIST_TYPE,
  type DiscussionListType,
  getDiscussionIdKeyFromType,
  isNewestFirst,
} from '#/models/discussions/listTypes';
import { selectCommentFromContentId } from '#/models/discussions/selectors';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { goToDiscussionCommentsList } from '#/navigation/actions/discussions';
import { createComment, createDiscussion } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { DiscussionPostInputItem, pinnedComposerStyle } from './composer/DiscussionPostInputItem';
import { DiscussionPage } from './DiscussionPage';
import { EmptyRoom } from './EmptyRoom';
import { HeaderDiscussion } from './HeaderDiscussion';
import { DiscussionList, type DiscussionListProps } from './list/DiscussionList';
import { DiscussionNoContent } from './list/DiscussionNoContent';
import { MissingDiscussionPage } from './MissingDiscussion';
import { useDiscussionPageNavigationGuard, useJoinDiscussionRoom } from './roomHooks';

/**
 * The list props given by the caller are spread last and override those set here.
 */
type Props = Partial<DiscussionListProps> & {
  type: DiscussionListType;
  contentId: Id;
  /** For a place within another page. */
  customHeader?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Serves twice: as the default for disabling the inputs, and to keep replies on the thread's
 * screen even if a caller enables them.
 */
const ANSWERS_ON_THEIR_OWN_SCREEN = Platform.OS !== 'web';

/** All the discussions of one content, over a composer that starts another. */
export function DiscussionInner(props: Props) {
  const { type, contentId, customHeader, containerStyle, inputContainerStyle, ...list } = props;
  const { isCommentsInputsDisabled = ANSWERS_ON_THEIR_OWN_SCREEN } = props;
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const contentIdKey = getDiscussionIdKeyFromType(type);
  const discussions = useAppSelector((state) => selectCommentFromContentId(state, contentId, contentIdKey));
  useDiscussionPageNavigationGuard({ type });
  useJoinDiscussionRoom({ contentIdKey, contentId });
  // The early returns stand below the hooks, which must run in the same order on every render. A
  // type without an id key cannot name a room, so it counts as missing.
  if (!contentIdKey || !contentId) return <MissingDiscussionPage />;
  // Without a user's id neither a discussion nor an answer could be created, so the page shows its
  // header alone.
  if (!userId) return <DiscussionPage header={<HeaderDiscussion />}>{null}</DiscussionPage>;

  // One computed key, used both to name the room and as the field that ties a new discussion to
  // its content.
  const room = { [contentIdKey]: contentId };
  // What is typed in the lower composer becomes the title of a new discussion, not a comment.
  const start = (title: string) =>
    dispatch(createDiscussion(factories.createDiscussion({ _userId: userId, title, ...room })));
  const answer = (text: string, discussion: Discussion) => dispatch(createComment(userId, discussion, text));
  const openThread = (discussionId: Id) => dispatch(goToDiscussionCommentsList({ type, contentId, discussionId }));

  // In a browser the inputs are enabled by default: the list gets `onPressItemSend` and no reply
  // callback. Elsewhere they are disabled, and both "show more" and reply open the thread. If a
  // caller enables them outside a browser, the list can send, but reply still opens the thread.
  // Only lesson sessions scroll to the bottom by themselves.
  const body = (
    <View style={[styles.fill, containerStyle]}>
      {customHeader}
      <DiscussionList
        discussions={discussions}
        nbTeaserComments={2}
        isCommentsCollapsable={!isCommentsInputsDisabled}
        isCommentsInputsDisabled={isCommentsInputsDisabled}
        isReversed={isNewestFirst(type)}
        autoScrollToBottom={type === DISCUSSION_LIST_TYPE.LESSON_SESSION}
        discussionType={type}
        discussionTypeContentId={contentId}
        DiscussionListEmpty={
          <EmptyRoom room={room}>
            <DiscussionNoContent />
          </EmptyRoom>
        }
        {...(isCommentsInputsDisabled ? { onPressItemShowMore: openThread } : { onPressItemSend: answer })}
        // Only a browser answers in place.
        onPressItemReply={isCommentsInputsDisabled || ANSWERS_ON_THEIR_OWN_SCREEN ? openThread : undefined}
        {...list}
      />
      <DiscussionPostInputItem
        autoFocus
        discussionType={type}
        discussionTypeContentId={contentId}
        onPressSend={start}
        containerStyle={[pinnedComposerStyle, inputContainerStyle]}
      />
    </View>
  );
  return customHeader ? body : <DiscussionPage header={<HeaderDiscussion />}>{body}</DiscussionPage>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

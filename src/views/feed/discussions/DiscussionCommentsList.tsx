/*
 * Shows a single discussion with its answers, above a composer for one more. The outer component
 * settles the type and the content, and the inner one joins the room of that content and selects
 * the discussion from the store. As long as the store has none under this id, an empty room takes
 * the place of the list and sending is disabled. Once it arrives, the selector renders the page
 * again with the list.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { DISCUSSION_LIST_TYPE, getDiscussionIdKeyFromType } from '#/models/discussions/listTypes';
import { getDiscussionKey } from '#/models/discussions/posts';
import { selectDiscussion } from '#/models/discussions/selectors';
import { getUserId } from '#/models/user/selectors';
import type { DiscussionListParams, MainStackParams } from '#/navigation/routes/routeParams';
import { createComment } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { TextInput } from '#/views/components/form/TextInput';
import { DiscussionPostInputItem, pinnedComposerStyle } from './composer/DiscussionPostInputItem';
import { DiscussionPage } from './DiscussionPage';
import { EmptyRoom } from './EmptyRoom';
import { HeaderDiscussion } from './HeaderDiscussion';
import { DiscussionList } from './list/DiscussionList';
import { MissingDiscussion, MissingDiscussionPage } from './MissingDiscussion';
import { useDiscussionPageNavigationGuard, useJoinDiscussionRoom } from './roomHooks';

type Thread = MainStackParams['DiscussionCommentsList'];

/** One discussion with all its answers. */
export function DiscussionCommentsList(props: Partial<DiscussionListParams> & { route: { params: Thread } }) {
  const { params } = props.route;
  // A type or content given as a prop wins over the one in the route. The discussion's id comes
  // from the route alone.
  const type = props.type ?? params.type;
  const contentId = props.contentId ?? params.contentId;
  if (!type || !contentId) return <MissingDiscussionPage />;
  // The key gives each discussion a fresh page, so no state below is carried over when the route
  // moves to another one.
  return (
    <DiscussionCommentsInner key={params.discussionId} {...{ type, contentId }} discussionId={params.discussionId} />
  );
}

export function DiscussionCommentsInner({ type, contentId, discussionId }: Thread) {
  const dispatch = useAppDispatch();
  // A press on reply in the list focuses the composer of the page, as there is no other input for
  // it.
  const input = useRef<TextInput>(null);
  const userId = useAppSelector(getUserId);
  const contentIdKey = getDiscussionIdKeyFromType(type);
  const discussion = useAppSelector((state) => selectDiscussion(state, discussionId));
  useDiscussionPageNavigationGuard({ type });
  // The room is that of the whole content, not of this one discussion.
  useJoinDiscussionRoom({ contentIdKey, contentId });

  // The list component takes several discussions, so it gets this one as an array of one. Until it
  // is loaded, the composer is keyed by the id from the route. `onPressSend` checks the user and
  // the discussion again, because the comment is built from both.
  return (
    <DiscussionPage header={<HeaderDiscussion userName={discussion?.userName} />}>
      {discussion ? (
        <DiscussionList
          discussions={[discussion]}
          nbTeaserComments={10}
          isCommentsCollapsable={false}
          autoScrollToBottom={type === DISCUSSION_LIST_TYPE.LESSON_SESSION}
          autoScrollToBottomParams={{ viewPosition: 1 }}
          onPressItemReply={() => input.current?.focus()}
        />
      ) : (
        <View style={styles.empty}>
          <EmptyRoom room={contentIdKey ? { [contentIdKey]: contentId } : {}}>
            <MissingDiscussion />
          </EmptyRoom>
        </View>
      )}
      <DiscussionPostInputItem
        autoFocus
        customInputRef={input}
        discussionType={type}
        discussionTypeContentId={contentId}
        discussionId={discussion ? getDiscussionKey(discussion) : discussionId}
        isSendingDisabled={!discussion}
        onPressSend={(text) => userId && discussion && dispatch(createComment(userId, discussion, text))}
        containerStyle={pinnedComposerStyle}
      />
    </DiscussionPage>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center', padding: 20 },
});

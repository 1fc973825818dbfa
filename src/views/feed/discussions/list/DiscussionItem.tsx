import { memo, use, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Discussion, IDiscussionAudienceType } from '#/models/discussions/discussion';
import type { DiscussionListType } from '#/models/discussions/listTypes';
import { getDiscussionComments, getDiscussionKey } from '#/models/discussions/posts';
import { hasCommentDraft, isMyComment } from '#/models/discussions/selectors';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import type { TextInput } from '#/views/components/form/TextInput';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { type ActionSource, DiscussionCommentActionsWrapper } from '../actions/DiscussionCommentActionsWrapper';
import { DiscussionPostInputItem } from '../composer/DiscussionPostInputItem';
import type { DiscussionListRef } from '../scrollHooks';
import { DiscussionCommentList } from './DiscussionCommentList';
import { DiscussionItemActionBar } from './DiscussionItemActionBar';
import { DataSourceContext } from './dataSource';
import { POST_INDENT, PostLine } from './PostLine';

/** What a list hands to each of its rows. */
export type DiscussionRowSettings = {
  hideComments?: boolean;
  /** Without the bar of likes and replies. */
  isReadOnly?: boolean;
  /** How many answers show at first. */
  nbTeaserComments?: number;
  /** How many more each press shows. */
  maxRenderComments?: number;
  isCommentsCollapsable?: boolean;
  isCommentsInputsDisabled?: boolean;
  /** In a browser, lets the learner answer in place. */
  onPressItemSend?: (text: string, discussion: Discussion) => void;
  onPressItemReply?: (discussionId: Id) => void;
  discussionType?: DiscussionListType;
  discussionTypeContentId?: Id;
  actionSourceSelector?: ActionSource;
  /** Of the learner's own messages to the administrators. */
  discussionItemBgColor?: string;
  discussionItemTextColor?: string;
  justifyProfileImage?: ViewStyle['alignItems'];
  itemStyle?: StyleProp<ViewStyle>;
};

type Props = DiscussionRowSettings & {
  discussion: Discussion;
  discussionIndex: number;
  discussionListRef: DiscussionListRef;
  nbRenderedComments: number | undefined;
  onUpdateRenderedComments: (discussionId: Id, count: number) => void;
};

const IS_WEB = Platform.OS === 'web';

export const DiscussionItem = memo(function DiscussionItem(props: Props) {
  const { discussion, onPressItemSend, actionSourceSelector } = props;
  const source = use(DataSourceContext);
  const input = useRef<TextInput>(null);
  const key = getDiscussionKey(discussion);
  const hasDraft = useAppSelector((state) => hasCommentDraft(state, key));
  const [isReplying, setIsReplying] = useKeptState(`answer to ${key}`, IS_WEB && hasDraft);
  const comments = getDiscussionComments(discussion);
  const isForAdmins = discussion.audience?.type === IDiscussionAudienceType.ADMIN;
  const isMyDiscussion = useAppSelector((state) => isForAdmins && isMyComment(state, discussion));

  const reply = () => {
    if (IS_WEB && !props.isCommentsInputsDisabled) {
      setIsReplying(true);
      input.current?.focus();
    }
    props.onPressItemReply?.(discussion._id);
  };

  return (
    <View style={[styles.item, isMyDiscussion && IS_WEB && styles.own, props.itemStyle]}>
      <DiscussionCommentActionsWrapper
        item={discussion}
        isMyCommentSelector={source.isMyComment}
        actionSourceSelector={actionSourceSelector}
        disableActions={isForAdmins}
      >
        <PostLine
          post={discussion}
          text={discussion.title}
          justifyProfileImage={props.justifyProfileImage}
          isPictureLast={isMyDiscussion}
          bgColor={isMyDiscussion ? props.discussionItemBgColor : undefined}
          textColor={isMyDiscussion ? props.discussionItemTextColor : undefined}
        />
      </DiscussionCommentActionsWrapper>
      <View style={styles.below}>
        {!props.isReadOnly && (
          <DiscussionItemActionBar
            discussion={discussion}
            nbComments={comments.length}
            onPressReply={reply}
            onPressNbComments={reply}
          />
        )}
        {comments.length > 0 && !props.hideComments && (
          <DiscussionCommentList
            discussionListRef={props.discussionListRef}
            discussionIndex={props.discussionIndex}
            discussionId={discussion._id}
            comments={comments}
            nbTeaserComments={props.nbTeaserComments}
            nbRenderedComments={props.nbRenderedComments}
            nbMaxRender={props.maxRenderComments}
            isCollapsable={props.isCommentsCollapsable}
            onUpdateRenderedComments={props.onUpdateRenderedComments}
            actionSourceSelector={actionSourceSelector}
          />
        )}
        {isReplying && onPressItemSend && (
          <DiscussionPostInputItem
            autoFocus
            customInputRef={input}
            discussionType={props.discussionType}
            discussionTypeContentId={props.discussionTypeContentId}
            discussionId={key}
            onPressSend={(text) => onPressItemSend(text, discussion)}
            containerStyle={styles.composer}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { paddingVertical: 6 },
  own: { alignSelf: 'flex-end', minWidth: '60%', maxWidth: '100%' },
  below: { marginLeft: POST_INDENT },
  composer: { paddingHorizontal: 0 },
});

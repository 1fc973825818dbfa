import { memo, use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { DiscussionComment } from '#/models/discussions/discussion';
import { isCommentTemporary } from '#/models/discussions/posts';
import type { Id } from '#/models/types';
import { Touchable } from '#/views/components/buttons/Touchable';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { type ActionSource, DiscussionCommentActionsWrapper } from '../actions/DiscussionCommentActionsWrapper';
import { type DiscussionListRef, useScrollToNewComment } from '../scrollHooks';
import { DataSourceContext } from './dataSource';
import { PostLine } from './PostLine';

type Props = {
  discussionListRef: DiscussionListRef;
  discussionIndex: number;
  discussionId: Id;
  /** Oldest first. */
  comments: readonly DiscussionComment[];
  nbTeaserComments?: number;
  nbRenderedComments?: number;
  nbMaxRender?: number;
  isCollapsable?: boolean;
  onUpdateRenderedComments: (discussionId: Id, count: number) => void;
  actionSourceSelector?: ActionSource;
};

/** The answers under a discussion: the oldest few, and more on demand. */
export function DiscussionCommentList(props: Props) {
  const { discussionListRef, discussionIndex, discussionId, comments, onUpdateRenderedComments } = props;
  const { nbTeaserComments = 3, nbMaxRender = 10, isCollapsable = true } = props;
  const t = useTranslation();
  const nbShown = props.nbRenderedComments ?? nbTeaserComments;
  const shown = comments.slice(0, nbShown);
  const nbHidden = comments.length - shown.length;

  const revealOwnAnswer = useEffectEvent((id: Id, total: number) => {
    if (comments.some(isCommentTemporary)) onUpdateRenderedComments(id, total + 1);
  });
  useEffect(() => revealOwnAnswer(discussionId, comments.length), [discussionId, comments.length]);
  useScrollToNewComment({ discussionListRef, discussionIndex, comments: shown, delay: 500 });

  return (
    <View style={styles.thread}>
      {shown.map((comment, index) => (
        <DiscussionCommentItem
          key={comment._id || index}
          comment={comment}
          discussionId={discussionId}
          actionSourceSelector={props.actionSourceSelector}
        />
      ))}
      {(nbHidden > 0 || isCollapsable) && (
        <Touchable
          onPress={() => onUpdateRenderedComments(discussionId, nbHidden > 0 ? nbShown + nbMaxRender : 0)}
          style={styles.more}
        >
          <View style={styles.rule} />
          <Text style={styles.moreText}>
            {nbHidden > 0 ? `${t('global-user:showMore')} (${nbHidden})` : t('global-user:chat.collapse')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

type ItemProps = Pick<Props, 'discussionId' | 'actionSourceSelector'> & { comment: DiscussionComment };

const DiscussionCommentItem = memo(function DiscussionCommentItem(props: ItemProps) {
  const { comment, discussionId, actionSourceSelector } = props;
  const source = use(DataSourceContext);
  return (
    <BlockBoundary>
      <DiscussionCommentActionsWrapper
        // The server's copy of an answer need not name its discussion.
        item={{ ...comment, _discussionId: discussionId }}
        isMyCommentSelector={source.isMyComment}
        actionSourceSelector={actionSourceSelector}
      >
        <PostLine post={comment} text={comment.body} />
      </DiscussionCommentActionsWrapper>
    </BlockBoundary>
  );
});

const styles = StyleSheet.create({
  thread: { gap: 6, marginTop: 2 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10, minHeight: 26 },
  rule: { width: 30, height: 1, backgroundColor: darkGrey300 },
  moreText: { fontSize: 12, fontWeight: '600', color: darkGrey300 },
});

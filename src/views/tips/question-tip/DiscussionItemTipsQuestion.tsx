import { StyleSheet, View } from 'react-native';
import type { Discussion } from '#/models/discussions/discussion';
import { getCreationDateForTip } from '#/models/discussions/posts';
import { getDiscussionVotesNb, getOwnUserVoteCount } from '#/models/discussions/votes';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { downvote, upvote } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useNow } from '#/views/components/hooks/useMinute';
import { goodAnswerColor } from '#/views/components/theme/palette';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import { usePostAuthor } from '#/views/feed/discussions/list/dataSource';
import { DiscussionItemTipsQuestionBody } from './DiscussionItemTipsQuestionBody';
import { DiscussionItemTipsQuestionVoteBar } from './DiscussionItemTipsQuestionVoteBar';

type Props = {
  tip: Tip;
  discussion: Discussion;
  /** The question's author has chosen this answer. */
  checkedAnswer: boolean;
  onCheckAnswer: (discussionId: Id) => void;
  isOnWidget?: boolean;
};

export function DiscussionItemTipsQuestion({ tip, discussion, checkedAnswer, onCheckAnswer, isOnWidget }: Props) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  const now = useNow();
  const ownVote = useAppSelector((state) => getOwnUserVoteCount(state, discussion));
  const { author, canOpenProfile } = usePostAuthor(discussion);
  const vote = (action: typeof upvote) => userId && dispatch(action(userId, discussion));

  return (
    <View style={styles.line}>
      <ProfilePicture profile={author} size={30} fallbackToAvatar goToProfileOnPress={canOpenProfile} />
      <View style={styles.column}>
        <DiscussionItemTipsQuestionBody
          discussion={discussion}
          author={author}
          goToProfileOnPress={canOpenProfile}
          isCheckedAnswerOnWidget={checkedAnswer && isOnWidget}
          style={checkedAnswer && styles.chosen}
        />
        <DiscussionItemTipsQuestionVoteBar
          date={discussion.toCreate ? undefined : getCreationDateForTip(discussion, now)}
          nbOfVote={getDiscussionVotesNb(discussion)}
          ownVote={ownVote}
          isTipOwner={!!userId && userId === tip._creatorId}
          checkedAnswer={checkedAnswer}
          isOnWidget={isOnWidget}
          onPressUpvote={() => vote(upvote)}
          onPressDownvote={() => vote(downvote)}
          onGoodAnswerChange={() => onCheckAnswer(discussion._id)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  column: { flex: 1, gap: 6 },
  chosen: { borderLeftWidth: 5, borderColor: goodAnswerColor },
});

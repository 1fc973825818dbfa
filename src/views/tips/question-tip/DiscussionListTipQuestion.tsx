import { type ReactElement, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { finalize, tap } from 'rxjs';
import { translate } from '#/i18n/translate';
import { useTranslation } from '#/i18n/useTranslation';
import type { Discussion } from '#/models/discussions/discussion';
import { getDiscussionKey, getNbDiscussions } from '#/models/discussions/posts';
import { sortQuestionDiscussions } from '#/models/discussions/votes';
import { getAnswerLabel } from '#/models/tips/answerLabels';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { setGoodAnswerTip } from '#/services/discussions/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppDispatch } from '#/store/hooks';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import type { ListHandle } from '#/views/components/lists/ScrollNavigationButtons';
import { UniversalFlatlist } from '#/views/components/lists/UniversalFlatlist';
import { Text } from '#/views/components/text/Text';
import { darkGrey300 } from '#/views/components/theme/palette';
import { DiscussionCommentActionsWrapper } from '#/views/feed/discussions/actions/DiscussionCommentActionsWrapper';
import { useJoinDiscussionRoom } from '#/views/feed/discussions/roomHooks';
import { useScrollRetry, useScrollToNewDiscussion } from '#/views/feed/discussions/scrollHooks';
import { DiscussionItemTipsQuestion } from './DiscussionItemTipsQuestion';
import { DiscussionTipQuestionNoContent } from './DiscussionTipQuestionNoContent';

type Props = {
  tip: Tip;
  discussions: readonly Discussion[];
  maxRender?: number;
  /** On a card of the feed, where it neither scrolls nor takes votes. */
  isOnWidget?: boolean;
  DiscussionListHeader?: ReactElement;
  style?: StyleProp<ViewStyle>;
  itemWrapperStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** The answers to a question tip, the best first. It keeps them live while it is mounted. */
export function DiscussionListTipQuestion(props: Props) {
  const { tip, discussions, maxRender, isOnWidget, itemWrapperStyle } = props;
  const { _id: tipsId, cid: tipsCid } = tip;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const discussionListRef = useRef<ListHandle>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  const shown = sortQuestionDiscussions(discussions).slice(0, maxRender);
  const nbAnswers = getNbDiscussions(discussions);

  useJoinDiscussionRoom({ contentIdKey: '_tipsId', contentId: tipsId });
  useScrollToNewDiscussion({ discussionListRef, discussions: shown });
  const retryScroll = useScrollRetry(discussionListRef, shown.length);

  const chooseAnswer = (discussionId: Id) => {
    // The same request takes a choice back: a second press on a slow connection would undo the first.
    if (!tipsId || isChoosing) return;
    setIsChoosing(true);
    const request = dispatch(setGoodAnswerTip({ tipsId, tipsCid, discussionId }));
    fireAndForget(
      request.pipe(
        tap(confirmChoice),
        finalize(() => setIsChoosing(false)),
      ),
    );
  };

  return (
    <UniversalFlatlist
      ref={discussionListRef}
      useBasicView={isOnWidget}
      data={shown}
      keyExtractor={(discussion, index) => getDiscussionKey(discussion) || String(index)}
      renderItem={({ item, index }) => {
        const isChosen = !!item.isSelectedDiscussion;
        const label = getAnswerLabel({ isChosen, votes: item.votes, index, nbAnswers });
        return (
          <View style={[styles.row, itemWrapperStyle]}>
            {label && <Text style={styles.label}>{t(label.key, { count: label.count })}</Text>}
            <BlockBoundary>
              <DiscussionCommentActionsWrapper item={item}>
                <DiscussionItemTipsQuestion
                  tip={tip}
                  discussion={item}
                  checkedAnswer={isChosen}
                  onCheckAnswer={chooseAnswer}
                  isOnWidget={isOnWidget}
                />
              </DiscussionCommentActionsWrapper>
            </BlockBoundary>
          </View>
        );
      }}
      ListHeaderComponent={props.DiscussionListHeader}
      ListEmptyComponent={<DiscussionTipQuestionNoContent tip={tip} />}
      onScrollToIndexFailed={retryScroll}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      windowSize={5}
      scrollEventThrottle={16}
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
    />
  );
}

const confirmChoice = () => toast({ type: TOAST_TYPE.SUCCESS, text: translate('global-user:comment.goodAnswer') });

const styles = StyleSheet.create({
  row: { paddingBottom: 12 },
  label: { marginBottom: 8, fontSize: 12, color: darkGrey300 },
});

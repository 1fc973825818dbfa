/*
 * Lays out a tip's question, its answers and the composer, in a compact and a large arrangement.
 * Both read the answers from the store by the tip's id and hand the same array to the list and to
 * the header, so the header's count starts from what is listed. A press on the moods in the header
 * puts the tip's id into the state of `useReactionsList`, which then supplies the element that
 * shows who has reacted. Sending an answer goes through the store, not through a callback to the
 * parent.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import * as factories from '#/models/discussions/factories';
import { DISCUSSION_LIST_TYPE } from '#/models/discussions/listTypes';
import { selectCommentFromTipsId } from '#/models/discussions/selectors';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { createDiscussion } from '#/services/discussions/localActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { darkGrey100, white } from '#/views/components/theme/palette';
import {
  DiscussionPostInputItem,
  pinnedComposerStyle,
} from '#/views/feed/discussions/composer/DiscussionPostInputItem';
import { type PickerPosition, POSITION } from '#/views/feed/discussions/pickers/placement';
import { ContentType, ReactionsWrapper } from '../reactions/ReactionsWrapper';
import { DiscussionListTipQuestion } from './DiscussionListTipQuestion';
import { TipQuestionContentHeader } from './TipQuestionContentHeader';

type Props = { tip: Tip; design: Design };

/** The question scrolls with its answers, over the composer. */
export function TipQuestionContent({ tip, design }: Props) {
  // Both layouts select by `tip._id`, so a change of tip changes the answers, the header and the
  // composer's target together.
  const discussions = useAppSelector((state) => selectCommentFromTipsId(state, tip._id));
  const { setTipIdMoodFocus, reactionsList } = useReactionsList();
  return (
    <View style={styles.page}>
      <DiscussionListTipQuestion
        tip={tip}
        discussions={discussions}
        DiscussionListHeader={<TipQuestionContentHeader {...{ tip, design, discussions, setTipIdMoodFocus }} />}
        itemWrapperStyle={styles.answer}
      />
      <AnswerComposer tip={tip} position={POSITION.TOP} style={pinnedComposerStyle} />
      {reactionsList}
    </View>
  );
}

/** The composer stands between the question and its answers. */
export function TipQuestionContentLarge({ tip, design }: Props) {
  const discussions = useAppSelector((state) => selectCommentFromTipsId(state, tip._id));
  // The element in `reactionsList` is rendered beside the list and not within its header, as a
  // last child of the page in both layouts.
  const { setTipIdMoodFocus, reactionsList } = useReactionsList();
  return (
    <View style={styles.page}>
      <DiscussionListTipQuestion
        tip={tip}
        discussions={discussions}
        DiscussionListHeader={
          <View style={styles.ruled}>
            <TipQuestionContentHeader isLarge {...{ tip, design, discussions, setTipIdMoodFocus }} />
            <AnswerComposer tip={tip} position={POSITION.BOTTOM} style={styles.inLargeColumn} />
          </View>
        }
        itemWrapperStyle={styles.inLargeColumn}
      />
      {reactionsList}
    </View>
  );
}

/**
 * Hides itself when no user id is known, because a new answer needs `_userId` as its author.
 * `position` says on which side the composer's pickers open, and the two layouts pass opposite
 * values: TOP where the composer is pinned, BOTTOM where it sits in the header.
 */
function AnswerComposer({ tip, position, style }: { tip: Tip; position: PickerPosition; style: StyleProp<ViewStyle> }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUserId);
  // This return must stay below the hooks, since React needs them to run in the same order on each
  // render, with or without a user.
  if (!userId) return null;
  return (
    <DiscussionPostInputItem
      placeholder={t('global-user:chat.commentInputPlaceholders.writeAnswer')}
      discussionType={DISCUSSION_LIST_TYPE.TIPS}
      discussionTypeContentId={tip._id}
      actionModalPosition={position}
      onPressSend={(title) =>
        dispatch(createDiscussion(factories.createDiscussion({ _userId: userId, _tipsId: tip._id, title })))
      }
      containerStyle={style}
    />
  );
}

/**
 * Keeps which tip's reactions are open and builds the matching element. The caller must render
 * `reactionsList` itself, or setting the id shows nothing.
 */
function useReactionsList() {
  const [tipId, setTipIdMoodFocus] = useState<Id>();
  // Closing sets the id back to undefined, which unmounts the wrapper. Its loaded reactions and
  // chosen tab go with it, so the next opening loads afresh and starts on the first tab.
  const reactionsList = tipId ? (
    <ReactionsWrapper contentId={tipId} contentType={ContentType.TIPS} onClose={() => setTipIdMoodFocus(undefined)} />
  ) : null;
  return { setTipIdMoodFocus, reactionsList };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  answer: { paddingHorizontal: 16 },
  ruled: { marginBottom: 12, paddingBottom: 8, borderBottomWidth: 1, borderColor: darkGrey100 },
  inLargeColumn: { paddingHorizontal: 24 },
});

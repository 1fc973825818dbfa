/*
 * Shows a question tip in the feed, with an answer where other cards have comments. The outer
 * component finds the tip through the action and mounts the inner one only if there is one. The
 * inner one reads the discussions by the tip's id, joins the room of that id and builds its own
 * footer, so it uses WidgetCard directly. One handler, open, serves the card, the answers, the
 * link to all of them and the reply button.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { countDiscussionsInRoom, selectCommentFromTipsId } from '#/models/discussions/selectors';
import { getTipFromAction } from '#/models/feed/actionContent';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { darkGrey100, darkGrey400 } from '#/views/components/theme/palette';
import { useOpenTip } from '#/views/tips/cards/useOpenTip';
import { DiscussionListTipQuestion } from '#/views/tips/question-tip/DiscussionListTipQuestion';
import { useJoinDiscussionRoomWithFocus } from '../../discussions/roomHooks';
import { TipFooter } from '../frame/TipFooter';
import { WidgetCard } from '../frame/WidgetCard';
import type { WidgetProps } from '../widgetProps';
import { AuthorName, getVirtualTipsActionStatusLabel, TipExcerpt, TranslateTipsButton } from './tipParts';

export function ActivityTipsQuestionPublishedTimelineWidget(props: WidgetProps) {
  const tip = useAppSelector((state) => getTipFromAction(state, props.action));
  // Split in two because the inner component calls hooks that need tip._id, and hooks cannot come
  // after an early return.
  return tip ? <WidgetsWrapperTipQuestion {...props} tip={tip} /> : null;
}

/** In place of comments, a question's card shows its best answer. */
function WidgetsWrapperTipQuestion(props: WidgetProps & { tip: Tip }) {
  const { tip, action, isLarge, isVirtual, timelineActionCommonId, style, onMoodsIconsPress } = props;
  const t = useTranslation();
  const open = useOpenTip(tip);
  // Selected, counted and joined by the tip's id, and the three have to agree. The
  // timelineActionCommonId takes no part in that; it only decides whether the answers are shown.
  const discussions = useAppSelector((state) => selectCommentFromTipsId(state, tip._id));
  const nbDiscussions = useAppSelector((state) => countDiscussionsInRoom(state, { _tipsId: tip._id }, discussions));
  // A virtual tip joins its room as well, although its card shows no footer.
  useJoinDiscussionRoomWithFocus({ contentIdKey: '_tipsId', contentId: tip._id });

  // Without answers only TipFooter remains. One answer is shown without the link. With five, one
  // is shown and the link is given the count 5 - 1 = 4, those not yet on the card. A virtual tip
  // has no footer, neither answers nor buttons.
  const footer = !isVirtual && (
    <View>
      {!!nbDiscussions && !!timelineActionCommonId && (
        <PressableArea hitSlop={10} onPress={open} style={styles.answers}>
          <DiscussionListTipQuestion isOnWidget maxRender={1} tip={tip} discussions={discussions} />
          {nbDiscussions > 1 && (
            <LinkButton
              text={t('global-user:chat.seeComments.seeAllAnswers', { count: nbDiscussions - 1 })}
              onPress={open}
              style={styles.seeAll}
              textStyle={styles.seeAllText}
            />
          )}
        </PressableArea>
      )}
      <TipFooter {...{ tip, isLarge, nbDiscussions, onMoodsIconsPress }} />
    </View>
  );

  // The status label is undefined unless the tip is virtual, so it and the footer never appear
  // together.
  return (
    <WidgetCard
      {...{ action, isLarge, style, footer }}
      title={t('global-user:timelineWidgets.activity-tips-question-published.title')}
      statusLabel={getVirtualTipsActionStatusLabel({ tip, isVirtual }, t)}
      onPress={open}
    >
      <TipsQuestionWidgetContent tip={tip} isVirtual={isVirtual} onReplyPress={open} />
    </WidgetCard>
  );
}

function TipsQuestionWidgetContent(props: { tip: Tip; isVirtual: boolean; onReplyPress: () => void }) {
  const { tip, isVirtual } = props;
  const t = useTranslation();
  // The reply button depends on the screen and not on isLarge. On other screens the card itself
  // leads to the same place, as both call open.
  const isDesktopScreen = useAppSelector(isDesktop);
  // A virtual tip keeps its author and excerpt but loses the translation and the reply button.
  return (
    <View style={styles.row}>
      <View style={styles.question}>
        <AuthorName author={tip.author} />
        <TipExcerpt tip={tip} nbrOfLines={3} />
        {!isVirtual && <TranslateTipsButton tip={tip} />}
      </View>
      {!isVirtual && isDesktopScreen && (
        <RoundedButton
          look="secondary"
          text={t('global-user:chat.reply')}
          onPress={props.onReplyPress}
          btnStyle={styles.reply}
          textStyle={styles.replyText}
        />
      )}
    </View>
  );
}

/**
 * The question takes the width the reply button leaves, or the whole row when there is no button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  question: { flex: 1, gap: 10 },
  reply: { height: 32, paddingHorizontal: 20 },
  replyText: { fontSize: 13, fontWeight: 'bold', textTransform: 'uppercase' },
  answers: { paddingVertical: 10, borderTopWidth: 1, borderColor: darkGrey100 },
  seeAll: { alignSelf: 'center', marginTop: 6 },
  seeAllText: { fontSize: 13, color: darkGrey400 },
});

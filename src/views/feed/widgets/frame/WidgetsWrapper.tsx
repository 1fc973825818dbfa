/*
 * Decides which footer a feed card gets and hands it to WidgetCard with the card's own props. One
 * derived value, commonId, steers the comments: the selectors, the press handler and the comment
 * block read it instead of the raw prop. A tip brings TipFooter with its counts and buttons, while
 * any other card gets at most a plain comment count.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { areCommentsAllowed } from '#/models/design/socialLearning';
import { countDiscussionsInRoom, selectCommentFromTimelineActionCommonId } from '#/models/discussions/selectors';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { Tip } from '#/models/tips/tip';
import { goToDiscussionListTimeline } from '#/navigation/actions/discussions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { newNeutral10 } from '#/views/components/theme/palette';
import { MetricsText } from '#/views/tips/metrics/TipsWidgetMetrics';
import type { WidgetProps } from '../widgetProps';
import { TipFooter } from './TipFooter';
import { WidgetCard, type WidgetCardProps } from './WidgetCard';
import { WidgetComments } from './WidgetComments';

type Props = WidgetCardProps &
  Partial<Pick<WidgetProps, 'isVirtual' | 'onMoodsIconsPress'>> & {
    /** Only for a card that can be commented on. */
    timelineActionCommonId?: string;
    /** Only for a card that shows the tip's counts and buttons. */
    tip?: Tip;
  };

/** A card with as much of a social footer as the organisation allows. */
export function WidgetsWrapper({ timelineActionCommonId, tip, isVirtual, onMoodsIconsPress, ...card }: Props) {
  const dispatch = useAppDispatch();
  // Undefined when the organisation allows no comments, when the card is virtual or when no id was
  // given. The selector stands before the && because a hook has to run at every render; behind
  // !isVirtual it would be skipped for some cards.
  const commonId = useAppSelector(areCommentsAllowed) && !isVirtual ? timelineActionCommonId : undefined;
  // Runs with an undefined id too, since a hook cannot be made conditional. The result is also
  // what the count below starts from.
  const discussions = useAppSelector((state) => selectCommentFromTimelineActionCommonId(state, commonId));
  const nbDiscussions = useAppSelector((state) =>
    countDiscussionsInRoom(state, { timelineActionCommonId: commonId }, discussions),
  );
  // Stays undefined on the web and without an id, so the count is then shown with no press
  // handler.
  const onPressDiscussions =
    commonId && Platform.OS !== 'web'
      ? () => dispatch(goToDiscussionListTimeline({ timelineActionCommonId: commonId }))
      : undefined;

  // A tip without commonId gets TipFooter alone; an id without a tip gets the count, if it is
  // above 0, and the comments; with neither there is no footer. The test of isVirtual is still
  // needed here, as a virtual card may carry a tip. The !! before nbDiscussions keeps a bare 0
  // from being rendered outside a Text, which React Native rejects.
  const footer = (tip || !!commonId) && !isVirtual && (
    <View>
      {tip ? (
        <TipFooter isLarge={card.isLarge} {...{ tip, nbDiscussions, onPressDiscussions, onMoodsIconsPress }} />
      ) : (
        !!nbDiscussions && <CommonWidgetMetrics {...{ nbDiscussions, onPressDiscussions }} />
      )}
      {!!commonId && <WidgetComments discussions={discussions} timelineActionCommonId={commonId} />}
    </View>
  );
  return <WidgetCard {...card} footer={footer} />;
}

function CommonWidgetMetrics(props: { nbDiscussions: number; onPressDiscussions?: () => void }) {
  // The label is translated with the raw number and only the visible count is formatted, so the
  // wording never depends on a shortened figure.
  const t = useTranslation();
  return (
    <View style={styles.metrics}>
      <MetricsText
        count={formatNumberWithUnits({ num: props.nbDiscussions })}
        label={t('global-user:chat.comment', { count: props.nbDiscussions })}
        onPress={props.onPressDiscussions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  metrics: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: newNeutral10,
  },
});

import { StyleSheet } from 'react-native';
import { canShareCapsule } from '#/models/design/selectors';
import { areCommentsAllowed, areUserReactionsAllowed } from '#/models/design/socialLearning';
import { getAccurateTipsMetrics, getTipsUserMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { TipsActionButtonsBar } from '#/views/tips/metrics/TipsActionButtonsBar';
import { TipsWidgetMetrics } from '#/views/tips/metrics/TipsWidgetMetrics';
import type { WidgetProps } from '../widgetProps';

type Props = Partial<Pick<WidgetProps, 'onMoodsIconsPress'>> & {
  tip: Tip;
  isLarge: boolean;
  nbDiscussions: number | undefined;
  onPressDiscussions?: () => void;
};

/** A tip's counts, and its buttons to react and to share. */
export function TipFooter({ tip, onMoodsIconsPress, ...line }: Props) {
  const metrics = useAppSelector((state) => getAccurateTipsMetrics(state, tip));
  const canShowComments = useAppSelector(areCommentsAllowed);
  const shared = {
    userMetrics: useAppSelector((state) => getTipsUserMetrics(state, tip._id)),
    canShowReactions: useAppSelector(areUserReactionsAllowed),
    isSharingEnabled: useAppSelector(canShareCapsule),
  };
  return (
    <>
      <TipsWidgetMetrics
        {...line}
        {...shared}
        metrics={metrics}
        canShowComments={canShowComments}
        onMoodsIconsPress={() => onMoodsIconsPress?.(tip._id)}
      />
      <TipsActionButtonsBar {...shared} tip={tip} containerStyle={styles.buttons} />
    </>
  );
}

const styles = StyleSheet.create({ buttons: { marginBottom: 8 } });

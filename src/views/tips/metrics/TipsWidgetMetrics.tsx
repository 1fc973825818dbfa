import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import type { UserMoods } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { newNeutral10, newNeutral80 } from '#/views/components/theme/palette';
import { getTipMetricIcon } from '../tipLooks';
import { MoodsIcons } from './MoodsIcons';

type Props = {
  /** Words stand in place of the icons. */
  isLarge?: boolean;
  metrics: TipMetrics | undefined;
  userMetrics?: UserMoods;
  /** Without it, they are not counted yet. */
  nbDiscussions?: number;
  canShowReactions?: boolean;
  canShowComments?: boolean;
  isSharingEnabled?: boolean;
  onPressDiscussions?: () => void;
  onMoodsIconsPress?: () => void;
};

const COUNTS = {
  views: { labelKey: 'global-user:view', Icon: getTipMetricIcon('views') },
  comments: { labelKey: 'global-user:chat.comment', Icon: lineIcon(MessageCircle) },
  shares: { labelKey: 'global-user:share', Icon: getTipMetricIcon('shares') },
} as const;

/** A tip's reactions at the left; its views, comments and shares at the right. */
export function TipsWidgetMetrics(props: Props) {
  const { metrics, userMetrics, isLarge, onMoodsIconsPress } = props;
  const t = useTranslation();
  const describe = (name: keyof typeof COUNTS, count = 0) => ({
    count: formatNumberWithUnits({ num: count }),
    label: t(COUNTS[name].labelKey, { count }),
    Icon: isLarge ? undefined : COUNTS[name].Icon,
  });
  const dot = (
    <Text aria-hidden style={styles.text}>
      ·
    </Text>
  );

  return (
    <View style={styles.line}>
      {metrics && props.canShowReactions && (
        <MoodsIcons
          likes={metrics.likes}
          usefulls={metrics.usefulls}
          {...{ userMetrics, isLarge, onMoodsIconsPress }}
        />
      )}
      {metrics && (
        <View style={styles.counts}>
          <MetricsText {...describe('views', metrics.views)} />
          {props.canShowComments && props.nbDiscussions !== undefined && (
            <>
              {dot}
              <MetricsText {...describe('comments', props.nbDiscussions)} onPress={props.onPressDiscussions} />
            </>
          )}
          {props.isSharingEnabled && (
            <>
              {dot}
              <MetricsText {...describe('shares', metrics.shares)} />
            </>
          )}
        </View>
      )}
    </View>
  );
}

type MetricsTextProps = { count: string; label: string; Icon?: IconComponent; onPress?: () => void };

/** With an icon, only a screen reader is told the label. */
export function MetricsText({ count, label, Icon, onPress }: MetricsTextProps) {
  const sentence = `${count} ${label}`;
  return (
    <Touchable aria-label={sentence} disabled={!onPress} onPress={onPress} style={styles.count}>
      {Icon && <Icon fill={newNeutral80} style={styles.icon} />}
      <Text style={styles.text}>{Icon ? count : sentence}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: newNeutral10,
  },
  counts: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: 6 },
  count: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 13, height: 13 },
  text: { fontSize: 13, color: newNeutral80 },
});

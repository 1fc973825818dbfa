/*
 * Shows the likes or usefulls count of a tip as an icon with a short number. The two exported
 * lines differ only in the metric name they give to the shared `MoodLine`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getMetricCount } from '#/models/tips/moods/moodSelectors';
import type { TipMetrics } from '#/models/tips/tip';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { getTipMetricColor, getTipMetricIcon } from '#/views/tips/tipLooks';

type Props = { tipsMetrics: TipMetrics; textStyle?: StyleProp<TextStyle> };

export const TipLikesLine = (props: Props) => <MoodLine {...props} metric="likes" />;

export const TipUsefullsLine = (props: Props) => <MoodLine {...props} metric="usefulls" />;

/**
 * The one `metric` value picks the icon, the colour and the count, so the three cannot disagree.
 */
function MoodLine({ tipsMetrics, textStyle, metric }: Props & { metric: 'likes' | 'usefulls' }) {
  return (
    <IconTextInfo
      Icon={getTipMetricIcon(metric)}
      iconColor={getTipMetricColor(metric)}
      text={formatNumberWithUnits({ num: getMetricCount(tipsMetrics, metric) })}
      textStyle={textStyle}
    />
  );
}

import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { formatDuration } from '#/models/helpers/formatDuration';
import type { TimeSpentGrouping, TimeSpentStats } from '#/models/user/timeSpent';
import { getAxisTop, readItemDate } from '#/models/user/timeSpentChart';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey200, darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

type Props = {
  statsItems?: TimeSpentStats['items'];
  statsTotalTime?: number;
  groupBy?: TimeSpentGrouping;
  dateFormat?: string;
  /** Written under the first and the last bar, where those are weeks or months. */
  startDate: string;
  endDate: string;
  locale: string;
  width: number;
  height: number;
};

const MARGIN = { top: 8, right: 50, slantedDates: 56, periodEnds: 30 };
const SIDE_PADDING = 30;
const TICKS = [0, 0.25, 0.5, 0.75, 1];
const LEAST_PLOT_HEIGHT = 90;
const SLANTED_WIDTH = 70;
const DATE_FORMATS = { days: 'LL', weeks: 'LL', months: 'MMMM YYYY' } as const;

/** One bar for each day, week or month. A screen reader is given them as a list, each with its date and its time. */
export function TimeSpentBarChart(props: Props) {
  const { statsItems: items = EMPTY_LIST, groupBy = 'days', dateFormat, locale, width } = props;
  const t = useTranslation();
  const { mainColor } = useDesign();
  const [today] = useState(() => dayjs());
  const growth = useGrowth();

  const isDaily = groupBy === 'days';
  const bottom = isDaily ? MARGIN.slantedDates : MARGIN.periodEnds;
  const plot = { width: width - MARGIN.right, height: Math.max(props.height - MARGIN.top - bottom, LEAST_PLOT_HEIGHT) };
  const top = getAxisTop(items);
  const span = plot.width - 2 * SIDE_PADDING;
  const centres = items.map((_, index) => SIDE_PADDING + span * (items.length > 1 ? index / (items.length - 1) : 0.5));
  const barWidth = Math.max(1, Math.min(32, (0.6 * span) / items.length));

  const write = (date: string, format: string) => readItemDate(date, dateFormat)?.locale(locale).format(format) ?? date;
  const hasData = items.length > 0 && Boolean(props.statsTotalTime);
  const caption = t(
    hasData ? `global-user:team.users.timeStats.xAxisLabel.${groupBy}` : 'global-user:team.users.timeStats.noData',
  );

  return (
    <View style={{ width }}>
      <Text style={styles.caption}>{caption}</Text>
      <View style={[plot, { marginTop: MARGIN.top, marginBottom: bottom }]}>
        <View aria-hidden style={StyleSheet.absoluteFill}>
          <Grid {...plot} columns={centres} />
          {TICKS.map((share) => (
            <Text
              key={share}
              style={[styles.label, styles.tick, { left: plot.width + 5, bottom: plot.height * share - 6 }]}
            >
              {share === 0 ? '0' : formatDuration(top * share, { smallest: 's', labels: 'Short' }, t)}
            </Text>
          ))}
          {isDaily ? (
            items.map(({ date }, index) => (
              <Text
                key={date}
                numberOfLines={1}
                style={[styles.label, styles.slanted, { left: Number(centres[index]) - SLANTED_WIDTH }]}
              >
                {write(date, 'L')}
              </Text>
            ))
          ) : (
            <View style={styles.periodEnds}>
              <Text style={styles.label}>{props.startDate}</Text>
              <Text style={styles.label}>{props.endDate}</Text>
            </View>
          )}
        </View>
        {hasData && (
          <Animated.View role="list" aria-label={caption} style={[styles.bars, { transform: [{ scaleY: growth }] }]}>
            {items.map(({ date, duration }, index) => (
              <View
                key={date}
                accessible
                role="listitem"
                aria-label={`${write(date, DATE_FORMATS[groupBy])}: ${formatDuration(duration, { smallest: 's', labels: 'Standard' }, t)}`}
                style={[styles.column, { left: Number(centres[index]) - barWidth / 2, width: barWidth }]}
              >
                <View
                  style={[
                    styles.bar,
                    {
                      height: (plot.height * duration) / top,
                      backgroundColor: date === today.format(dateFormat) ? mainColor : darkGrey200,
                    },
                  ]}
                />
              </View>
            ))}
          </Animated.View>
        )}
      </View>
    </View>
  );
}

function Grid({ width, height, columns }: { width: number; height: number; columns: readonly number[] }) {
  const inside = (share: number, length: number) => 0.5 + share * (length - 1);
  return (
    <Svg width={width} height={height} stroke={darkGrey100}>
      {TICKS.map((share) => (
        <Line key={share} x1={0} x2={width} y1={inside(share, height)} y2={inside(share, height)} />
      ))}
      {[0, 1].map((side) => (
        <Line key={side} x1={inside(side, width)} x2={inside(side, width)} y1={0} y2={height} />
      ))}
      {columns.map((x) => (
        <Line key={x} x1={x} x2={x} y1={0} y2={height} strokeDasharray="3 4" />
      ))}
    </Svg>
  );
}

/** From 0 to 1, once. */
function useGrowth() {
  const growth = useAnimationValue(0);
  useEffect(() => {
    const easing = Easing.out(Easing.exp);
    Animated.timing(growth, { toValue: 1, duration: 1000, easing, useNativeDriver: NATIVE_DRIVER }).start();
    return () => growth.stopAnimation();
  }, [growth]);
  return growth;
}

const styles = StyleSheet.create({
  caption: { marginBottom: 6, fontSize: 13, textAlign: 'center', color: darkGrey300 },
  label: { fontSize: 10, lineHeight: 12, color: darkGrey300 },
  tick: { position: 'absolute', width: MARGIN.right - 5 },
  slanted: {
    position: 'absolute',
    top: '100%',
    width: SLANTED_WIDTH,
    marginTop: 2,
    textAlign: 'right',
    transformOrigin: 'right center',
    transform: [{ rotate: '-45deg' }],
  },
  periodEnds: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  bars: { flex: 1, transformOrigin: 'center bottom' },
  column: { position: 'absolute', height: '100%', justifyContent: 'flex-end' },
  bar: { borderTopLeftRadius: 2, borderTopRightRadius: 2 },
});

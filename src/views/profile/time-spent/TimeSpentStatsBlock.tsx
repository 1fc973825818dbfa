import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getInterfaceLocale } from '#/models/language/selectors';
import type { TimeSpentStats } from '#/models/user/timeSpent';
import { useAppSelector } from '#/store/hooks';
import { useLayout } from '#/views/components/hooks/useLayout';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { TimeSpentBarChart } from './TimeSpentBarChart';
import { type PeriodProps, TimeSpentDateRangePicker } from './TimeSpentDateRangePicker';

export type TimeSpentLook = {
  /** Of the chart, which otherwise fills the block. */
  width?: number;
  /** The chart's height over its width. */
  heightRatio?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type Props = TimeSpentLook &
  PeriodProps & {
    timeSpentStats?: TimeSpentStats;
    isLoading?: boolean;
    /** Given when the period's figures could not be fetched. */
    onRetry?: () => void;
  };

/** A learner's time over a period that can be chosen: the average, the total and a chart. */
export function TimeSpentStatsBlock(props: Props) {
  const { startTime, endTime, timeSpentStats: stats, heightRatio = 0.55 } = props;
  const t = useTranslation();
  const { mainColor } = useDesign();
  const locale = useAppSelector(getInterfaceLocale) ?? 'en';
  const { onLayout, width: ownWidth } = useLayout();
  const width = props.width ?? ownWidth;

  return (
    <View style={[styles.column, props.style]}>
      <SectionTitle title={t('global-user:team.users.timeSpent')} barColor={mainColor} />
      <View onLayout={onLayout} style={[styles.column, props.contentContainerStyle]}>
        <TimeSpentDateRangePicker
          startTime={startTime}
          endTime={endTime}
          onTimePeriodChange={props.onTimePeriodChange}
        />
        {props.isLoading ? (
          <View style={styles.waiting}>
            <GridSpinner size={40} color={mainColor} />
          </View>
        ) : props.onRetry ? (
          <LoadFailure onRetry={props.onRetry} style={styles.waiting} />
        ) : (
          <>
            {stats?.totalDuration ? (
              <View>
                <DurationLine
                  label={t('global-user:team.users.timeStats.dailyAverage')}
                  duration={stats.averageDuration}
                  locale={locale}
                />
                <DurationLine
                  label={t('global-user:team.users.timeStats.totalTime')}
                  duration={stats.totalDuration}
                  locale={locale}
                />
              </View>
            ) : null}
            {width ? (
              <TimeSpentBarChart
                statsItems={stats?.items}
                statsTotalTime={stats?.totalDuration}
                groupBy={stats?.groupBy}
                dateFormat={stats?.dateFormat}
                startDate={dayjs(startTime).locale(locale).format('LL')}
                endDate={dayjs(endTime).locale(locale).format('LL')}
                locale={locale}
                width={width}
                height={width * heightRatio}
              />
            ) : null}
          </>
        )}
      </View>
    </View>
  );
}

function DurationLine({ label, duration = 0, locale }: { label: string; duration?: number; locale: string }) {
  const { mainColor } = useDesign();
  return (
    <View accessible style={styles.line}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.duration, { color: mainColor }]}>{dayjs.duration(duration).locale(locale).humanize()}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 14 },
  waiting: { height: 252, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 3 },
  label: { flexShrink: 1, fontSize: 14, color: darkGrey500 },
  duration: { fontSize: 15, fontWeight: 'bold' },
});

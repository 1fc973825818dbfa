import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { createNumberArray, formatNumberWithUnits } from '#/models/helpers/numbers';
import type { RankingEntry } from '#/models/home/widgetData';
import { getRankingSmallWidgetData, isRankingSmallWidgetLoading } from '#/models/home/widgetData';
import { refreshRankingSmallWidgetData } from '#/services/widgets/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, hairline } from '#/views/components/theme/palette';
import type { WidgetProps } from '../widgetProps';
import { Skeleton } from './Skeleton';
import { statisticsStyles } from './statisticsStyles';

const USUAL_LINES = 5;

export function RankingSmallWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const ranking = useAppSelector(getRankingSmallWidgetData);
  const isLoading = useAppSelector(isRankingSmallWidgetLoading);
  useRefreshOnMount(refreshRankingSmallWidgetData);
  if (!isLoading && ranking.length === 0) return null;

  return (
    <View style={containerStyle}>
      <SectionTitle title={t('global-user:widgets.rankingSmall.title')} barColor={design.mainColor} />
      <View style={statisticsStyles.card}>
        {isLoading && (
          <Skeleton>
            {createNumberArray(USUAL_LINES).map((line) => (
              <View key={line} style={[styles.line, line > 0 && styles.following]}>
                <View style={[statisticsStyles.bone, styles.bar]} />
              </View>
            ))}
          </Skeleton>
        )}
        {ranking.map(({ name, score }, index) => (
          // Two learners may have one name, but not one place.
          <RankingLineItem key={index} rank={index + 1} name={name} score={score} color={design.mainColor} />
        ))}
      </View>
    </View>
  );
}

function RankingLineItem({ rank, name, score, color }: RankingEntry & { rank: number; color: string }) {
  const t = useTranslation();
  return (
    <View style={[styles.line, rank > 1 && styles.following]}>
      <Text style={[styles.rank, { color }]}>{rank}</Text>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text
        style={styles.score}
      >{`${formatNumberWithUnits({ num: score })} ${t('global-user:pointShort', { count: score ?? 0 })}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { height: 36, flexDirection: 'row', alignItems: 'center' },
  following: { borderTopWidth: 1, borderColor: hairline },
  bar: { flex: 1, height: 10 },
  rank: { minWidth: 30, fontSize: 20, fontWeight: 'bold' },
  name: { flex: 1, fontSize: 12, color: darkGrey500 },
  score: { marginLeft: 8, fontSize: 12, fontWeight: 'bold', color: darkGrey500 },
});

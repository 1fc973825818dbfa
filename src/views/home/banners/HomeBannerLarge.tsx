/*
 * Lays the statistics and the ranking over the banner picture, each shown by its own selector. The
 * picture alone gives the banner its height, since the layer above it is absolute.
 */
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { canShowGlobalStatsSmallWidget, canShowRankingSmallWidget } from '#/models/home/widgetVisibility';
import { useAppSelector } from '#/store/hooks';
import { GlobalStatsRibbon } from './figures/GlobalStatsRibbon';
import { RankingTicker } from './figures/RankingTicker';
import { HomeBannerImage } from './picture/HomeBannerImage';

/** On a desktop the organisation's figures and the ranking lie over its picture, in place of their widgets. */
export function HomeBannerLarge({ design }: { design: Design }) {
  const showsStats = useAppSelector(canShowGlobalStatsSmallWidget);
  const showsRanking = useAppSelector(canShowRankingSmallWidget);
  return (
    <View>
      <HomeBannerImage design={design} />
      <View style={StyleSheet.absoluteFill}>
        {showsStats && <GlobalStatsRibbon />}
        {showsRanking && <RankingTicker containerStyle={styles.ticker} />}
      </View>
    </View>
  );
}

/**
 * The automatic margin pushes the ticker to the bottom of the picture, whether or not the
 * statistics stand above it.
 */
const styles = StyleSheet.create({ ticker: { marginTop: 'auto' } });

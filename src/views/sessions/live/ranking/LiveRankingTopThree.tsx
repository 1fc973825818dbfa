/*
 * Frames the best places of a ranking in a titled box, with each line highlighted in a medal
 * colour. It renders nothing for an empty list, so callers can pass a ranking without entries.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { SessionRankingLine } from '#/models/sessions/lessonSession';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, darkGrey500, kelvoraYellow100, kelvoraYellow300 } from '#/views/components/theme/palette';
import { LiveRankingLine, PLACE_COLORS } from './LiveRankingLine';

export function LiveRankingTopThree({
  design,
  rankingsTop,
}: {
  design: Design;
  rankingsTop: readonly SessionRankingLine[];
}) {
  // The translation hook stays above the early return, so that a list going from empty to filled
  // does not change the order of hooks.
  const t = useTranslation();
  if (rankingsTop.length === 0) return null;

  // The border colour follows the position in the array, while the disc inside LiveRankingLine
  // follows the rank, so the two agree when rankingsTop is sorted with ranks 1, 2 and 3.
  return (
    <View style={styles.box}>
      <Text role="heading" aria-level={2} style={styles.title}>
        {t('global-user:live.ranking.title')}
      </Text>
      {rankingsTop.map((line, position) => (
        <LiveRankingLine
          key={line.userId}
          rankingLine={line}
          design={design}
          isHighlighted
          highlightColor={PLACE_COLORS[position]}
          highlightTextColor={black}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: 8,
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: kelvoraYellow300,
    backgroundColor: kelvoraYellow100,
    ...elevationStyles.lvl2,
  },
  title: { marginBottom: 4, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
});

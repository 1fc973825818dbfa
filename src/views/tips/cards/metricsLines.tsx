import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { hasSeeReactionsEnabled } from '#/models/design/socialLearning';
import { compact } from '#/models/helpers/collections';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getTotalNbrOfMoods } from '#/models/tips/moods/moodSelectors';
import type { Mood } from '#/models/tips/moods/moods';
import { MOODS } from '#/models/tips/moods/moods';
import type { TipMetrics } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { newNeutral80 } from '#/views/components/theme/palette';
import { MoodDisc } from '../reactions/MoodDisc';
import { ReactionsWrapperTips } from '../reactions/ReactionsWrapperTips';

type CardLineProps = { tipsId: Id | undefined; tipsMetrics: TipMetrics; style?: StyleProp<ViewStyle> };

/** The reactions on a card. A press shows who gave them. */
export function TipMetricsLine({ tipsId, tipsMetrics, style }: CardLineProps) {
  const t = useTranslation();
  const canSee = useAppSelector(hasSeeReactionsEnabled);
  const [isOpen, setIsOpen] = useState(false);
  const total = getTotalNbrOfMoods(tipsMetrics);
  if (total === 0) return null;
  return (
    <>
      <Touchable
        aria-label={t('global-user:tips.headerReactions.title', { nbOfReactions: total })}
        disabled={!canSee}
        onPress={() => setIsOpen(true)}
        style={[styles.line, style]}
      >
        <View style={styles.sideBySide}>
          {getMoodsFromBack(tipsMetrics).map((mood, index) => (
            <MoodDisc key={mood} mood={mood} style={index > 0 && styles.overLeft} />
          ))}
        </View>
        <Text style={styles.total}>{formatNumberWithUnits({ num: total })}</Text>
      </Touchable>
      {isOpen && tipsId && <ReactionsWrapperTips contentId={tipsId} onClose={() => setIsOpen(false)} />}
    </>
  );
}

/** The reactions on a row. It is a button only with `onMoodsIconsPress`. */
export function TipsLinkingMetricsLine({
  onMoodsIconsPress,
  ...counts
}: TipMetrics & { onMoodsIconsPress?: () => void }) {
  const canSee = useAppSelector(hasSeeReactionsEnabled);
  const total = getTotalNbrOfMoods(counts);
  if (total === 0) return null;
  const Line = onMoodsIconsPress && canSee ? Touchable : View;
  return (
    <Line
      hitSlop={{ top: 10, bottom: 10 }}
      {...(Line === View ? {} : { onPress: onMoodsIconsPress })}
      style={styles.line}
    >
      <View style={styles.stacked}>
        {getMoodsFromBack(counts).map((mood, index) => (
          <MoodDisc key={mood} mood={mood} style={index > 0 && styles.overTop} />
        ))}
      </View>
      <Text style={styles.total}>{total}</Text>
    </Line>
  );
}

/** The moods that were given. The leading one comes last, so that it is drawn over the other. */
function getMoodsFromBack({ likes = 0, usefulls = 0 }: TipMetrics): readonly Mood[] {
  const moods = compact([usefulls > 0 ? MOODS.USEFULL : undefined, likes > 0 ? MOODS.LIKE : undefined]);
  return likes >= usefulls ? moods : [...moods].reverse();
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  sideBySide: { flexDirection: 'row-reverse' },
  overLeft: { marginRight: -4.5 },
  stacked: { flexDirection: 'column-reverse' },
  overTop: { marginBottom: -6 },
  total: { fontSize: 12, fontWeight: 'bold', color: newNeutral80 },
});

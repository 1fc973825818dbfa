import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { hasSeeReactionsEnabled } from '#/models/design/socialLearning';
import { formatNumberWithUnits } from '#/models/helpers/numbers';
import { getTotalNbrOfMoods } from '#/models/tips/moods/moodSelectors';
import type { TipMetrics } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { Text } from '#/views/components/text/Text';
import { newNeutral80 } from '#/views/components/theme/palette';
import { MoodDiscs } from '../reactions/MoodDisc';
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
        <MoodDiscs counts={tipsMetrics} />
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
      <MoodDiscs counts={counts} isStacked />
      <Text style={styles.total}>{total}</Text>
    </Line>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  total: { fontSize: 12, fontWeight: 'bold', color: newNeutral80 },
});

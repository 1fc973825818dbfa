import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Text } from '#/views/components/text/Text';
import { white } from '#/views/components/theme/palette';
import { ScoreHexagonIcon } from './ScoreHexagonIcon';
import { ScorePulseAnimation } from './ScorePulseAnimation';
import { useScorePulse } from './useScorePulse';

type Props = { score: number; design: Design };

export function ChapterCurrentScore(props: Props) {
  return <ScoreBadge {...props} size={35} fontSize={10} pulseSize={61.25} />;
}

/** The larger badge, of a timed challenge. */
export function CurrentScore(props: Props) {
  return (
    <View style={styles.largeBox}>
      <ScoreBadge {...props} size={40} fontSize={11} pulseSize={Platform.OS === 'web' ? undefined : 90} />
    </View>
  );
}

function ScoreBadge({
  score,
  design,
  size,
  fontSize,
  pulseSize,
}: Props & { size: number; fontSize: number; pulseSize?: number }) {
  const unit = useTranslation()('global-user:pointShort', { count: score });
  const progress = useScorePulse(score);
  const box = { width: size, height: size };
  return (
    <View accessible role="img" aria-label={`${score} ${unit}`} style={[styles.badge, box]}>
      {pulseSize !== undefined && <ScorePulseAnimation progress={progress} size={pulseSize} />}
      <ScoreHexagonIcon fill={design.mainColor} style={[styles.hexagon, box]} />
      <Text style={[styles.text, { fontSize, lineHeight: fontSize }]}>{score}</Text>
      <Text style={[styles.text, styles.unit, unit.length > 3 && styles.longUnit]}>{unit}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  largeBox: { width: 60, height: 60, alignItems: 'flex-end', justifyContent: 'center' },
  badge: { alignItems: 'center', justifyContent: 'center' },
  hexagon: { position: 'absolute' },
  text: { color: white, fontWeight: 'bold', letterSpacing: -0.25 },
  unit: { fontSize: 9, lineHeight: 10 },
  longUnit: { fontSize: 7 },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getPercentageCorrectAnswers, getPercentageIncorrectAnswers } from '#/models/sessions/answerStats';
import { SlidingProgressBar } from '#/views/components/progress/SlidingProgressBar';
import { useLegibleGround } from '#/views/components/text/legible';
import { Text } from '#/views/components/text/Text';
import {
  kelvoraPink300,
  kelvoraPink500,
  validationGreen300,
  validationGreen500,
  white,
} from '#/views/components/theme/palette';
import type { FeedbackProps } from '../questionProps';

type Props = Pick<FeedbackProps, 'questionStats'> & { containerStyle?: StyleProp<ViewStyle> };

export function AnswersStatisticsBars({ questionStats, containerStyle }: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.bars, containerStyle]}>
      <Bar
        label={t('global-user:live.results.badAnswers')}
        percentage={getPercentageIncorrectAnswers(questionStats)}
        color={kelvoraPink500}
        trackColor={kelvoraPink300}
      />
      <Bar
        label={t('global-user:live.results.goodAnswers')}
        percentage={getPercentageCorrectAnswers(questionStats)}
        color={validationGreen500}
        trackColor={validationGreen300}
      />
    </View>
  );
}

type BarProps = { label: string; percentage: number; color: string; trackColor: string };

function Bar({ label, percentage, color, trackColor }: BarProps) {
  const barColor = useLegibleGround(color);
  const backgroundColor = useLegibleGround(trackColor);
  return (
    <SlidingProgressBar
      progress={percentage}
      barColor={barColor}
      containerStyle={[styles.track, styles.corners, { backgroundColor }]}
      barWrapperStyle={styles.corners}
      barStyle={styles.corners}
    >
      <View accessible style={styles.texts}>
        <Text style={styles.figure}>{`${percentage}%`}</Text>
        <Text style={styles.label}>{label}</Text>
      </View>
    </SlidingProgressBar>
  );
}

const styles = StyleSheet.create({
  bars: { gap: 10 },
  track: { height: 48 },
  corners: { borderRadius: 10 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  figure: { width: 50, fontWeight: 'bold', textAlign: 'center', color: white },
  label: { flex: 1, color: white },
});

/*
 * Asks for a rating and offers two mood buttons below the question. Their active state is read
 * from tipsUserMetrics and a press goes straight to onMoodPress, so a choice shows once the parent
 * passes new metrics.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Mood, UserMoods } from '#/models/tips/moods/moods';
import { Text } from '#/views/components/text/Text';
import { LikeMoodButton, UsefullMoodButton } from './moodButtons';

type Props = { color: string; tipsUserMetrics: UserMoods; onMoodPress: (mood: Mood) => void };

export function TipMoodsRating({ color, tipsUserMetrics, onMoodPress }: Props) {
  const t = useTranslation();
  // Shared by both buttons, so they differ only in what each sets itself. The numbers are hidden,
  // which is why no tipsMetrics are passed. The colour applies while a mood is not given.
  const button = {
    tipsUserMetrics,
    onPress: onMoodPress,
    hideMoodNumber: true,
    inactiveColor: color,
    style: styles.button,
  };
  return (
    <View style={styles.block}>
      <Text style={[styles.question, { color }]}>{t('global-user:tips.rateTips')}</Text>
      <View style={styles.row}>
        <LikeMoodButton {...button} />
        <UsefullMoodButton {...button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 5 },
  question: { fontSize: 15, textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: { marginHorizontal: 16 },
});

import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { lessonActivationStartDate } from '#/models/lessons/availability';
import type { Lesson } from '#/models/lessons/lesson';
import { Text } from '#/views/components/text/Text';

export function AvailableFrom({ lesson, style }: { lesson: Lesson; style?: StyleProp<TextStyle> }) {
  const t = useTranslation();
  return (
    <Text style={[styles.text, style]}>
      {t('global-user:lesson.startPage.availableCondition.startDate.fromDate')}
      {'\n'}
      <Text style={styles.date}>{lessonActivationStartDate(lesson).format('LLL')}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, date: { fontWeight: 'bold' } });

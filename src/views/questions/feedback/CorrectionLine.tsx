import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';

/** Announces the right answer to a learner who gave another. */
export function CorrectionLine() {
  const t = useTranslation();
  return <Text style={styles.line}>{t('global-user:lesson.chapter.quizz.trueFalse.correctAnswerWas')}</Text>;
}

const styles = StyleSheet.create({ line: { marginBottom: 16, textAlign: 'center', color: black } });

import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isAnswerValid, isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import { getPercentageCorrectAnswers, getPercentageIncorrectAnswers } from '#/models/sessions/answerStats';
import { Text } from '#/views/components/text/Text';
import { colors } from '#/views/components/theme/colors';
import type { FeedbackProps } from '../questionProps';
import { OwnAnswerLabel, ResultRow } from './ResultRow';

type Props = Pick<FeedbackProps, 'question' | 'answer' | 'questionStats'>;

/** The shares of right and wrong answers, for the types whose answers can't be counted choice by choice. */
export function CorrectAnswerStatistics({ question, answer, questionStats }: Props) {
  const t = useTranslation();
  const isValid = isAnswerValid(question, answer);

  return (
    <View style={styles.root}>
      <Text style={styles.title}>{t('global-user:live.results.multipleChoiceReultLabel')}</Text>
      <Share
        title={t('global-user:lesson.chapter.quizz.goodAnswerTitle', { count: 2 })}
        color={colors.positive}
        percentage={getPercentageCorrectAnswers(questionStats)}
        isOwn={isValid}
      />
      <Share
        title={t('global-user:lesson.chapter.quizz.badAnswerTitle', { count: 2 })}
        color={colors.danger}
        percentage={getPercentageIncorrectAnswers(questionStats)}
        isOwn={isQuestionAnswered(answer) && !isValid}
      />
    </View>
  );
}

type ShareProps = { title: string; color: string; percentage: number; isOwn: boolean };

function Share({ title, color, percentage, isOwn }: ShareProps) {
  return (
    <ResultRow markColor={isOwn ? color : undefined}>
      <View style={styles.texts}>
        <Text style={{ color }}>{title}</Text>
        {isOwn && <OwnAnswerLabel />}
      </View>
      <View style={[styles.pill, { borderColor: color }]}>
        <Text style={[styles.figure, { color }]}>{`${percentage} %`}</Text>
      </View>
    </ResultRow>
  );
}

const styles = StyleSheet.create({
  root: { width: '100%' },
  title: { marginBottom: 8, fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  texts: { flex: 1, gap: 2 },
  pill: { height: 26, justifyContent: 'center', paddingHorizontal: 10, borderWidth: 1, borderRadius: 13 },
  figure: { fontWeight: 'bold' },
});

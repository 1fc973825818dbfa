/*
 * Explains why a question can't be answered and offers up to two ways on: trying again and
 * skipping. Skipping goes through `onChoiceSelected`, the same callback an answer view gets for
 * its choices, so the caller needs no separate path for it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NO_ANSWER_VALUE } from '#/models/quizz/answer';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';
import { ElevatedCard } from '../feedback/ElevatedCard';
import type { AnswerViewProps } from '../questionProps';

type Props = Pick<AnswerViewProps, 'onChoiceSelected' | 'questionIsAnswered' | 'isDisabled'> & {
  reason: string;
  /**
   * Its presence shows the retry button and makes skipping the secondary look. Without it,
   * skipping is the primary action.
   */
  onRetry?: () => void;
};

/** The way past a question that can't be answered. It is recorded like one whose time ran out. */
export function SkipNotice({ reason, onRetry, onChoiceSelected, questionIsAnswered, isDisabled }: Props) {
  const t = useTranslation();
  // Skipping is offered only while the question is unanswered and enabled, which keeps a recorded
  // answer from being replaced. If it is already answered and there is no `onRetry`, the reason
  // stands alone.
  return (
    <View style={styles.area}>
      <ElevatedCard elevation={3} style={styles.card}>
        <Text style={styles.reason}>{reason}</Text>
        {onRetry && <RoundedButton look="primary" size="medium" text={t('global-user:retry')} onPress={onRetry} />}
        {!questionIsAnswered && !isDisabled && (
          <RoundedButton
            look={onRetry ? 'secondary' : 'primary'}
            size="medium"
            text={t('global-user:lesson.chapter.quizz.unanswerable.skip')}
            onPress={() => onChoiceSelected([{ value: NO_ANSWER_VALUE }], { withValidation: true })}
          />
        )}
      </ElevatedCard>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, width: '100%', alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { maxWidth: 320, gap: 12, borderRadius: 10 },
  reason: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: bodyText },
});

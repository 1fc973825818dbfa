/*
 * Shows the outcome of a true/false question: the answer is judged first, then the verdict decides
 * which parts appear inside the titled frame. An answer that is not valid gets the correction
 * line, and the side to show is drawn with its icon and label.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isTimeoutAnswer } from '#/models/quizz/rules/answerChecks';
import { getCorrectChoiceTrueFalse } from '#/models/quizz/rules/choices';
import { Text } from '#/views/components/text/Text';
import { black, secondaryText } from '#/views/components/theme/palette';
import { CorrectionLine } from '../feedback/CorrectionLine';
import { TitledFeedback } from '../feedback/TitledFeedback';
import { judgeAnswer } from '../feedback/verdicts';
import type { FeedbackProps } from '../questionProps';
import { getSide } from './sides';

export function TrueFalseFeedback(props: FeedbackProps) {
  const { question, answer } = props;
  const t = useTranslation();
  const { isNeutral, isValid } = judgeAnswer(question, answer);
  // The neutral flag is passed on, as it takes part in choosing the side.
  const { Icon, labelKey } = getSide(getCorrectChoiceTrueFalse(question.choices, answer, isNeutral));
  // A neutral question that ran out of time has no side to show, so icon and label are left out; a
  // timeout on any other question still shows them.
  const hasNoOpinion = isNeutral && isTimeoutAnswer(answer);

  return (
    <TitledFeedback {...props} answerValid={isValid}>
      {!isValid && <CorrectionLine />}
      {!hasNoOpinion && (
        <View style={styles.side}>
          <Icon fill={black} style={styles.icon} />
          <Text style={styles.label}>{t(labelKey)}</Text>
        </View>
      )}
    </TitledFeedback>
  );
}

const styles = StyleSheet.create({
  side: { alignItems: 'center', gap: 8 },
  icon: { width: 40, height: 40 },
  label: { fontSize: 16, fontWeight: 'bold', color: secondaryText },
});

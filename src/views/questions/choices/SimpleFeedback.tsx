/*
 * Shows the verdict on a question with a single answer, then the one choice that matters, centred.
 */
import { StyleSheet } from 'react-native';
import { getCorrectChoiceSimple, hasPictureChoices } from '#/models/quizz/rules/choices';
import { CorrectionLine } from '../feedback/CorrectionLine';
import { TitledFeedback } from '../feedback/TitledFeedback';
import { judgeAnswer } from '../feedback/verdicts';
import type { FeedbackProps } from '../questionProps';
import { MultipleFeedbackRow } from './MultipleFeedbackRow';

export function SimpleFeedback(props: FeedbackProps) {
  const { question, answer, design } = props;
  const { isNeutral, isValid } = judgeAnswer(question, answer);

  // The correction line comes before the choice when the answer is not valid. A question without a
  // right or wrong answer passes its neutral flag on, both to pick the choice and to draw its
  // mark.
  return (
    <TitledFeedback {...props} answerValid={isValid}>
      {!isValid && <CorrectionLine />}
      <MultipleFeedbackRow
        choice={getCorrectChoiceSimple(question.choices, answer, isNeutral)}
        isNeutral={isNeutral}
        isImage={hasPictureChoices(question)}
        design={design}
        style={styles.row}
      />
    </TitledFeedback>
  );
}

const styles = StyleSheet.create({ row: { justifyContent: 'center' } });

/*
 * Lists the choices to show once a question with several answers is answered, one row each, under
 * a titled verdict.
 */
import { StyleSheet } from 'react-native';
import { getCorrectChoicesMultiple, getQuestionChoices, hasPictureChoices } from '#/models/quizz/rules/choices';
import { TitledFeedback } from '../feedback/TitledFeedback';
import { judgeAnswer } from '../feedback/verdicts';
import type { FeedbackProps } from '../questionProps';
import { MultipleFeedbackRow } from './MultipleFeedbackRow';

export function MultipleFeedback(props: FeedbackProps) {
  const { question, answer, design } = props;
  const { isNeutral, isValid } = judgeAnswer(question, answer);
  // The seed is the one the question view uses, so the choices are built from the same inputs in
  // both places. The neutral flag goes along because it affects which of them are picked.
  const shown = getCorrectChoicesMultiple(getQuestionChoices(question, props.randomSeed), answer, isNeutral);

  return (
    <TitledFeedback {...props} answerValid={isValid} bodyStyle={styles.rows}>
      {shown.map((choice) => (
        <MultipleFeedbackRow
          key={choice.value}
          choice={choice}
          isNeutral={isNeutral}
          isImage={hasPictureChoices(question)}
          design={design}
        />
      ))}
    </TitledFeedback>
  );
}

const styles = StyleSheet.create({ rows: { gap: 6 } });

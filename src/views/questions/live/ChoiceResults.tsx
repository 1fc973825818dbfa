import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Choice } from '#/models/quizz/question';
import { TitledFeedback } from '../feedback/TitledFeedback';
import type { FeedbackProps } from '../questionProps';
import { ChoiceResultRow } from './ChoiceResultRow';

type Props = FeedbackProps & {
  answerValid: boolean;
  choices: readonly Choice[];
  /** Stands above the rows. */
  children?: ReactNode;
};

/** A feedback card with a row of results for each choice. */
export function ChoiceResults({ choices, children, ...feedback }: Props) {
  return (
    <TitledFeedback {...feedback} bodyStyle={styles.rows}>
      {children}
      {choices.map((choice) => (
        <ChoiceResultRow
          key={choice.value}
          choice={choice}
          question={feedback.question}
          questionStats={feedback.questionStats}
          answer={feedback.answer}
          isPresenter={feedback.isPresenter}
          isNeutralQuestion={feedback.isNeutralQuestion}
        />
      ))}
    </TitledFeedback>
  );
}

// The rows bring their own margins.
const styles = StyleSheet.create({ rows: { paddingHorizontal: 0 } });

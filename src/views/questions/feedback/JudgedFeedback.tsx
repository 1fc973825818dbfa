import type { ComponentProps } from 'react';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { TitledFeedback } from './TitledFeedback';

/** The feedback of the types whose answer is right or wrong as a whole. */
export function JudgedFeedback(props: Omit<ComponentProps<typeof TitledFeedback>, 'answerValid'>) {
  return <TitledFeedback {...props} answerValid={isAnswerValid(props.question, props.answer)} />;
}

import { getQuestionChoices } from '#/models/quizz/rules/choices';
import type { FeedbackProps } from '../questionProps';
import { ChoiceResults } from './ChoiceResults';

/** How a session's participants spread over the steps of a scale, none of which is right or wrong. */
export function LiveChoicesFeedback(props: FeedbackProps) {
  return (
    <ChoiceResults
      {...props}
      answerValid
      isNeutralQuestion
      choices={getQuestionChoices(props.question, props.randomSeed)}
    />
  );
}

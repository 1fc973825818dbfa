/*
 * Shows the results per choice for a live question, with choices drawn from the same seed as the
 * question; the props set after the spread override the caller's.
 */
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { getQuestionChoices } from '#/models/quizz/rules/choices';
import { ChoiceResults } from '../live/ChoiceResults';
import type { FeedbackProps } from '../questionProps';

export function ChoicesLiveResults(props: FeedbackProps) {
  const { question, answer, randomSeed } = props;
  return (
    <ChoiceResults
      {...props}
      hideFeedbackNextButton
      answerValid={isAnswerValid(question, answer)}
      choices={getQuestionChoices(question, randomSeed)}
    />
  );
}

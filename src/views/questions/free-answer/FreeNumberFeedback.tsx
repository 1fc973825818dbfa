import { isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { ExpectedNumber, TypedAnswer } from './expectedAnswers';

export function FreeNumberFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} disableAnimations={false}>
      {isQuestionNeutral(props.question) ? (
        <TypedAnswer answer={props.answer} label={props.question.freeNumber?.label} />
      ) : (
        <ExpectedNumber question={props.question} unitSize={16} />
      )}
    </JudgedFeedback>
  );
}

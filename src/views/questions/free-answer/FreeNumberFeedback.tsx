import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { ExpectedNumber } from './expectedAnswers';

export function FreeNumberFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} disableAnimations={false}>
      <ExpectedNumber question={props.question} unitSize={16} />
    </JudgedFeedback>
  );
}

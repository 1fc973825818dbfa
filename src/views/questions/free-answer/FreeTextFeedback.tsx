import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { AcceptedAnswers } from './expectedAnswers';

export function FreeTextFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} disableAnimations={false}>
      <AcceptedAnswers question={props.question} fontSize={32} />
    </JudgedFeedback>
  );
}

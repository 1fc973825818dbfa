import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { AcceptedAnswers } from './expectedAnswers';

export function FreeTextLiveResults(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} disableAnimations={false}>
      <AcceptedAnswers question={props.question} fontSize={36} />
    </JudgedFeedback>
  );
}

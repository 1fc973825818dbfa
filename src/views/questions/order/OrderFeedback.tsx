import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { RightOrder } from './RightOrder';

export function OrderFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props}>
      <RightOrder {...props} />
    </JudgedFeedback>
  );
}

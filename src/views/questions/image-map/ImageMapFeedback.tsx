/*
 * Puts the solved picture inside the judged feedback, with the same props given to both.
 */
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { SolvedImageMap } from './SolvedImageMap';

export function ImageMapFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props}>
      <SolvedImageMap {...props} />
    </JudgedFeedback>
  );
}

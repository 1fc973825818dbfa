import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function GapFillFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Gap fill" />;
}

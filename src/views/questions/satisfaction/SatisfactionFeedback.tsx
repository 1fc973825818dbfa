import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function SatisfactionFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Satisfaction scale" />;
}

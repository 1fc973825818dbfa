import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function OrderFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Sorting" />;
}

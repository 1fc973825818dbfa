import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function OrderLiveResults(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Sorting" />;
}

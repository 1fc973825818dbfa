import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function FreeNumberLiveResults(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Typed numbers" />;
}

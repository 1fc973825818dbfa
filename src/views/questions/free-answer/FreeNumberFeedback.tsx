import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function FreeNumberFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Typed numbers" />;
}

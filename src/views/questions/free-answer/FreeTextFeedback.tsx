import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function FreeTextFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Typed answers" />;
}

import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function SwipeCardsFeedback(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Swipe cards" />;
}

import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function SwipeCardsLiveResults(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Swipe cards" />;
}

import { PlaceholderFeedback } from '../frame/placeholders';
import type { FeedbackProps } from '../questionProps';

export function ImageMapLiveResults(props: FeedbackProps) {
  return <PlaceholderFeedback {...props} feature="Image map" />;
}

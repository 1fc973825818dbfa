import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TrackRecommendedList() {
  return <PlaceholderPage title="Recommended tracks" />;
}

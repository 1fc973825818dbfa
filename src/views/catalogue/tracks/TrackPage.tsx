import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TrackPage() {
  return <PlaceholderPage title="Track" />;
}

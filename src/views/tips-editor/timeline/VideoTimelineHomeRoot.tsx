import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function VideoTimelineHomeRoot() {
  return <PlaceholderPage title="Video" />;
}

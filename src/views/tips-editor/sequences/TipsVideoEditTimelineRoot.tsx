import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsVideoEditTimelineRoot() {
  return <PlaceholderPage title="Sequence" />;
}

import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function AddVideoTimeline() {
  return <PlaceholderPage title="Recording" />;
}

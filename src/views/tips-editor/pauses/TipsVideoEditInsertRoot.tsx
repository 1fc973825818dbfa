import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsVideoEditInsertRoot() {
  return <PlaceholderPage title="Pause" />;
}

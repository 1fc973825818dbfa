import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsVideoEditOverlayRoot() {
  return <PlaceholderPage title="Text" />;
}

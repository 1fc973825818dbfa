import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsVideoContentStep() {
  return <PlaceholderPage title="Article" />;
}

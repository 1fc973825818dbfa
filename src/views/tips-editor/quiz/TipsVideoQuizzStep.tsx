import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsVideoQuizzStep() {
  return <PlaceholderPage title="Quiz" />;
}

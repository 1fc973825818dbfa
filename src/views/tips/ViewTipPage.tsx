import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function ViewTipPage() {
  return <PlaceholderPage title="Tip" />;
}

import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function ViewTipsCategory() {
  return <PlaceholderPage title="Tips of a category" />;
}

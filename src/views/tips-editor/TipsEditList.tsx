/*
 * Renders a placeholder page with a fixed title and takes no props.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsEditList() {
  return <PlaceholderPage title="My tips" />;
}

/*
 * Renders a placeholder page titled "Progress by category", without any props.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileCategoriesProgressionRoot() {
  return <PlaceholderPage title="Progress by category" />;
}

/*
 * Renders a placeholder page titled "Profile"; it reads no route.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileRoot() {
  return <PlaceholderPage title="Profile" />;
}

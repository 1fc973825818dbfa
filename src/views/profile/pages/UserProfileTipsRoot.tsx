/*
 * Renders a placeholder page titled "Tips of a profile", without props.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileTipsRoot() {
  return <PlaceholderPage title="Tips of a profile" />;
}

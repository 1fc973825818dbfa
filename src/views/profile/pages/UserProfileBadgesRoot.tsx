/*
 * Renders a placeholder page titled "Badges" and takes no props.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileBadgesRoot() {
  return <PlaceholderPage title="Badges" />;
}

/*
 * Renders a placeholder page titled "Capsules of a profile", without props.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileLessonsRoot() {
  return <PlaceholderPage title="Capsules of a profile" />;
}

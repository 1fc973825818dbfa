/*
 * Renders a placeholder page titled "Certificates"; it reads no data.
 */
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function UserProfileCertificatesRoot() {
  return <PlaceholderPage title="Certificates" />;
}

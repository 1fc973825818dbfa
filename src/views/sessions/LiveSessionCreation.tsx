import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LiveSessionCreation() {
  return <PlaceholderPage title="New live session" />;
}

import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function DiscussionListRoot() {
  return <PlaceholderPage title="Discussions" />;
}

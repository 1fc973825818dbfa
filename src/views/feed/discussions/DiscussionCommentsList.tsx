import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function DiscussionCommentsList() {
  return <PlaceholderPage title="Comments" />;
}

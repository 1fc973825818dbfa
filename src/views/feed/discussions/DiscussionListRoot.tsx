import type { DiscussionListParams } from '#/navigation/routes/routeParams';
import { DiscussionInner } from './DiscussionInner';

export function DiscussionListRoot({ route: { params } }: { route: { params: DiscussionListParams } }) {
  // The route is used again for another content, which must not inherit a half-written comment.
  return <DiscussionInner key={params.contentId} type={params.type} contentId={params.contentId} />;
}

import type { Id, ValueOf } from '#/models/types';
import { ReactionsWrapperComments } from './ReactionsWrapperComments';
import { ReactionsWrapperTips } from './ReactionsWrapperTips';

export const ContentType = { COMMENTS: 'comments', TIPS: 'tips' } as const;

type Props = { contentId: Id; contentType: ValueOf<typeof ContentType>; onClose: () => void };

/** Who has reacted to a tip, or liked a comment. It covers the screen from wherever it is mounted. */
export function ReactionsWrapper({ contentType, ...props }: Props) {
  return contentType === ContentType.TIPS ? (
    <ReactionsWrapperTips {...props} />
  ) : (
    <ReactionsWrapperComments {...props} />
  );
}

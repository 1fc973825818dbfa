/*
 * Lists who liked a comment, from votes already in the store. It fetches nothing, so it passes
 * neither a loading state nor a retry, and the one translated title serves as both the label and
 * the visible header.
 */
import { useTranslation } from '#/i18n/useTranslation';
import { selectSortedUsersLastUpVotesForDiscussionId } from '#/models/discussions/votes';
import { MOODS } from '#/models/tips/moods/moods';
import type { Id } from '#/models/types';
import { getUserDisplayName } from '#/models/user/displayNames';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { ReactionsSheet, reactionsTitleStyle } from './ReactionsSheet';

export function ReactionsWrapperComments({ contentId, onClose }: { contentId: Id; onClose: () => void }) {
  const t = useTranslation();
  const likes = useAppSelector((state) => selectSortedUsersLastUpVotesForDiscussionId(state, contentId));
  const title = t('global-user:chat.headerLikes.title', { nbOfLikes: likes.length });
  // A vote marked `toCreate` carries its own `userName`, which is used as it is; for the others
  // the name is derived from `user`.
  const rows = likes.map(({ _userId, toCreate, userName, user }) => ({
    value: _userId,
    label: toCreate ? userName : getUserDisplayName(user),
    type: MOODS.LIKE,
    user,
  }));
  return (
    <ReactionsSheet
      label={title}
      usersReactions={rows}
      header={<Text style={reactionsTitleStyle}>{title}</Text>}
      onClose={onClose}
    />
  );
}

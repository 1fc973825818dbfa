import { useState } from 'react';
import { EMPTY } from 'rxjs';
import type { PortalProps } from '#/models/portals/portalProps';
import type { Id } from '#/models/types';
import { fetchLessonUsers } from '#/services/lessons/actions';
import { createLessonToShare, createTipsToShare } from '#/services/shares/actions';
import { fetchTipsUsers } from '#/services/tips/actions';
import { useAppDispatch } from '#/store/hooks';
import { SearchUserModal } from './SearchUserModal';
import { type FetchUserFunction, usersFoundBy } from './userSearch';

export function LessonShareModal({ lesson, onClose }: PortalProps['lesson-share-modal']) {
  const dispatch = useAppDispatch();
  return (
    <ShareModal
      fetchUserFunction={(text) => usersFoundBy(dispatch(fetchLessonUsers(lesson._id, text)))}
      onShare={(userId) => dispatch(createLessonToShare(lesson._id, userId))}
      onClose={onClose}
    />
  );
}

export function TipsShareModal({ tips: { _id: tipsId }, onClose }: PortalProps['tips-share-modal']) {
  const dispatch = useAppDispatch();
  // The server cannot be asked about a tip that it has not received yet.
  return (
    <ShareModal
      fetchUserFunction={(text) => (tipsId ? usersFoundBy(dispatch(fetchTipsUsers(tipsId, text))) : EMPTY)}
      onShare={(userId) => tipsId && dispatch(createTipsToShare(tipsId, userId))}
      onClose={onClose}
    />
  );
}

type Props = { fetchUserFunction: FetchUserFunction; onShare: (userId: Id) => void; onClose: () => void };

function ShareModal({ onShare, ...search }: Props) {
  const [sharedIds, setSharedIds] = useState<readonly Id[]>([]);
  return (
    <SearchUserModal
      {...search}
      selectedUsers={sharedIds}
      onUserChoosed={({ _id }) => {
        onShare(_id);
        setSharedIds((ids) => [...ids, _id]);
      }}
    />
  );
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { DiscussionContentKey } from '#/models/discussions/discussion';
import { DISCUSSION_LIST_TYPE_SET } from '#/models/discussions/listTypes';
import type { Id } from '#/models/types';
import { goBack } from '#/navigation/navigationService';
import { stayInDiscussionRoom } from '#/services/discussions/socket';
import { useAppDispatch } from '#/store/hooks';

type Room = { contentIdKey: DiscussionContentKey | ''; contentId: Id | undefined };

/** Loads the content's discussions, and keeps them live while mounted. */
export function useJoinDiscussionRoom({ contentIdKey, contentId }: Room) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (contentIdKey && contentId) return dispatch(stayInDiscussionRoom({ [contentIdKey]: contentId }));
  }, [contentIdKey, contentId, dispatch]);
}

/** For a screen that stays mounted under others: it is in the room only while it is in front. */
export function useJoinDiscussionRoomWithFocus({ contentIdKey, contentId }: Room) {
  const isFocused = useIsFocused();
  useJoinDiscussionRoom({ contentIdKey, contentId: isFocused ? contentId : undefined });
}

/** The type comes from a link, and may be anything. */
export function useDiscussionPageNavigationGuard({ type }: { type: string }) {
  useEffect(() => {
    if (!DISCUSSION_LIST_TYPE_SET.has(type)) goBack();
  }, [type]);
}

/*
 * Works out from the store which actions a lesson offers, and runs the chosen one. Both come from
 * one hook, so that a menu can draw its rows from the list and hand the pressed kind back to the
 * runner. Favourites are changed directly, while the live session and sharing open a portal that
 * is given its own closing callback.
 */
import { canShareCapsule } from '#/models/design/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { isLessonInFavoritesTrack } from '#/models/lessons/lists/learnerLessons';
import { PORTALS } from '#/models/portals/portals';
import { canCreateLiveSessionOnCapsule } from '#/models/sessions/liveCreation';
import { getUserProfile } from '#/models/user/selectors';
import { addLessonToFavorites, removeLessonFromFavorites } from '#/services/lessons/favoriteActions';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

export type LessonActionKind = 'create-live' | 'add-to-playlist' | 'remove-from-playlist' | 'share';

/** What the learner may do with a lesson besides playing it, in the order of the menus. */
export function useLessonActions(lesson: Lesson) {
  const dispatch = useAppDispatch();
  const canCreateLive = useAppSelector((state) => canCreateLiveSessionOnCapsule(state, lesson));
  const isFavorite = useAppSelector((state) => isLessonInFavoritesTrack(state, lesson));
  const canShare = useAppSelector(canShareCapsule);
  const userProfile = useAppSelector(getUserProfile);

  // Exactly one of the two favourite actions is present, so the list is never empty. For a lesson
  // outside the favourites, with both rights, it ends up as create-live, add-to-playlist, share.
  const kinds: LessonActionKind[] = [isFavorite ? 'remove-from-playlist' : 'add-to-playlist'];
  if (canCreateLive) kinds.unshift('create-live');
  if (canShare) kinds.push('share');

  // Doesn't check the kind against kinds again, so callers should pass one taken from that list.
  const run = (kind: LessonActionKind) => {
    switch (kind) {
      case 'create-live': {
        // Handed to the portal so that its content can close it; it has to name the same portal as
        // the showPortal call below.
        const onClose = () => dispatch(hidePortal(PORTALS.LIVE_TUTORIAL_MODAL));
        return dispatch(showPortal(PORTALS.LIVE_TUTORIAL_MODAL, { lesson, onClose }));
      }
      case 'add-to-playlist':
        return dispatch(addLessonToFavorites(lesson._id));
      case 'remove-from-playlist':
        return dispatch(removeLessonFromFavorites(lesson._id));
      case 'share': {
        const onClose = () => dispatch(hidePortal(PORTALS.LESSON_SHARE_MODAL));
        return dispatch(showPortal(PORTALS.LESSON_SHARE_MODAL, { lesson, userProfile, onClose }));
      }
    }
  };

  return { kinds, run };
}

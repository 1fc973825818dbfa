/*
 * Works out which navigation thunk a notification leads to, without dispatching that thunk itself.
 * Battles, tracks and lessons need data first, so they go through a lookup whose result `openedBy`
 * turns into a destination. The other types are settled at once from the notification's own fields
 * by `getPlainDestination`. Both ways give an observable, so the caller can treat them alike and
 * dispatch what it emits.
 */
import type { Observable, OperatorFunction } from 'rxjs';
import { catchError, map, of, throwError } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import type { UserNotification } from '#/models/notifications/userNotification';
import { PORTALS } from '#/models/portals/portals';
import { selectTrack } from '#/models/tracks/selectors';
import type { Maybe } from '#/models/types';
import { isInValidMergeProcess } from '#/models/user/accountMerge';
import { goToDiscussionCommentsList } from '#/navigation/actions/discussions';
import { goToDrawerRankings, goToFlux } from '#/navigation/actions/drawer';
import { goToLesson } from '#/navigation/actions/lesson';
import { goToStartLesson, goToTrack, goToViewTip } from '#/navigation/actions/pages';
import { goToTeamManagement } from '#/navigation/actions/people';
import { goToMemorize } from '#/navigation/actions/practice';
import type { DiscussionListParams } from '#/navigation/routes/routeParams';
import { saveMergeToken } from '#/services/app-context/actions';
import { getBattleAndLessonOrFetchThem } from '#/services/battles/getBattleAndLessonOrFetchThem';
import { fetchLesson } from '#/services/lessons/actions';
import { showPortal } from '#/services/portals/actions';
import { isOutOfReach } from '#/services/request/send';
import { storedOrFetched } from '#/services/request/storedOrFetched';
import { fetchTrack } from '#/services/tracks/actions';
import type { Thunk } from '#/store/types';

/** What opens the page of a notification; `'gone'` when that no longer exists, nothing when it points nowhere. */
type Destination = Thunk | 'gone' | undefined;

/** Fetches first what the page needs and the device lacks. */
export const findDestination =
  (notification: UserNotification): Thunk<Observable<Destination>> =>
  (dispatch) => {
    // Both `data` and `destination` may be absent. The empty object lets the destructuring go
    // through, leaving `type` and `id` undefined.
    const battleClientId = notification.data?.battleId;
    const { type, destinationId: id } = notification.destination ?? {};

    // A battle id wins over the destination type: a notification with both a battle id and type
    // `track` opens the battle's lesson.
    if (battleClientId) {
      return dispatch(getBattleAndLessonOrFetchThem({ battleClientId })).pipe(
        openedBy(({ lesson }) => goToLesson(lesson, { selectedBattleId: battleClientId, lessonId: lesson._id })),
      );
    }
    // A track or lesson without an id falls through to `getPlainDestination`, whose default case
    // gives undefined, so nothing opens.
    if (type === 'track' && id) {
      return dispatch(storedOrFetched((state) => selectTrack(state, id), fetchTrack(id))).pipe(
        openedBy(() => goToTrack(id)),
      );
    }
    if (type === 'lesson' && id) {
      return dispatch(storedOrFetched((state) => getLessonFromId(state, id), fetchLesson(id))).pipe(
        openedBy(() => goToStartLesson(id)),
      );
    }
    return of(getPlainDestination(notification));
  };

/**
 * Turns a lookup into a destination. The `catchError` must come before the `map`: an out-of-reach
 * error becomes undefined there, and the `map` then makes it `'gone'`, just as it does for a
 * lookup that emits nothing found. Other errors are thrown again and stay failures for the caller
 * to report, so a failed request is not taken for deleted content.
 */
function openedBy<Found>(open: (found: Found) => Thunk): OperatorFunction<Maybe<Found>, Destination> {
  return (lookup) =>
    lookup.pipe(
      catchError((error) => (isOutOfReach(error) ? of(undefined) : throwError(() => error))),
      map((found) => (found ? open(found) : 'gone')),
    );
}

/**
 * Needs no request. A case that lacks the field its page depends on gives undefined instead of a
 * thunk.
 */
function getPlainDestination(notification: UserNotification): Destination {
  const { destination, data } = notification;
  switch (destination?.type) {
    case 'memorize':
      return goToMemorize();
    case 'flux':
      return goToFlux();
    case 'ranking':
      return goToDrawerRankings();
    case 'manager-user-deactivation':
    case 'manager-multiple-users-deactivation':
      return data && goToTeamManagement({ groupId: data.userGroupId });
    case 'newLoginAndMerge':
      return askToReconnect(notification);
    case 'new-discussion-tips':
    case 'tips':
      return data?.tipsCid ? goToViewTip(data.tipsCid) : undefined;
    case 'discussion-timeline-comment':
      return goToComments('timeline', data?.timelineActionCommonId, data?._discussionId);
    case 'discussion-lesson-comment':
      return goToComments('lesson', data?._lessonId, data?._discussionId);
    default:
      return undefined;
  }
}

/**
 * The content id is required, while a missing discussion id does not keep the page from opening.
 */
const goToComments = (type: DiscussionListParams['type'], contentId: string | undefined, discussionId = '') =>
  contentId ? goToDiscussionCommentsList({ type, contentId, discussionId }) : undefined;

/**
 * The checks sit inside the returned thunk, so they read the state when it is dispatched, not when
 * the destination is worked out. To the caller this is a destination like any other, even if it
 * then does nothing.
 */
function askToReconnect({ title = '', body = '', data }: UserNotification): Thunk {
  return (dispatch, getState) => {
    if (!isInValidMergeProcess(getState())) return;
    // The token is saved before the portal is shown, so it is already in place when the portal
    // appears. A notification without one still shows the portal.
    if (data?.mergeToken) dispatch(saveMergeToken(data.mergeToken));
    dispatch(showPortal(PORTALS.MERGE_ACCOUNT_RECONNECT, { title, body }));
  };
}

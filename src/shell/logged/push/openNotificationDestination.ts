/*
 * Turns the dotted text of an opened push into a navigation thunk and dispatches it. The text is
 * split into a type and two ids, what the type needs is looked up, and an observable emits the
 * thunk to run; one that ends without a value means that no page opens. Failures are swallowed
 * after the dispatch step, so those of the lookup and of the navigation itself are both covered.
 */
import { EMPTY, filter, map, type Observable, of } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { PORTALS } from '#/models/portals/portals';
import { selectTrack } from '#/models/tracks/selectors';
import type { Id } from '#/models/types';
import { isInValidMergeProcess } from '#/models/user/accountMerge';
import { goToDiscussionCommentsList } from '#/navigation/actions/discussions';
import { goToDrawerRankings, goToFlux } from '#/navigation/actions/drawer';
import { goToLesson } from '#/navigation/actions/lesson';
import { goToStartLesson, goToTrack, goToViewTip } from '#/navigation/actions/pages';
import { goToTeamManagement } from '#/navigation/actions/people';
import { goToMemorize } from '#/navigation/actions/practice';
import type { PushMessage } from '#/platform/push/pushMessages';
import { saveMergeToken } from '#/services/app-context/actions';
import { getBattleAndLessonOrFetchThem } from '#/services/battles/getBattleAndLessonOrFetchThem';
import { fetchLesson } from '#/services/lessons/actions';
import { showPortal } from '#/services/portals/actions';
import { ignoreFailure } from '#/services/request/fireAndForget';
import { storedOrFetched } from '#/services/request/storedOrFetched';
import { fetchTrack } from '#/services/tracks/actions';
import { fetchUser } from '#/services/user/actions';
import type { AppDispatch, Thunk } from '#/store/types';

/** The type, a first id and a second id, joined by dots. */
export const getDestinationText = ({ data }: PushMessage) => (typeof data?.extra === 'string' ? data.extra : '');

/** Fetches what the destination needs, and goes there. What is unknown, gone or out of reach opens nothing. */
export const openNotificationDestination =
  (message: PushMessage): Thunk<Observable<unknown>> =>
  (dispatch) =>
    findOpener(message, dispatch).pipe(
      map((open) => dispatch(open)),
      ignoreFailure(),
    );

function findOpener(message: PushMessage, dispatch: AppDispatch): Observable<Thunk> {
  // For tips.a.tip-1 this gives tips, a and tip-1. The defaults stand in for parts that are
  // absent, further parts are dropped, and an empty text gives an empty type, which ends in the
  // default case.
  const [type, firstId = '', secondId = ''] = getDestinationText(message).split('.');
  // A comment is reached through its discussion, so both ids are required; with only one, nothing
  // opens.
  const goToComments = (listType: 'timeline' | 'lesson') =>
    firstId && secondId
      ? of(goToDiscussionCommentsList({ type: listType, discussionId: firstId, contentId: secondId }))
      : EMPTY;

  // The types are compared exactly, capitals included. Lessons, tracks, battles and tips read the
  // second id; the merge and the team pages read the first.
  switch (type) {
    case 'BATTLE':
      // The lookup brings the battle's lesson along, because the page that opens is the lesson's,
      // with the battle selected in it. An empty result is filtered out and opens nothing.
      return dispatch(getBattleAndLessonOrFetchThem({ battleClientId: secondId })).pipe(
        filter(Boolean),
        map(({ lesson }) => goToLesson(lesson, { selectedBattleId: secondId, lessonId: lesson._id })),
      );
    case 'LESSON':
      return dispatch(getLessonOrFetch(secondId)).pipe(
        filter(Boolean),
        map(({ _id }) => goToStartLesson(_id)),
      );
    case 'TRACK':
      return dispatch(getTrackOrFetch(secondId)).pipe(
        filter(Boolean),
        map(({ _id }) => goToTrack(_id)),
      );
    case 'flux':
      return of(goToFlux());
    case 'MEMORIZE':
      return of(goToMemorize());
    case 'RANKING':
      return of(goToDrawerRankings());
    case 'newLoginAndMerge':
      // The pending merge is read from the store, whose user may be older than the push, so the
      // user is fetched first. If that fails, nobody is asked to reconnect.
      return dispatch(fetchUser()).pipe(map(() => askToReconnect(message, firstId)));
    case 'new-discussion-tips':
    case 'tips':
      return secondId ? of(goToViewTip(secondId)) : EMPTY;
    case 'discussion-timeline-comment':
      return goToComments('timeline');
    case 'discussion-lesson-comment':
      return goToComments('lesson');
    case 'manager-user-deactivation':
    case 'manager-multiple-users-deactivation':
      return firstId ? of(goToTeamManagement({ groupId: firstId })) : EMPTY;
    default:
      return EMPTY;
  }
}

const getLessonOrFetch = (id: Id) => storedOrFetched((state) => getLessonFromId(state, id), fetchLesson(id));

const getTrackOrFetch = (id: Id) => storedOrFetched((state) => selectTrack(state, id), fetchTrack(id));

const askToReconnect =
  (message: PushMessage, mergeToken: string): Thunk =>
  (dispatch, getState) => {
    // Checked against the user just fetched: a push about a merge that is no longer pending shows
    // nothing and leaves the stored token as it is.
    if (!isInValidMergeProcess(getState())) return;
    // A message without a notification part is read for a title and body of its own.
    const { title, body } = message.notification ?? message;
    // Saved before the portal is shown, so the token is in the store by the time the portal is
    // rendered. Without a token the portal still appears.
    if (mergeToken) dispatch(saveMergeToken(mergeToken));
    dispatch(showPortal(PORTALS.MERGE_ACCOUNT_RECONNECT, { title, body }));
  };

/*
 * Sends what a member writes, removes, reports, watches or has translated in discussions, and
 * fetches what is there. Most thunks hand a request and an action type to fsaRequest. Removal is
 * built by hand instead: it queues itself in the store first, then decides whether the server can
 * be asked yet, and may be run again with the queued item. Until the server's id for a discussion
 * is known, its author and creation date identify it.
 */
import { catchError, defer, EMPTY, finalize, map, type Observable, of, switchMap, tap, throwError } from 'rxjs';
import type { CommentRef, Discussion, DiscussionComment, Removal } from '#/models/discussions/discussion';
import { isSameDiscussion } from '#/models/discussions/posts';
import {
  findWaitingPost,
  getTranslationLocale,
  isTranslationInprogress,
  isWatchingDiscussion,
} from '#/models/discussions/selectors';
import type { ChosenAnswer } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { countGoneAsSent } from '#/services/request/countGoneAsSent';
import { fsaRequest, rawRequest } from '#/services/request/fsaRequest';
import { isAlreadyGone } from '#/services/request/send';
import { MaxRefresh } from '#/services/request/throttles';
import { setOrUnsetChosenAnswerForTipsQuestion } from '#/services/tips/actions';
import {
  FETCH_DISCUSSION_WATCHERS,
  FETCH_USER_DISCUSSIONS,
  FETCH_USER_DISCUSSIONS_FOR_LESSON,
  REMOVE_COMMENT,
  REPORT_COMMENT,
  SEND_CREATE_DISCUSSION,
  SEND_POST_NEW_COMMENT_IN_DISCUSSION,
  TRANSLATE_COMMENT_STARTED,
  TRANSLATE_COMMENT_SUCCESS,
  TRANSLATE_TEXT,
  UNWATCH_DISCUSSION,
  WATCH_DISCUSSION,
} from '#/store/ActionTypes';
import { reject, resolve } from '#/store/requestActions';
import type { RequestThunk, RootState, Thunk } from '#/store/types';
import * as requests from './requests';

/**
 * The known discussions are read at dispatch, before the answer exists. Read any later, they could
 * include posts newer than the request, and the comparison would lose its meaning.
 */
export const fetchUserDiscussions = (): RequestThunk<Discussion[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.getUserDiscussions(), FETCH_USER_DISCUSSIONS, askedWith(getState()));

export const fetchDiscussionsForLesson =
  (lessonId: Id): RequestThunk<Discussion[]> =>
  (dispatch, getState) =>
    fsaRequest(
      dispatch,
      getState,
      requests.getUserLessonDiscussions(lessonId),
      FETCH_USER_DISCUSSIONS_FOR_LESSON,
      askedWith(getState()),
    );

/** Travels with a request for discussions, so that its answer erases nothing that is newer. */
export const askedWith = (state: RootState) => ({ known: state.comment.discussions });

/**
 * The discussion goes along with the action because the server may give it another id; the answer
 * alone would not say which local copy it belongs to.
 */
export const sendCreateDiscussion =
  (discussion: Discussion): RequestThunk<Discussion> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createDiscussion(discussion), SEND_CREATE_DISCUSSION, discussion);

export const sendPostComment =
  (discussionId: Id, comment: DiscussionComment): RequestThunk<DiscussionComment> =>
  (dispatch, getState) => {
    // These two fields are taken out of what is sent. The discussion is named by the separate
    // argument instead.
    const { toCreate: _, _discussionId, ...item } = comment;
    const request = requests.addCommentToDiscussion(discussionId, item);
    // Carries the whole comment, not the trimmed item, so that the answer can be matched to the
    // local copy.
    return fsaRequest(dispatch, getState, request, SEND_POST_NEW_COMMENT_IN_DISCUSSION, { comment, discussionId });
  };

/** Hides the post at once. The removal stays queued until the server, or its socket, says that the post is gone. */
export const removeComment =
  ({ commentId, discussionId, clientCreationDate }: Removal): Thunk<Observable<unknown>> =>
  (dispatch, getState) => {
    // Looked up before the dispatch below, which hides the post and could change what this finds.
    const waiting = findWaitingPost(getState(), { commentId, discussionId });
    // A removal with a commentId carries no date. Otherwise the waiting post's date comes first,
    // and the one passed in serves when a queued removal is run again after its post has stopped
    // waiting.
    const madeAt = commentId ? undefined : (waiting?.clientCreationDate ?? clientCreationDate);
    const item = { commentId, discussionId, ...(madeAt && { clientCreationDate: madeAt }) };
    // Comes before any request, so the post disappears and the removal is queued even when the
    // server cannot be reached.
    dispatch({ type: REMOVE_COMMENT, originalData: { item, ...item } });
    // A DELETE that overtook the post would find nothing, and the post would stay. The next pass comes after it.
    if (waiting) return EMPTY;

    // The order of steps matters. An error that says the post is gone becomes a value and reaches
    // tap, which settles the removal; any other error is thrown again and skips tap. So a 404
    // clears the queue, and a 500 leaves the removal there for another pass.
    return dispatch(findOnServer(item)).pipe(
      switchMap((post) => rawRequest(dispatch, getState, requests.removeCommentUrl(post))),
      catchError((error) => (isAlreadyGone(error) ? of({}) : throwError(() => error))),
      tap(() => dispatch({ type: resolve(REMOVE_COMMENT), data: item })),
    );
  };

/** When the answer to a discussion's creation was lost, nobody has told us its id. */
const findOnServer =
  ({ clientCreationDate, ...post }: Removal): Thunk<Observable<CommentRef>> =>
  (dispatch, getState) => {
    // Author and date are needed together to recognise a discussion. If either is missing, the ids
    // are used as given and no extra request is made.
    const { _id: _userId } = getState().userProfile;
    if (!clientCreationDate || !_userId) return of(post);
    // A match replaces the local id by the server's. Without one the local id is kept, and if the
    // DELETE is then told that the post is gone, removeComment counts it as done.
    return rawRequest(dispatch, getState, requests.getUserDiscussions()).pipe(
      map(({ body }) => body.find((discussion) => isSameDiscussion({ _userId, clientCreationDate }, discussion))),
      map((discussion) => (discussion ? { discussionId: discussion._id } : post)),
    );
  };

/** Hides the post at once. The report stays queued until its request succeeds. */
export const reportComment =
  ({ commentId, discussionId }: CommentRef): RequestThunk =>
  (dispatch, getState) => {
    const item = { commentId, discussionId };
    // Used for the request and for countGoneAsSent alike, so that both settle the same report.
    const report = { item, ...item };
    return fsaRequest(dispatch, getState, requests.reportCommentUrl(item), REPORT_COMMENT, report).pipe(
      countGoneAsSent(dispatch, REPORT_COMMENT, report),
    );
  };

export const setGoodAnswerTip = (answer: ChosenAnswer) => setOrUnsetChosenAnswerForTipsQuestion(answer);

export const fetchDiscussionWatchers = (): RequestThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchDiscussionWatchersRequest(), FETCH_DISCUSSION_WATCHERS);

/**
 * One gate for the whole module: a refresh asked for in one place counts for the others too.
 * Calling fetchDiscussionWatchers directly goes around it.
 */
const watchersGate = MaxRefresh(30);

/**
 * The fetch is passed as a function, so that the gate can leave it uncalled.
 */
export const refreshDiscussionWatchers = (): RequestThunk => (dispatch) =>
  watchersGate(() => dispatch(fetchDiscussionWatchers()));

export const watchDiscussion =
  (discussionId: Id): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.watchDiscussionRequest(discussionId), WATCH_DISCUSSION);

export const unwatchDiscussion =
  (discussionId: Id): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.unwatchDiscussionRequest(discussionId), UNWATCH_DISCUSSION);

/**
 * Chooses by what the store says at the moment of dispatch, before either request is made.
 */
export const toggleWatchOnDiscussion =
  (discussionId: Id): RequestThunk =>
  (dispatch, getState) =>
    dispatch((isWatchingDiscussion(getState(), discussionId) ? unwatchDiscussion : watchDiscussion)(discussionId));

/** The post counts as being translated from the subscription until the stream ends, however it ends. */
export const translateComment =
  (post: Discussion | DiscussionComment): RequestThunk<requests.TranslatedText> =>
  (dispatch, getState) =>
    defer(() => {
      // Must stay inside defer. Dispatched outside, it would mark the post even if nobody
      // subscribed, and finalize would then never run to clear the mark.
      dispatch({ type: TRANSLATE_COMMENT_STARTED, data: post });
      // A title wins over a body. A post without a title, or with an empty one, has its body
      // translated.
      const text = ('title' in post && post.title) || ('body' in post ? post.body : undefined);
      return dispatch(translateText({ text, target_lang: getTranslationLocale(getState()), source_lang: post.lang }));
    }).pipe(
      tap(({ body }) =>
        dispatch({ type: TRANSLATE_COMMENT_SUCCESS, data: post, translatedText: body.translations?.[0]?.text }),
      ),
      finalize(() => {
        // finalize runs after success, failure and unsubscription alike. The check keeps a
        // rejection from being dispatched for a post whose translation is already over.
        if (isTranslationInprogress(getState(), post._id))
          dispatch({ type: reject(TRANSLATE_COMMENT_STARTED), data: post });
      }),
    );

export const translateText =
  (text: requests.TextToTranslate): RequestThunk<requests.TranslatedText> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.translateText(text), TRANSLATE_TEXT);

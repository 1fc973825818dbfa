import {
  type CommentRef,
  type Discussion,
  type DiscussionComment,
  type DiscussionWatcher,
  getQueueKey,
  type Post,
  type Removal,
} from '#/models/discussions/discussion';
import {
  withAppendedItem,
  withCreatedDiscussion,
  withFetchedDiscussion,
  withoutGone,
  withoutPost,
  withPushedDiscussion,
  withReplacedItem,
} from '#/models/discussions/discussionChanges';
import type { Draft } from '#/models/discussions/text/draft';
import { filterMap, indexBy, type Keyed, omitKeys } from '#/models/helpers/collections';
import { toTime } from '#/models/helpers/dates';
import { mergeDeep } from '#/models/helpers/mergeDeep';
import type { ById, Id, LoadingStatus } from '#/models/types';
import {
  CANCEL_LIKE,
  CHANGE_OWNER_MEMBER_ID,
  CREATE_LIKE,
  CREATE_NEW_COMMENT,
  CREATE_NEW_DISCUSSION,
  DOWN_VOTE,
  FETCH_DISCUSSION_WATCHERS,
  FETCH_USER_DISCUSSIONS,
  FETCH_USER_DISCUSSIONS_FOR_LESSON,
  KEEP_COMMENT_DRAFT,
  LOGOUT,
  RECEIVE_DISCUSSION_DATA,
  REMOVE_COMMENT,
  REPORT_COMMENT,
  SEND_CREATE_DISCUSSION,
  SEND_POST_NEW_COMMENT_IN_DISCUSSION,
  SYNC_DISCUSSIONS,
  TRANSLATE_COMMENT_STARTED,
  TRANSLATE_COMMENT_SUCCESS,
  UNWATCH_DISCUSSION,
  WATCH_DISCUSSION,
} from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve, type SuccessAction } from '#/store/requestActions';
import type { AskedWith } from '../records';

export type CommentState = {
  /** Those that wait to be sent too, marked `toCreate`, as are their waiting items. */
  readonly discussions: ById<Discussion>;
  readonly discussionWatchers: ById<DiscussionWatcher>;
  /** By the `_id` of the item or the discussion. */
  readonly translations: ById<string | undefined>;
  readonly translationsInProgress: ById<true>;
  /** Of the latest fetch or join. */
  readonly status: LoadingStatus;
  /** Of the latest join of each room, by its name. One that has answered is not loading when it is joined again. */
  readonly roomStatuses: Keyed<LoadingStatus>;
  readonly commentsToRemove: ById<Removal>;
  readonly commentsToReport: ById<CommentRef>;
  /** An answer that is late, or a vote on a discussion, may still bring these. */
  readonly reported: ById<CommentRef>;
  readonly removed: ById<CommentRef>;
  /** What is being written, by the place of its field. */
  readonly drafts: Keyed<Draft>;
  /** When the socket last told us of removals. */
  readonly since: number;
};

/** A join names its room. */
type Asked = NonNullable<AskedWith<Discussion>> & { readonly roomName?: string };

type Queue = 'commentsToRemove' | 'commentsToReport';
type Queued = CommentRef & { item: Removal };

type Action =
  | RequestActions<typeof FETCH_USER_DISCUSSIONS, readonly Discussion[], Asked | undefined>
  | SuccessAction<typeof FETCH_USER_DISCUSSIONS_FOR_LESSON, readonly Discussion[], Asked | undefined>
  | { type: typeof RECEIVE_DISCUSSION_DATA; data: Discussion }
  | { type: typeof CREATE_NEW_DISCUSSION; discussion?: Discussion }
  | SuccessAction<typeof SEND_CREATE_DISCUSSION, Discussion, Discussion>
  | { type: typeof CREATE_NEW_COMMENT; discussionId: Id; comment: DiscussionComment }
  | { type: typeof CREATE_LIKE | typeof CANCEL_LIKE | typeof DOWN_VOTE; discussionId: Id; like: DiscussionComment }
  | SuccessAction<typeof SEND_POST_NEW_COMMENT_IN_DISCUSSION, DiscussionComment, { discussionId: Id }>
  | { type: typeof KEEP_COMMENT_DRAFT; place: string; draft: Draft }
  | { type: typeof REMOVE_COMMENT | typeof REPORT_COMMENT; originalData: Queued }
  | { type: `${typeof REMOVE_COMMENT}_RESOLVED`; data: CommentRef }
  | SuccessAction<typeof REPORT_COMMENT, unknown, Queued>
  | SuccessAction<typeof SYNC_DISCUSSIONS, readonly CommentRef[]>
  | { type: typeof TRANSLATE_COMMENT_STARTED | `${typeof TRANSLATE_COMMENT_STARTED}_REJECTED`; data: Post }
  | { type: typeof TRANSLATE_COMMENT_SUCCESS; data: Post; translatedText: string | undefined }
  | SuccessAction<typeof FETCH_DISCUSSION_WATCHERS, readonly DiscussionWatcher[]>
  | SuccessAction<typeof WATCH_DISCUSSION | typeof UNWATCH_DISCUSSION, Required<DiscussionWatcher>>
  | RehydrateAction<'comment', CommentState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const TWO_DAYS_MS = 2 * 24 * 60 * 60 * 1000;

const initialState: CommentState = {
  discussions: {},
  discussionWatchers: {},
  translations: {},
  translationsInProgress: {},
  status: null,
  roomStatuses: {},
  commentsToRemove: {},
  commentsToReport: {},
  reported: {},
  removed: {},
  drafts: {},
  since: Date.now() - TWO_DAYS_MS,
};

export function commentReducer(state = initialState, action: Action): CommentState {
  const { discussions } = state;
  switch (action.type) {
    case FETCH_USER_DISCUSSIONS:
      return withStatus(state, 'loading', action.originalData);
    case resolve(FETCH_USER_DISCUSSIONS):
    case resolve(FETCH_USER_DISCUSSIONS_FOR_LESSON):
      return withFetched(state, action.payload, action.originalData);
    case reject(FETCH_USER_DISCUSSIONS):
      return withStatus(state, 'loading-error', action.originalData);
    case RECEIVE_DISCUSSION_DATA:
      return receive(state, withPushedDiscussion(discussions, action.data));

    case CREATE_NEW_DISCUSSION: {
      const { discussion } = action;
      return discussion ? { ...state, discussions: { ...discussions, [discussion._id]: discussion } } : state;
    }
    case resolve(SEND_CREATE_DISCUSSION):
      return confirmDiscussion(state, action.originalData._id, action.payload);
    case CREATE_NEW_COMMENT:
      return assign(state, { discussions: withAppendedItem(discussions, action.discussionId, action.comment) });
    case CREATE_LIKE:
    case CANCEL_LIKE:
    case DOWN_VOTE:
      return assign(state, { discussions: withAppendedItem(discussions, action.discussionId, action.like) });
    case resolve(SEND_POST_NEW_COMMENT_IN_DISCUSSION):
      return assign(state, {
        discussions: withReplacedItem(discussions, action.originalData.discussionId, action.payload),
      });

    case KEEP_COMMENT_DRAFT: {
      const { place, draft } = action;
      return { ...state, drafts: draft.text ? { ...state.drafts, [place]: draft } : omitKeys(state.drafts, [place]) };
    }

    case REMOVE_COMMENT:
      return enqueue(state, 'commentsToRemove', action.originalData.item);
    case resolve(REMOVE_COMMENT):
      return withRemoved(dequeue(state, 'commentsToRemove', action.data), [action.data]);
    case REPORT_COMMENT:
      return enqueue(state, 'commentsToReport', action.originalData.item);
    case resolve(REPORT_COMMENT):
      return {
        ...dequeue(state, 'commentsToReport', action.originalData),
        reported: { ...state.reported, ...byKey([action.originalData.item]) },
      };
    case resolve(SYNC_DISCUSSIONS):
      return { ...withRemoved(state, action.payload), since: Date.now() };

    case TRANSLATE_COMMENT_STARTED:
      return { ...state, translationsInProgress: { ...state.translationsInProgress, [action.data._id]: true } };
    case TRANSLATE_COMMENT_SUCCESS:
      return {
        ...endTranslation(state, action.data),
        translations: { ...state.translations, [action.data._id]: action.translatedText },
      };
    case reject(TRANSLATE_COMMENT_STARTED):
      return endTranslation(state, action.data);

    case resolve(FETCH_DISCUSSION_WATCHERS):
      return withWatchers(state, indexBy(action.payload, '_discussionId'));
    case resolve(WATCH_DISCUSSION):
    case resolve(UNWATCH_DISCUSSION):
      return withWatchers(state, { [action.payload._discussionId]: { mode: action.payload.mode } });

    case REHYDRATE: {
      if (!action.payload.comment) return state;
      const restored = { ...initialState, ...action.payload.comment };
      return {
        ...restored,
        removed: {},
        translationsInProgress: {},
        roomStatuses: {},
        status: restored.status === 'loading' ? null : restored.status,
      };
    }
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

function withStatus(state: CommentState, status: LoadingStatus, { roomName }: Partial<Asked> = {}) {
  const { roomStatuses } = state;
  const isKept = !roomName || (status === 'loading' && roomStatuses[roomName] === 'loading-success');
  return assign(state, { status, roomStatuses: isKept ? roomStatuses : { ...roomStatuses, [roomName]: status } });
}

function withFetched(state: CommentState, fetched: readonly Discussion[], asked: Asked | undefined) {
  const { known, roomName } = asked ?? {};
  const standing = known && roomName ? withoutGone(state.discussions, roomName, fetched, known) : state.discussions;
  return receive(
    withStatus(state, 'loading-success', asked),
    fetched.reduce((all, discussion) => withFetchedDiscussion(all, discussion, known), standing),
  );
}

/** Until it hears of a removal or a report, and for a moment longer, the server still sends what has disappeared here. */
function receive(state: CommentState, discussions: CommentState['discussions']) {
  const removals = Object.values(state.commentsToRemove);
  const hidden = [
    ...removals,
    ...[state.commentsToReport, state.reported, state.removed].flatMap(Object.values<CommentRef>),
  ];
  // One that was removed before the server had confirmed it comes under an id that its removal doesn't know.
  const madeAt = new Set(removals.flatMap(({ clientCreationDate }) => clientCreationDate ?? []));
  const others = filterMap(discussions, ({ clientCreationDate }) => !madeAt.has(toTime(clientCreationDate)));
  return assign(state, { discussions: hidden.reduce(withoutPost, others) });
}

/** What was removed while the discussion was under way must be removed under the id that the server gave it. */
function confirmDiscussion(state: CommentState, localId: Id, created: Discussion) {
  const removals = Object.values(state.commentsToRemove).map((removal) =>
    removal.discussionId === localId ? { commentId: removal.commentId, discussionId: created._id } : removal,
  );
  const commentsToRemove = Object.fromEntries(removals.map((removal) => [getQueueKey(removal), removal]));
  return receive({ ...state, commentsToRemove }, withCreatedDiscussion(state.discussions, localId, created));
}

const withRemoved = (state: CommentState, posts: readonly CommentRef[]) =>
  assign(state, {
    discussions: posts.reduce(withoutPost, state.discussions),
    removed: { ...state.removed, ...byKey(posts) },
  });

const byKey = (posts: readonly CommentRef[]) => Object.fromEntries(posts.map((post) => [getQueueKey(post), post]));

const enqueue = (state: CommentState, queue: Queue, item: CommentRef) =>
  assign(state, {
    discussions: withoutPost(state.discussions, item),
    [queue]: mergeDeep(state[queue], { [getQueueKey(item)]: item }),
  });

const dequeue = (state: CommentState, queue: Queue, item: CommentRef) =>
  assign(state, { [queue]: omitKeys(state[queue], [getQueueKey(item)]) });

const endTranslation = (state: CommentState, post: Post) =>
  assign(state, { translationsInProgress: omitKeys(state.translationsInProgress, [post._id]) });

const withWatchers = (state: CommentState, watchers: ById<DiscussionWatcher>) =>
  assign(state, { discussionWatchers: mergeDeep(state.discussionWatchers, watchers) });

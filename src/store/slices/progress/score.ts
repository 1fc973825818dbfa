import { filterMap, indexBy } from '#/models/helpers/collections';
import type { GroupScore, RankingStatus, ScoreboardRow } from '#/models/ranking/score';
import type { ById, Id, LoadingStatus } from '#/models/types';
import { FETCH_GROUP_SCORE, FETCH_LESSON_RANKING, FETCH_SCORES, LOGOUT } from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { restoreStatus } from '../records';

export type ScoreState = {
  /** By group id. */
  readonly scores: ById<GroupScore>;
  /** Of the requests for groups. */
  readonly status: LoadingStatus;
  /** By lesson id. */
  readonly scoreByCapsule: ById<readonly ScoreboardRow[]>;
  readonly loadingStatusByCapsule: ById<RankingStatus>;
};

type Action =
  | RequestActions<typeof FETCH_SCORES, readonly GroupScore[]>
  | RequestActions<typeof FETCH_GROUP_SCORE, GroupScore>
  | RequestActions<typeof FETCH_LESSON_RANKING, readonly ScoreboardRow[], { lessonId: Id }>
  | RehydrateAction<'score', ScoreState>
  | LogoutAction;

const initialState: ScoreState = { scores: {}, status: null, scoreByCapsule: {}, loadingStatusByCapsule: {} };

export function scoreReducer(state = initialState, action: Action): ScoreState {
  switch (action.type) {
    case FETCH_SCORES:
    case FETCH_GROUP_SCORE:
      return { ...state, status: 'loading' };
    case resolve(FETCH_SCORES):
      return { ...state, scores: indexBy(action.payload, 'groupId'), status: 'loading-success' };
    case resolve(FETCH_GROUP_SCORE):
      return {
        ...state,
        scores: { ...state.scores, [action.payload.groupId]: action.payload },
        status: 'loading-success',
      };
    case reject(FETCH_SCORES):
    case reject(FETCH_GROUP_SCORE):
      return { ...state, status: 'loading-error' };

    case FETCH_LESSON_RANKING:
      return setRankingStatus(state, action.payload.lessonId, 'loading');
    case resolve(FETCH_LESSON_RANKING): {
      const { lessonId } = action.originalData;
      const scoreByCapsule = { ...state.scoreByCapsule, [lessonId]: action.payload };
      return setRankingStatus({ ...state, scoreByCapsule }, lessonId, 'loaded');
    }
    case reject(FETCH_LESSON_RANKING):
      return setRankingStatus(state, action.originalData.lessonId, 'loading-error');

    case REHYDRATE: {
      const stored = action.payload.score;
      if (!stored) return state;
      return {
        ...initialState,
        ...stored,
        status: restoreStatus(stored.status),
        loadingStatusByCapsule: filterMap(stored.loadingStatusByCapsule ?? {}, (status) => status !== 'loading'),
      };
    }
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

function setRankingStatus(state: ScoreState, lessonId: Id, status: RankingStatus): ScoreState {
  return { ...state, loadingStatusByCapsule: { ...state.loadingStatusByCapsule, [lessonId]: status } };
}

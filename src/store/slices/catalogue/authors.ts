import type { Author } from '#/models/authors/author';
import { indexBy } from '#/models/helpers/collections';
import type { ById, LoadingStatus } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, FETCH_AUTHORS, LOGOUT } from '#/store/ActionTypes';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import type { LeaveOrganisationAction } from '../lessons/sharedActions';
import { restoreStatus } from '../records';

export type AuthorsState = { readonly authors: ById<Author>; readonly status: LoadingStatus };

type Action =
  | RequestActions<typeof FETCH_AUTHORS, readonly Author[] | { results: readonly Author[] }>
  | RehydrateAction<'authors', AuthorsState>
  | LeaveOrganisationAction;

const initialState: AuthorsState = { authors: {}, status: null };

export function authorsReducer(state = initialState, action: Action): AuthorsState {
  switch (action.type) {
    case FETCH_AUTHORS:
      return { ...state, status: 'loading' };
    case resolve(FETCH_AUTHORS): {
      const { payload } = action;
      return { authors: indexBy('results' in payload ? payload.results : payload, '_id'), status: 'loading-success' };
    }
    case reject(FETCH_AUTHORS):
      return { ...state, status: 'loading-error' };
    case REHYDRATE: {
      const restored = action.payload.authors;
      return restored ? { ...initialState, ...restored, status: restoreStatus(restored.status) } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

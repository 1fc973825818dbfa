import { stringToDate } from '#/models/helpers/dates';
import { type ResultsOrList, resultsOf } from '#/models/helpers/shapes';
import type { Avatar } from '#/models/profile/avatar';
import type { IsoDate, LoadingStatus } from '#/models/types';
import { CHANGE_OWNER_MEMBER_ID, FETCH_AVATARS, LOGOUT } from '#/store/ActionTypes';
import { assign } from '#/store/assign';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';

export type AvatarsState = {
  /** One for each rank, under "level-" and that rank. */
  readonly avatars: Readonly<Record<string, Avatar>>;
  readonly status: LoadingStatus;
  readonly since: IsoDate | null;
};

type Action =
  | RequestActions<typeof FETCH_AVATARS, ResultsOrList<Avatar>>
  | RehydrateAction<'avatars', AvatarsState>
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | LogoutAction;

const initialState: AvatarsState = { avatars: {}, status: null, since: null };

export function avatarsReducer(state = initialState, action: Action): AvatarsState {
  switch (action.type) {
    case FETCH_AVATARS:
      return assign(state, { status: 'loading' });
    case resolve(FETCH_AVATARS):
      return assign(resultsOf(action.payload).reduce(addLevel, state), { status: 'loading-success' });
    case reject(FETCH_AVATARS):
      return assign(state, { status: 'loading-error' });
    case REHYDRATE: {
      const stored = action.payload.avatars;
      if (!stored) return state;
      const levels = Object.values(stored.avatars ?? {});
      // Without levels, a mark would keep them from ever being fetched again.
      const since = levels.length > 0 ? (stored.since ?? null) : null;
      return levels.reduce(addLevel, { ...initialState, ...stored, avatars: {}, since });
    }
    case CHANGE_OWNER_MEMBER_ID:
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

const addLevel = (state: AvatarsState, level: Avatar): AvatarsState => ({
  ...state,
  avatars: { ...state.avatars, [`level-${level.rank}`]: level },
  since: !state.since || timeOf(state.since) < timeOf(level.lastUpdate) ? (level.lastUpdate ?? null) : state.since,
});

/** Older levels carry their date in milliseconds. */
const timeOf = (date: string | undefined) => stringToDate(date)?.getTime() ?? Number.NaN;

import { indexBy, omitKeys, toList } from '#/models/helpers/collections';
import { buildAnswers } from '#/models/progress/legacyAnswers';
import type { RevisionSession } from '#/models/revision/revisionSession';
import type { ById } from '#/models/types';
import {
  CREATE_REVISION_SESSION,
  FINISH_REVISION_SESSION,
  LOGOUT,
  SEND_REVISION_SESSION,
  UPDATE_REVISION_SESSION,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, resolve } from '#/store/requestActions';

export type RevisionsState = {
  /** The reports of drills that the server doesn't have yet, by `cid`, oldest first. */
  readonly revisions: ById<RevisionSession>;
  /** Of the drill that was begun last. Those before it that were abandoned are still among the reports. */
  readonly latestCid?: string;
};

type Action =
  | { type: typeof CREATE_REVISION_SESSION; revision: RevisionSession }
  | { type: typeof UPDATE_REVISION_SESSION; revision: RevisionSession }
  | { type: typeof FINISH_REVISION_SESSION; revision: RevisionSession; pointsWon: number }
  | RequestActions<typeof SEND_REVISION_SESSION, unknown, RevisionSession>
  | RehydrateAction<'revisions', RevisionsState>
  | LogoutAction;

const initialState: RevisionsState = { revisions: {} };

export function revisionsReducer(state = initialState, action: Action): RevisionsState {
  switch (action.type) {
    case CREATE_REVISION_SESSION:
      return {
        revisions: { ...state.revisions, [action.revision.cid]: action.revision },
        latestCid: action.revision.cid,
      };
    case UPDATE_REVISION_SESSION:
    case FINISH_REVISION_SESSION:
      return { ...state, revisions: { ...state.revisions, [action.revision.cid]: action.revision } };
    case resolve(SEND_REVISION_SESSION): {
      const sent = action.originalData;
      return state.revisions[sent.cid] === sent
        ? { ...state, revisions: omitKeys(state.revisions, [sent.cid]) }
        : state;
    }
    case REHYDRATE: {
      const stored = action.payload.revisions;
      if (!stored) return state;
      const sessions = toList(stored.revisions).map((session) => ({
        ...session,
        answers: buildAnswers(session.answers) ?? [],
      }));
      return { revisions: indexBy(sessions, 'cid'), latestCid: stored.latestCid };
    }
    case LOGOUT:
      return initialState;
    default:
      return state;
  }
}

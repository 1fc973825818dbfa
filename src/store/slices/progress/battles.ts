import type { Battle } from '#/models/battles/battle';
import { getUserBattleLessonActive } from '#/models/battles/battleRules';
import { indexBy, mapValues, omitKeys } from '#/models/helpers/collections';
import { isDeepEqual } from '#/models/helpers/mergeDeep';
import { hasWorkOf, joinAttempts } from '#/models/progress/attempts';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { ById, LoadingStatus } from '#/models/types';
import {
  CHANGE_OWNER_MEMBER_ID,
  CREATE_BATTLE,
  FETCH_BATTLE,
  FETCH_BATTLES,
  FINISH_BATTLE_ACTIVE_LESSON,
  LOGOUT,
  SEND_CREATE_BATTLE,
  SEND_UPDATE_BATTLE,
  UPDATE_BATTLE_ACTIVE_LESSON,
} from '#/store/ActionTypes';
import type { LogoutAction } from '#/store/logoutAction';
import { REHYDRATE, type RehydrateAction } from '#/store/rehydrate';
import { type RequestActions, reject, resolve } from '#/store/requestActions';
import { type AskedWith, restoreStatus, withLaterChanges } from '../records';

/** All three maps are keyed by the battle's `clientId`. */
export type BattlesState = {
  readonly battles: ById<Battle>;
  /** Started on the device and not yet sent. */
  readonly tempBattles: ById<Battle>;
  /** The learner's progress in a battle, until the server has it. */
  readonly battleActiveLessonUpdates: ById<LessonActive>;
  readonly status: LoadingStatus;
};

type Action =
  | RequestActions<typeof FETCH_BATTLES, { results: readonly Battle[] }, AskedWith<Battle>>
  | RequestActions<typeof FETCH_BATTLE, Battle | undefined>
  | RequestActions<typeof SEND_CREATE_BATTLE, Battle, Battle>
  | RequestActions<typeof SEND_UPDATE_BATTLE, Battle, LessonActive>
  | { type: typeof CREATE_BATTLE; battle: Battle; timestamp?: number }
  | { type: typeof UPDATE_BATTLE_ACTIVE_LESSON; payload: LessonActive; timestamp: number }
  | { type: typeof FINISH_BATTLE_ACTIVE_LESSON; payload: LessonActive }
  | { type: typeof CHANGE_OWNER_MEMBER_ID }
  | RehydrateAction<'battles', BattlesState>
  | LogoutAction;

const initialState: BattlesState = { battles: {}, tempBattles: {}, battleActiveLessonUpdates: {}, status: null };

export function battlesReducer(state = initialState, action: Action): BattlesState {
  switch (action.type) {
    case FETCH_BATTLES:
      return { ...state, status: 'loading' };
    case resolve(FETCH_BATTLES): {
      const battles = withLaterChanges(indexBy(action.payload.results, 'clientId'), state.battles, action.originalData);
      return withJoinedProgress({ ...state, battles, status: 'loading-success' });
    }
    case reject(FETCH_BATTLES):
      return { ...state, status: 'loading-error' };
    case resolve(FETCH_BATTLE):
      return action.payload?.clientId ? storeBattle(state, action.payload) : state;

    case CREATE_BATTLE:
      return { ...state, tempBattles: { ...state.tempBattles, [action.battle.clientId]: action.battle } };
    case UPDATE_BATTLE_ACTIVE_LESSON:
      return storeProgress(state, { ...action.payload, updateTimeStamp: action.timestamp });
    case FINISH_BATTLE_ACTIVE_LESSON:
      return storeProgress(state, action.payload);

    case resolve(SEND_CREATE_BATTLE): {
      const tempBattles = omitKeys(state.tempBattles, [action.originalData.clientId]);
      return storeBattle({ ...state, tempBattles }, action.payload);
    }
    case resolve(SEND_UPDATE_BATTLE): {
      const { clientId } = action.payload;
      const pending = state.battleActiveLessonUpdates[clientId];
      if (pending && pending !== action.originalData) return state;
      const battleActiveLessonUpdates = omitKeys(state.battleActiveLessonUpdates, [clientId]);
      // The server has the battle, even if the answer to its creation was lost. The unplayed copy must not come back.
      const tempBattles = omitKeys(state.tempBattles, [clientId]);
      return storeBattle({ ...state, tempBattles, battleActiveLessonUpdates }, action.payload);
    }

    case REHYDRATE: {
      const stored = action.payload.battles;
      return stored ? { ...state, ...stored, status: restoreStatus(stored.status) } : state;
    }
    case LOGOUT:
    case CHANGE_OWNER_MEMBER_ID:
      return initialState;
    default:
      return state;
  }
}

function storeBattle(state: BattlesState, battle: Battle): BattlesState {
  const stored = state.battles[battle.clientId];
  // The answer to a creation or a poll can be overtaken by the one to the learner's progress.
  const isOutdated = stored?.lastUpdate && battle.lastUpdate && battle.lastUpdate < stored.lastUpdate;
  if (isOutdated || isDeepEqual(stored, battle)) return state;
  return withJoinedProgress({ ...state, battles: { ...state.battles, [battle.clientId]: battle } });
}

/** The learner may have played on another device what is about to be sent from here. */
function withJoinedProgress(state: BattlesState): BattlesState {
  const battleActiveLessonUpdates = mapValues(state.battleActiveLessonUpdates, (record) => {
    const onServer = getUserBattleLessonActive(state.battles[record.battleId ?? ''], record._userId);
    return !onServer || hasWorkOf(record, onServer) ? record : joinAttempts(record, onServer);
  });
  return { ...state, battleActiveLessonUpdates };
}

function storeProgress(state: BattlesState, record: LessonActive): BattlesState {
  if (!record.battleId) return state;
  return { ...state, battleActiveLessonUpdates: { ...state.battleActiveLessonUpdates, [record.battleId]: record } };
}

/*
 * Creates, follows and finishes battles against another player. A battle starts and ends on the
 * device: `startBattle` and `finishBattle` change the store alone, and the two `send` actions pass
 * the result to the server later. The battle must be sent before the progress made in it. The
 * fetching actions bring in what the opponent has done.
 */
import { repeat } from 'rxjs';
import type { Battle } from '#/models/battles/battle';
import { createBattle, type Player } from '#/models/battles/createBattle';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import {
  CREATE_BATTLE,
  FETCH_BATTLE,
  FETCH_BATTLES,
  FINISH_BATTLE_ACTIVE_LESSON,
  SEND_CREATE_BATTLE,
  SEND_UPDATE_BATTLE,
} from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { ignoreFailure } from '../request/fireAndForget';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

/**
 * Counted from the end of one poll to the start of the next, so a slow answer does not make
 * requests overlap.
 */
const POLL_PAUSE_MS = 2000;

/**
 * The battles that the store holds when the request starts go along with it under `known`.
 */
export const fetchBattles = (): RequestThunk<{ results: readonly Battle[] }> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchBattles(), FETCH_BATTLES, { known: getState().battles.battles });

export const refreshBattles = fetchBattles;

export const fetchBattle =
  (clientId: string): RequestThunk<Battle | undefined> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchBattle(clientId), FETCH_BATTLE);

/** Follows the opponent for as long as the caller listens, also through a lost network. */
export const pollOnBattle =
  (clientId: string): RequestThunk<Battle | undefined> =>
  (dispatch) =>
    dispatch(fetchBattle(clientId)).pipe(ignoreFailure(), repeat({ delay: POLL_PAUSE_MS }));

/** The battle can be played at once; the synchronisation sends it. */
export const startBattle =
  (lesson: Lesson, opponent: Player): Thunk<Battle> =>
  (dispatch, getState) => {
    const learner = getState().userProfile;
    // A profile without an id gets an empty one, because a player needs a text there.
    const battle = createBattle(lesson, { ...learner, _id: learner._id ?? '' }, opponent);
    dispatch({ type: CREATE_BATTLE, battle, timestamp: Date.now() });
    return battle;
  };

/**
 * Sets `achieved` to 100 whatever the record said, and pays no points.
 */
export const finishBattle = (record: LessonActive) =>
  ({ type: FINISH_BATTLE_ACTIVE_LESSON, payload: { ...record, achieved: 100 } }) as const;

export const sendCreateBattle =
  (battle: Battle): RequestThunk<Battle> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createBattle(battle), SEND_CREATE_BATTLE, battle);

/**
 * The record goes along as it was when the request started. What the learner does meanwhile is not
 * in it and needs another send.
 */
export const sendUpdateBattle =
  (record: LessonActive): RequestThunk<Battle> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.updateBattle(record), SEND_UPDATE_BATTLE, record);

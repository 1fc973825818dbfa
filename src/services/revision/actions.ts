/*
 * Keeps the report of a drill in the store, from its opening to its sending. Creating it
 * dispatches an empty session; answers and the finish then read the active session from the state
 * and dispatch an extended copy, so they do nothing before one exists. Sending is separate: it
 * takes the session from its caller and does not check that it was closed.
 */
import { createClientId } from '#/models/ids';
import type { DrillAnswer, RevisionSession } from '#/models/revision/revisionSession';
import { activeRevision, getDrillStartTime } from '#/models/revision/selectors';
import type { Id, Maybe } from '#/models/types';
import {
  CREATE_REVISION_SESSION,
  FINISH_REVISION_SESSION,
  SEND_REVISION_SESSION,
  UPDATE_REVISION_SESSION,
} from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { createRevisionUrl } from './requests';

type WithId = { readonly _id: Id };

/** Opens the report of a new drill. */
export const createRevision = (): Thunk => (dispatch, getState) => {
  const _ownerUserId = getState().userProfile._id ?? undefined;
  const revision: RevisionSession = { cid: createClientId(), startTimeStamp: Date.now(), answers: [], _ownerUserId };
  dispatch({ type: CREATE_REVISION_SESSION, revision });
};

export const updateRevision = (revision: RevisionSession) => ({ type: UPDATE_REVISION_SESSION, revision }) as const;

/**
 * Drops `validated` and adds where and when the question was answered. Without a chapter,
 * `_chapterId` is `undefined`. The session is read at dispatch, so that the copied list includes
 * the answers stored so far.
 */
export const addAnswerToRevisionSession =
  (
    lesson: WithId,
    chapter: Maybe<WithId>,
    question: WithId,
    { validated: _validated, ...answer }: DrillAnswer,
  ): Thunk =>
  (dispatch, getState) => {
    const session = activeRevision(getState());
    if (!session) return;
    const place = { _lessonId: lesson._id, _chapterId: chapter?._id, _questionId: question._id };
    dispatch(
      updateRevision({ ...session, answers: [...session.answers, { ...answer, ...place, timestamp: Date.now() }] }),
    );
  };

/** Closes the report and pays the points, once however often the finish is shown. */
export const finishRevision =
  (pointsWon: number): Thunk =>
  (dispatch, getState) => {
    const session = activeRevision(getState());
    // A drill that was given up has left its report behind, but not its start.
    if (!session || session.endTimeStamp || getDrillStartTime(getState()) === null) return;
    dispatch({ type: FINISH_REVISION_SESSION, revision: { ...session, endTimeStamp: Date.now() }, pointsWon });
  };

/**
 * The start action goes out on dispatch, but the request only on subscription, and again on each
 * further one. The session travels as `data`, so its `cid` stands in the start and success
 * actions, while a failure carries it only inside `originalData`.
 */
export const sendRevisionSession =
  (session: RevisionSession): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, createRevisionUrl(session), SEND_REVISION_SESSION, session);

import { dateChange } from '#/models/helpers/dates';
import type { AnswerResult } from '#/models/quizz/answer';
import { buildActiveTips, type TipsActive } from '#/models/tips/viewings/tipsActive';
import { getActiveTips, getActiveTipsPersisted } from '#/models/tips/viewings/viewingSelectors';
import type { Id } from '#/models/types';
import { countGoneAsSent } from '#/services/request/countGoneAsSent';
import { fsaRequest } from '#/services/request/fsaRequest';
import { MaxRefresh } from '#/services/request/throttles';
import { CREATE_OR_UPDATE_TIPS_ACTIVE, FETCH_TIPS_ACTIVE, SEND_CREATE_TIPS_ACTIVE } from '#/store/ActionTypes';
import type { RequestThunk, Thunk } from '#/store/types';
import * as requests from './requests';

export const fetchActiveTips = (): RequestThunk<TipsActive[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchTipsActiveUrl(), FETCH_TIPS_ACTIVE, {
    known: getActiveTipsPersisted(getState()),
  });

const viewingsGate = MaxRefresh(30);

export const refreshActiveTips = (): RequestThunk<TipsActive[]> => (dispatch) =>
  viewingsGate(() => dispatch(fetchActiveTips()));

export const sendCreateOrUpdateActiveTips =
  (viewing: TipsActive): RequestThunk<TipsActive> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.createActiveTipsUrl(viewing), SEND_CREATE_TIPS_ACTIVE, viewing).pipe(
      countGoneAsSent(dispatch, SEND_CREATE_TIPS_ACTIVE, viewing, viewing),
    );

export const createActiveTips = (viewing: TipsActive) =>
  ({ type: CREATE_OR_UPDATE_TIPS_ACTIVE, tipsActive: viewing, tipsId: viewing._tipsId }) as const;

export const updateActiveTips = createActiveTips;

export const startTips = (tipId: Id) => changeViewing(tipId, (viewing) => viewing);

/** A question keeps the time at which it was first shown. */
export const displayTipsQuestion = (tipId: Id, _questionId: Id) =>
  changeViewing(tipId, (viewing) => {
    const answers = viewing.answers ?? [];
    if (answers.some((answer) => answer._questionId === _questionId)) return viewing;
    return { ...viewing, answers: [...answers, { _questionId, startTimeStamp: Date.now() }] };
  });

export const answerTipsQuestion = (tipId: Id, _questionId: Id, results: readonly AnswerResult[]) =>
  changeViewing(tipId, (viewing) => {
    const answers = viewing.answers ?? [];
    const shown = answers.find((answer) => answer._questionId === _questionId);
    const given = { ...shown, _questionId, results, endTimeStamp: dateChange(shown?.endTimeStamp) };
    return {
      ...viewing,
      answers: shown ? answers.map((answer) => (answer === shown ? given : answer)) : [...answers, given],
    };
  });

export const finishTips = (tipId: Id) => changeViewing(tipId, (viewing) => ({ ...viewing, completion: 100 }));

/** What the learner has done before is known, and not sent again. */
const changeViewing =
  (tipId: Id, change: (viewing: TipsActive) => TipsActive): Thunk =>
  (dispatch, getState) => {
    const current = getActiveTips(getState(), tipId);
    const changed = change(current ?? buildActiveTips(tipId));
    if (changed !== current) dispatch(updateActiveTips(changed));
  };

import type { PublicUser } from '#/models/discussions/discussion';
import { getTranslationLocale } from '#/models/discussions/selectors';
import type { TipReaction } from '#/models/tips/moods/moods';
import type { ChosenAnswer, Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { fsaRequest, rawRequest } from '#/services/request/fsaRequest';
import { MaxRefresh } from '#/services/request/throttles';
import { FETCH_TIP, FETCH_TIPS, FETCH_TIPS_USERS, SET_GOOD_ANSWER_TIP, TRANSLATE_TIP } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import * as requests from './requests';

export const fetchTips = (): RequestThunk<Tip[]> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchTipsUrl(), FETCH_TIPS);

const tipsGate = MaxRefresh(30);

export const refreshTips = (): RequestThunk<Tip[]> => (dispatch) => tipsGate(() => dispatch(fetchTips()));

export const fetchSingleTip =
  (tipCid: string): RequestThunk<Tip> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.fetchSingleTipUrl(tipCid), FETCH_TIP);

/** The tip in the learner's language takes the place of the stored one. */
export const translateTip =
  (tip: Tip): RequestThunk<Tip> =>
  (dispatch, getState) => {
    const translation = { target_lang: getTranslationLocale(getState()), tipsId: tip.cid, source_lang: tip.lang };
    return fsaRequest(dispatch, getState, requests.translateTipsUrl(translation), TRANSLATE_TIP, translation);
  };

/** The people who can see the tip: to mention them, or to share it with them. */
export const fetchTipsUsers =
  (tipId: Id, search?: string, maxResults?: number): RequestThunk<{ results: PublicUser[] }> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getTipsUsers(tipId, search, maxResults), FETCH_TIPS_USERS);

export const fetchUsersReactions =
  ({ tipId }: { tipId: Id }): RequestThunk<TipReaction[] | undefined> =>
  (dispatch, getState) =>
    rawRequest(dispatch, getState, requests.getUsersReactions(tipId));

export const setOrUnsetChosenAnswerForTipsQuestion =
  (answer: ChosenAnswer): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, requests.getSetChosenAnswerOnTipUrl(answer), SET_GOOD_ANSWER_TIP, answer);

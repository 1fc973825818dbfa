/*
 * Loads the data of the small home widgets into the store. Each `fetch…` thunk pairs a request
 * with its widget's name, and the `refresh…` variant sends the same thunk through the shared gate.
 * A plain fetch does not pass the gate.
 */
import { WIDGETS, type WidgetName } from '#/models/app-context/homeWidgets';
import { FETCH_APP_WIDGET_DATA } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import type { RequestSpec } from '../request/types';
import * as requests from './requests';

export const fetchAuthorSmallWidgetData = () =>
  fetchWidgetData(WIDGETS.AUTHOR_SMALL, requests.fetchAuthorSmallWidgetDataUrl());

export const fetchGlobalStatsSmallWidgetData = () =>
  fetchWidgetData(WIDGETS.GLOBAL_STATS_SMALL, requests.fetchGlobalStatsSmallWidgetDataUrl());

export const fetchRankingSmallWidgetData = () =>
  fetchWidgetData(WIDGETS.RANKING_SMALL, requests.fetchRankingSmallWidgetDataUrl());

export const refreshAuthorSmallWidgetData = () => refresh(fetchAuthorSmallWidgetData());
export const refreshGlobalStatsSmallWidgetData = () => refresh(fetchGlobalStatsSmallWidgetData());
export const refreshRankingSmallWidgetData = () => refresh(fetchRankingSmallWidgetData());

/**
 * The widgets share one action type, so `widgetName` is what tells their answers apart.
 */
function fetchWidgetData<Body>(widgetName: WidgetName, request: RequestSpec<Body>): RequestThunk<Body> {
  return (dispatch, getState) => fsaRequest(dispatch, getState, request, FETCH_APP_WIDGET_DATA, { widgetName });
}

/** Given no parameters, it holds nothing back: widgets that mount together all get their data. */
const gate = MaxRefresh(30);

/**
 * The thunk passed in has been created but not run. It is dispatched only inside the callback, so
 * the gate decides before any request goes out.
 */
function refresh<Body>(fetch: RequestThunk<Body>): RequestThunk<Body> {
  return (dispatch) => gate(() => dispatch(fetch));
}

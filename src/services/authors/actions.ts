/*
 * Loads the first page of authors, with up to 200 of them, and does not ask for a second page.
 */
import { FETCH_AUTHORS } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import * as requests from './requests';

export const fetchAuthors = (): RequestThunk<requests.AuthorsPage> => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.authorsUrl(200, 1), FETCH_AUTHORS);

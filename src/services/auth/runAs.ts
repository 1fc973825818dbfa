import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import type { RequestSpec } from '../request/types';

/** Makes a builder's action. Its arguments are credentials, so none of them travels in the request's actions. */
export const runAs =
  <Args extends unknown[], Body>(type: string, build: (...args: Args) => RequestSpec<Body>) =>
  (...args: Args): RequestThunk<Body> =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, build(...args), type);

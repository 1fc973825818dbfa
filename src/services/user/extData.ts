/*
 * Writes the user's extra data: PUT for an update and POST for a creation, both to the same path
 * with the form values as the body. The thunk sends the update through `fsaRequest` under
 * `SAVE_ONBOARDING`. It hands over `configId` beside the request, so the id is not part of the
 * body.
 */
import type { FormValues } from '#/models/forms/fieldDefinition';
import type { Id } from '#/models/types';
import { UPDATE_PROFILE_ONBOARDING_USER_EXT_DATA_FOR_CURRENT_USER as SAVE_ONBOARDING } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { apiRequest } from '../request/apiRequest';
import { fsaRequest } from '../request/fsaRequest';
import { path } from '../request/path';

/** Its success takes the compulsory fields out of the configuration `configId`. */
export const updateUserExtDataForCurrentUser =
  (values: FormValues, configId: Id | undefined): RequestThunk =>
  (dispatch, getState) =>
    fsaRequest(dispatch, getState, updateUserExtDataForCurrentUserUrl(values), SAVE_ONBOARDING, { configId });

const writeExtData = (method: 'PUT' | 'POST') => (values: FormValues) =>
  apiRequest({ method, path: path`/user/user-ext-data`, body: values });

/**
 * Both are made while the module loads, so they must stay below `writeExtData`. The thunk above
 * may name one earlier, since it reads it only when it runs.
 */
export const updateUserExtDataForCurrentUserUrl = writeExtData('PUT');
export const createUserExtDataForCurrentUserUrl = writeExtData('POST');

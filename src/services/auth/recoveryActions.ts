import { toIsoDay } from '#/models/helpers/calendarDates';
import { isText, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import { RETRIEVE_USER_LOGIN } from '#/store/ActionTypes';
import { apiRequest } from '../request/apiRequest';
import { path } from '../request/path';
import { runAs } from './runAs';

type Search = { firstName: string; countryCode: string; lastName: string; birthdate: Date };

const retrieveUserLoginFromExtDataUrl = ({ firstName, countryCode, lastName, birthdate }: Search) =>
  apiRequest<{ login?: string } | undefined>({
    method: 'POST',
    path: path`/public/users/by-search-data`,
    // The day that was picked, wherever on earth that was done.
    body: { firstName, countryCode, lastName, birthdate: `${toIsoDay(birthdate)}T00:00:00.000Z` },
    accepts: optional(recordWith({ login: orLeftOut(isText) })),
  });

export const retrieveUserLoginFromExtData = runAs(RETRIEVE_USER_LOGIN, retrieveUserLoginFromExtDataUrl);

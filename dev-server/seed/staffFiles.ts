import type { Id } from '#/models/types';
import { table } from '../kit/database';
import { haldenUserId } from './halden';
import { DEMO_USER_ID } from './users';

/** What a personnel department knows of somebody, who may have no account yet. */
export type StaffFile = {
  readonly identifier: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly countryCode: string;
  readonly birthdate: string;
  userId?: Id;
};

export const staffFiles = table((): StaffFile[] => [
  { ...file('D2040', 'Camille', 'Roux', 'FRA'), userId: DEMO_USER_ID },
  { ...file('H1001', 'Maya', 'Berg', 'NLD'), userId: haldenUserId('Maya') },
  file('H1042', 'Ivar', 'Strand', 'NLD'),
]);

/** By e-mail address. The second has no account yet. */
export const MOBILE_NUMBERS = new Map([
  ['jonas@halden.example', '+33639980142'],
  ['liv@halden.example', '+33639980177'],
]);

function file(identifier: string, firstName: string, lastName: string, countryCode: string): StaffFile {
  return { identifier, firstName, lastName, countryCode, birthdate: '1990-05-17' };
}

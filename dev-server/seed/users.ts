import type { UserProfile } from '#/models/user/userProfile';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { DEMO_ACCOUNT } from './organisation';

export const DEMO_USER_ID = seedId('user:camille');

export const users = table(() =>
  byId<UserProfile>([
    { _id: DEMO_USER_ID, email: DEMO_ACCOUNT.email, firstname: 'Camille', lastname: 'Roux', points: 0 },
  ]),
);

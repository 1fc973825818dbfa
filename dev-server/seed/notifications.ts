import type { UserNotification } from '#/models/notifications/userNotification';
import type { Id } from '#/models/types';
import { table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { DEMO_USER_ID } from './users';

/** By the user who received them. */
export const notifications = table(
  () =>
    new Map<Id, UserNotification[]>([
      [
        DEMO_USER_ID,
        [
          notify(0.2, 'New in the feed', 'Your colleagues have shared new tips.', { type: 'flux' }),
          notify(2, 'Ranking', 'Inès Moreau has just passed you. 65 points would put you level.', { type: 'ranking' }),
          notify(5, 'Time to revise', 'Two minutes of questions keep what you have learnt fresh.', {
            type: 'memorize',
          }),
        ],
      ],
    ]),
);

function notify(
  age: number,
  title: string,
  body: string,
  destination: UserNotification['destination'],
): UserNotification {
  const date = daysAgo(age);
  return { _id: seedId(`notification:${title}`), creationDate: date, lastUpdate: date, title, body, destination };
}

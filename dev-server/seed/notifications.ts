/*
 * Keeps a list of notifications for each user, newest first, and fills the demo user's list with a
 * made-up history. That history takes its ids from the seeded battles and discussions of the same
 * database, so it refers to records that the other tables hold. Whatever is sent later goes in
 * front of it.
 */
import type { UserNotification } from '#/models/notifications/userNotification';
import type { Id } from '#/models/types';
import type { Database } from '../kit/database';
import { table } from '../kit/database';
import { newId, seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { battles } from './battles';
import { lessonIdOf } from './content/builders';
import { discussions } from './discussions';
import { GROUP_IDS } from './groups';
import { tipCidOf } from './tips';
import { TRACK_IDS } from './tracks';
import { DEMO_USER_ID, userIdOf } from './users';

/** By the user who received them. */
export const notifications = table((db) => new Map<Id, UserNotification[]>([[DEMO_USER_ID, seedHistory(db)]]));

/** Puts it above what the user has received so far. */
export function sendNotification(db: Database, userId: Id, content: Omit<UserNotification, '_id'>) {
  const now = new Date().toISOString();
  // `content` is spread last, so a date that it carries replaces `now`. The place in the list does
  // not depend on the date.
  const notification = { _id: newId(), creationDate: now, lastUpdate: now, ...content };
  // Stores a new array, so a list read earlier does not change. A user without a list gets one
  // here.
  notifications(db).set(userId, [notification, ...(notifications(db).get(userId) ?? [])]);
}

function seedHistory(db: Database) {
  const _lessonId = lessonIdOf('welcome');
  // Stays undefined if no discussion belongs to the welcome lesson.
  const _discussionId = [...discussions(db).values()].find((discussion) => discussion._lessonId === _lessonId)?._id;
  // The first battle that the demo user has still to play: a missing `lessonActive` counts as not
  // achieved.
  const openBattle = [...battles(db).values()].find(({ users }) =>
    users.some(({ _userId, lessonActive }) => _userId === DEMO_USER_ID && !lessonActive?.achieved),
  );
  // The ages, in days, must grow from one entry to the next, since nothing sorts the list: 0.2 is
  // about five hours ago, 9 comes last.
  return [
    notify(0.2, 'New in the feed', 'Your colleagues have shared new tips.', { type: 'flux' }),
    notify(0.6, 'Battle', 'Inès Moreau challenges you to a battle.', undefined, {
      battleId: openBattle?.clientId,
    }),
    notify(
      1,
      `[Inès Moreau](user-${userIdOf('ines')}) commented on [Welcome to Dornel](lesson-${_lessonId})`,
      'Short and clear. Is there a summary that we can print?',
      { type: 'discussion-lesson-comment' },
      { _lessonId, _discussionId },
    ),
    notify(2, 'Ranking', 'Inès Moreau has just passed you. 65 points would put you level.', { type: 'ranking' }),
    notify(2.5, 'New capsule', 'New: one minute at the help desk, on putting a caller on hold.', {
      type: 'lesson',
      destinationId: lessonIdOf('helpDesk'),
    }),
    notify(
      3,
      'New tip',
      'A colleague has shared a tip on silence with you.',
      { type: 'tips' },
      { tipsCid: tipCidOf('silence'), senderId: userIdOf('priya') },
    ),
    notify(5, 'Time to revise', 'Two minutes of questions keep what you have learnt fresh.', { type: 'memorize' }),
    notify(6, 'New track', '&quot;Safe at work&quot; is recommended to you this month.', {
      type: 'track',
      destinationId: TRACK_IDS.safety,
    }),
    notify(
      9,
      'A member of your team was deactivated',
      'Paul Petit has left the Sales team.',
      { type: 'manager-user-deactivation' },
      { userGroupId: GROUP_IDS.sales },
    ),
  ];
}

function notify(
  age: number,
  title: string,
  body: string,
  destination: UserNotification['destination'],
  data?: UserNotification['data'],
): UserNotification {
  const date = daysAgo(age);
  // The id comes from the title alone, so two seeded notifications may not share one.
  return { _id: seedId(`notification:${title}`), creationDate: date, lastUpdate: date, title, body, destination, data };
}

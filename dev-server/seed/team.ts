/*
 * Seeds the values a manager has filled in for some users, and the sessions whose registrations
 * wait for consent. Rows refer to users and lessons by ids computed from their names, so no other
 * table is read while these are built. The two helpers below turn short entries into full sessions
 * and registrations.
 */
import type { FormValues } from '#/models/forms/fieldDefinition';
import type { LessonSession, SessionRegistration } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { DEMO_USER_ID, type Person, userIdOf } from './users';

/** By user, what their manager has filled in, beside their name and address. */
export const formValues = table(
  () =>
    new Map<Id, FormValues>([
      [userIdOf('camille'), { contract: 'permanent', ranges: ['home', 'office'], experience: 9 }],
      [userIdOf('hugo'), { contract: 'permanent', ranges: ['office', 'outdoor'], isCertified: true, experience: 6 }],
      [userIdOf('ines'), { contract: 'seasonal', deactivationDate: daysAgo(-5), ranges: ['home'], experience: 0 }],
      [userIdOf('liam'), { contract: 'seasonal', deactivationDate: daysAgo(-1), ranges: ['home'], experience: 1 }],
      [userIdOf('margaux'), { contract: 'seasonal', deactivationDate: daysAgo(-80) }],
    ]),
);

/** Sessions for which a registration needs a manager's consent. */
export const sessionsToApprove = table(() =>
  byId<LessonSession>([
    session('showroom', 'Selling light in the showroom', 'light', 1, [
      request('hugo'),
      request('ines'),
      request('camille'),
    ]),
    session('negotiation', 'Holding your price: a day of role play', 'discounts', 9, [
      request('hugo', 'confirmed'),
      request('liam'),
      request('margaux'),
    ]),
    session('first-aid', 'Fire wardens: the yearly drill', 'fire', 75, [
      request('ines'),
      request('lea'),
      request('sofia'),
    ]),
  ]),
);

function session(
  key: string,
  title: string,
  lesson: Parameters<typeof lessonIdOf>[0],
  inDays: number,
  registrations: readonly SessionRegistration[],
): LessonSession {
  // A negative count of days lies ahead. The hour is set in the server's own time zone, then
  // written in UTC: with inDays 1 on a machine at UTC+2, the session starts tomorrow at 09:30
  // there, stored as 07:30Z.
  const startDate = new Date(new Date(daysAgo(-inDays)).setHours(9, 30, 0, 0)).toISOString();
  return {
    _id: seedId(`session:${key}`),
    _lessonId: lessonIdOf(lesson),
    title,
    status: 'online',
    startDate,
    registrations,
  };
}

/**
 * Without a status, the registration waits and no manager has answered. With 'confirmed', the demo
 * user is entered as the manager who decided, so that the overall status and the managers' list
 * agree.
 */
const request = (person: Person, status?: 'confirmed'): SessionRegistration => ({
  _userId: userIdOf(person),
  validations: {
    status: status ?? 'waiting-managers-validations',
    managers: status ? [{ _managerId: DEMO_USER_ID, status }] : [],
  },
});

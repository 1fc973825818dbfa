import type { LessonSession } from '#/models/sessions/lessonSession';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { userIdOf } from './users';

export const SESSION_IDS = { workshop: seedId('session:workshop') };

export const sessions = table(() =>
  byId<LessonSession>([
    {
      _id: SESSION_IDS.workshop,
      _lessonId: lessonIdOf('complaints'),
      title: 'Workshop: turning a complaint around',
      status: 'online',
      code: 'lyon42',
      onsite: true,
      location: { name: 'Lyon office', room: 'Rhône' },
      creationDate: daysAgo(5),
      startDate: daysAgo(-7),
      endDate: daysAgo(-7.125),
      presenters: [userIdOf('priya')],
      registrations: [{ _userId: userIdOf('hugo'), validations: { status: 'confirmed' } }],
      quota: { type: 'max', max: 12 },
    },
  ]),
);

import { randomInt } from 'node:crypto';
import { isPastDate } from '#/models/helpers/dates';
import type { LessonSession, NewLessonSession } from '#/models/sessions/lessonSession';
import { getDoesUserHaveRegistration } from '#/models/sessions/participation';
import {
  getMaxQuota,
  getNbRegistered,
  getSessionRemainingSpots,
  hasRegistrationConditions,
} from '#/models/sessions/registration';
import type { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import type { Id } from '#/models/types';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { now } from '../../kit/time';
import { sessions } from '../../seed/sessions';
import { lessonsOf, openLesson } from '../catalogue/lessonAccess';
import type { SessionRooms } from './rooms';

export function mountSessions({ api, db }: Platform, rooms: SessionRooms) {
  api.get('/v1/{scope}/lesson-sessions', ({ user }) => sessionsOpenTo(user._id).filter(({ hasLive }) => hasLive));

  api.get('/v1/{scope}/lesson-sessions/code/:code', ({ user, param }) =>
    orNotFound(sessionsOpenTo(user._id).find((session) => hasCode(session, param('code')))),
  );

  api.get('/v1/user/lesson-sessions/:lessonId', ({ user, param }) => {
    const lesson = openLesson(db, user._id, param('lessonId'));
    return [...sessions(db).values()].filter(({ _lessonId }) => _lessonId === lesson._id);
  });

  api.post<NewLessonSession>('/v1/user/lesson-sessions', ({ user, body }) => {
    const lesson = openLesson(db, user._id, body._lessonId ?? '');
    if (lesson.disableLiveCreationInApp) throw new HttpError(403, { message: 'This lesson cannot be played live' });
    const _id = newId();
    const code = newAccessCode();
    return save({
      _id,
      _lessonId: lesson._id,
      creationDate: body.creationDate ?? now(),
      liveOptions: body.liveOptions,
      status: 'online',
      hasLive: true,
      visibilityModes: ['code'],
      code,
      codes: [{ type: 'access', value: code }],
      presenters: [user._id],
      presentersData: [{ _userId: user._id, alias: user.userName, img: user.img }],
      registrations: [],
    });
  });

  api.post('/v1/user/lesson-sessions/:id/register', ({ user, param }) => {
    const session = openSession(user._id, param('id'));
    if (isRegistered(session, user._id)) throw new HttpError(409, { message: 'Already registered' });
    if (!acceptsRegistrations(session)) throw new HttpError(410, { message: 'Registration is not open' });
    const others = { ...session, registrations: withoutUser(session, user._id) };
    if (getSessionRemainingSpots(others) <= 0) throw new HttpError(403, { message: 'The session is full' });
    const registration = { _userId: user._id, validations: { status: getFirstStatus(others) } };
    return save({ ...session, registrations: [...others.registrations, registration] });
  });

  api.post('/v1/user/lesson-sessions/:id/unregister', ({ user, param }) => {
    const session = openSession(user._id, param('id'));
    return save({ ...session, registrations: withoutUser(session, user._id) });
  });

  api.post<{ signatureBase64?: string }>('/v1/user/lesson-sessions/:id/sign', ({ user, param, body }) => {
    const session = openSession(user._id, param('id'));
    const { signatureBase64 } = body;
    if (!signatureBase64) throw new HttpError(400, { message: 'The signature is missing' });

    if (session.presenters?.includes(user._id)) {
      const others = session.presentersSignatures?.filter(({ _userId }) => _userId !== user._id) ?? [];
      return save({ ...session, presentersSignatures: [...others, { _userId: user._id, signatureBase64 }] });
    }
    if (!isRegistered(session, user._id)) throw new HttpError(403, { message: 'Only participants sign' });
    const lines = session.resultData?.rankings ?? [];
    const withUser = lines.some(({ userId }) => userId === user._id)
      ? lines
      : [...lines, { userId: user._id, userName: user.userName }];
    const rankings = withUser.map((line) => (line.userId === user._id ? { ...line, isSigned: true } : line));
    return save({ ...session, resultData: { ...session.resultData, rankings } });
  });

  function sessionsOpenTo(userId: Id) {
    const lessonIds = new Set<Id | undefined>(lessonsOf(db, userId).map(({ _id }) => _id));
    return [...sessions(db).values()].filter(({ _lessonId }) => lessonIds.has(_lessonId));
  }

  function openSession(userId: Id, sessionId: Id) {
    const session = orNotFound(sessions(db).get(sessionId));
    openLesson(db, userId, session._lessonId ?? '');
    return session;
  }

  function save(session: LessonSession) {
    sessions(db).set(session._id, session);
    rooms.noteChange(session._id);
    return session;
  }
}

const isRegistered = (session: LessonSession, _id: Id) => getDoesUserHaveRegistration({ session, user: { _id } });

const withoutUser = ({ registrations = [] }: LessonSession, userId: Id) =>
  registrations.filter(({ _userId }) => _userId !== userId);

/** A live session takes latecomers until it ends. */
function acceptsRegistrations({ registrationsPeriod: period, hasLive, startDate, endDate }: LessonSession) {
  const now = Date.now();
  const hasOpened = !period?.startDate || isPastDate(period.startDate, now);
  return hasOpened && !isPastDate(period?.endDate ?? (hasLive ? endDate : startDate), now);
}

/** Beyond the places of a quota that refuses nobody, there is a waiting list. */
function getFirstStatus(session: LessonSession): LessonRegistrationStatus {
  if (!hasRegistrationConditions(session)) return 'confirmed';
  return getMaxQuota(session) && getNbRegistered(session) >= getMaxQuota(session) ? 'waiting-list' : 'request';
}

/** To be read from across a room: no two of its signs look alike. */
const newAccessCode = () => Array.from({ length: 6 }, () => CODE_SIGNS[randomInt(CODE_SIGNS.length)]).join('');

const CODE_SIGNS = 'acdefhjkmnprtuvwxy3479';

const hasCode = ({ code, codes }: LessonSession, typed: string) =>
  code === typed || codes?.some(({ value }) => value?.toLowerCase() === typed.toLowerCase());

import type { LessonSession, NewLessonSession } from '#/models/sessions/lessonSession';
import type { Id } from '#/models/types';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { sessions } from '../../seed/sessions';
import { lessonsOf, openLesson } from './lessonAccess';

export function mountSessions({ api, db }: Platform) {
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
    return save({ hasLive: true, status: 'online', registrations: [], ...body, _id, code: _id.slice(-6) });
  });

  api.post('/v1/user/lesson-sessions/:id/register', ({ user, param }) => {
    const session = openSession(user._id, param('id'));
    if (isRegistered(session, user._id)) return session;
    const { registrations = [], quota, registrationConditions } = session;
    if (quota?.type === 'max' && quota.max && registrations.length >= quota.max) {
      throw new HttpError(409, { message: 'The session is full' });
    }
    const status = registrationConditions?.some(({ conditionActivated }) => conditionActivated)
      ? 'request'
      : 'confirmed';
    return save({ ...session, registrations: [...registrations, { _userId: user._id, validations: { status } }] });
  });

  api.post('/v1/user/lesson-sessions/:id/unregister', ({ user, param }) => {
    const session = openSession(user._id, param('id'));
    return save({ ...session, registrations: session.registrations?.filter(({ _userId }) => _userId !== user._id) });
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
    return session;
  }
}

const isRegistered = (session: LessonSession, userId: Id) =>
  session.registrations?.some(({ _userId }) => _userId === userId);

const hasCode = ({ code, codes }: LessonSession, typed: string) =>
  code === typed || codes?.some(({ value }) => value?.toLowerCase() === typed.toLowerCase());

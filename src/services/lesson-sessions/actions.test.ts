import { lastValueFrom } from 'rxjs';
import { getIdSetOfRegisteredCapsules } from '#/models/sessions/participation';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { SESSION_IDS, sessions } from '#dev-server/seed/sessions';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { startSignedInApp } from '#test/testApp';
import {
  autoRegisterToSessionIfNeededAndPossible,
  createLessonSession,
  fetchLessonLiveSessions,
  fetchLessonSessionByCode,
  refreshLessonSessionsForLesson,
  registerLessonSessionUser,
  signLessonSessionUser,
  unregisterLessonSessionUser,
} from './actions';

const OR_NOTHING = { defaultValue: undefined };

test('a learner joins a session once, signs, and leaves it', async () => {
  const { store, server } = await startSignedInApp();
  const stored = () => store.getState().lessonSession.lessonSessions[SESSION_IDS.workshop]!;
  const join = () => lastValueFrom(store.dispatch(autoRegisterToSessionIfNeededAndPossible(stored())), OR_NOTHING);
  await lastValueFrom(store.dispatch(fetchLessonSessionByCode(sessions(server.db).get(SESSION_IDS.workshop)!.code!)));

  await join();
  await join();
  expect(server.trouble.requests.filter(({ path }) => path.endsWith('/register'))).toHaveLength(1);
  expect([...getIdSetOfRegisteredCapsules(store.getState())]).toEqual([stored()._lessonId]);
  expect(store.getState().lessonSession.status).toBe('loading-success');

  await lastValueFrom(
    store.dispatch(signLessonSessionUser({ lessonSessionId: stored()._id, signatureBase64: 'aW5r' })),
  );
  expect(stored().resultData?.rankings).toMatchObject([{ userId: DEMO_USER_ID, isSigned: true }]);

  await lastValueFrom(store.dispatch(unregisterLessonSessionUser(stored()._id)));
  expect(getIdSetOfRegisteredCapsules(store.getState()).size).toBe(0);
});

test('a session does without a date that nobody can read', async () => {
  const { store, server } = await startSignedInApp();
  const workshop = sessions(server.db).get(SESSION_IDS.workshop)!;
  sessions(server.db).set(workshop._id, { ...workshop, startDate: 'soon', endDate: undefined });
  const { body } = await lastValueFrom(store.dispatch(fetchLessonSessionByCode(workshop.code!)));
  expect([body.startDate, body.creationDate]).toEqual([undefined, workshop.creationDate]);
});

test('a full session refuses with its own status', async () => {
  const { store, server } = await startSignedInApp();
  const workshop = sessions(server.db).get(SESSION_IDS.workshop)!;
  sessions(server.db).set(workshop._id, { ...workshop, quota: { type: 'max', max: workshop.registrations!.length } });

  await expect(lastValueFrom(store.dispatch(registerLessonSessionUser(workshop._id)))).rejects.toMatchObject({
    status: 403,
  });
  expect(store.getState().lessonSession.status).toBe('loading-error');
});

test('a presenter’s new session is live, and they do not register for it', async () => {
  const { store } = await startSignedInApp();
  const created = await lastValueFrom(
    store.dispatch(createLessonSession({ _lessonId: lessonIdOf('welcome'), presenters: [DEMO_USER_ID] })),
  );
  await lastValueFrom(store.dispatch(autoRegisterToSessionIfNeededAndPossible(created.body)), OR_NOTHING);
  await lastValueFrom(store.dispatch(fetchLessonLiveSessions()));

  expect(store.getState().lessonSession.lessonSessions[created.body._id]).toMatchObject({
    hasLive: true,
    registrations: [],
  });
});

test('the sessions of a lesson are not fetched twice in a row', async () => {
  const { store, server } = await startSignedInApp();
  for (const key of ['complaints', 'complaints', 'welcome', 'complaints']) {
    await lastValueFrom(store.dispatch(refreshLessonSessionsForLesson(lessonIdOf(key))), OR_NOTHING);
  }

  expect(server.trouble.requests).toHaveLength(3);
  expect(store.getState().lessonSession.hasFetchByLessonId[lessonIdOf('welcome')]).toBe(true);
});

import { lastValueFrom } from 'rxjs';
import { getAllLessonActiveToArchiveList, selectAllSessionActiveLessons } from '#/models/progress/selectors';
import { currentLiveSessions } from '#/models/sessions/liveSessions';
import { getLessonPastSessionsNotSigned, selectSession } from '#/models/sessions/selectors';
import { fetchLesson } from '#/services/lessons/actions';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { type Person, userIdOf } from '#dev-server/seed/users';
import { signIn, startApp } from '#test/testApp';
import { autoRegisterToSessionIfNeededAndPossible, fetchLessonSessionsForLesson, updateLiveSession } from './actions';
import { bindProgressToSession, editParticipation } from './participationActions';

const OR_NOTHING = { defaultValue: undefined };

async function open(lesson: string, person: Person = 'camille') {
  const { store, server } = await startApp();
  signIn(store, server, userIdOf(person));
  const fetchSessions = () => lastValueFrom(store.dispatch(fetchLessonSessionsForLesson(lessonIdOf(lesson))));
  await Promise.all([fetchSessions(), lastValueFrom(store.dispatch(fetchLesson(lessonIdOf(lesson))))]);
  const stored = (key: string) => selectSession(store.getState(), sessionIdOf(key))!;
  return {
    store,
    server,
    stored,
    fetchSessions,
    press: (key: string) => lastValueFrom(store.dispatch(editParticipation(stored(key))), OR_NOTHING),
    enter: (key: string) =>
      lastValueFrom(store.dispatch(autoRegisterToSessionIfNeededAndPossible(stored(key))), OR_NOTHING),
  };
}

test.each([
  ['firstAid', 'aid-open', { type: 'registration-validated' }],
  ['firstAid', 'aid-full', { type: 'conflict-or-error' }],
  ['coaching', 'coaching-rejected', { type: 'registration-requested', userRegistrationStatus: 'request' }],
  ['coaching', 'coaching-crowded', { type: 'registration-requested', userRegistrationStatus: 'waiting-list' }],
  ['springRange', 'range-coming', { type: 'unregistration-confirmation-needed' }],
])('a press in %s on %s leads to %j', async (lesson, key, outcome) => {
  expect(await (await open(lesson)).press(key)).toMatchObject(outcome);
});

test('a second date of a lesson that allows one is not sent: the first is offered for giving up', async () => {
  const { press, server } = await open('coaching');
  await press('coaching-remote');
  expect(await press('coaching-crowded')).toMatchObject({
    type: 'participation-restricted',
    session: { _id: sessionIdOf('coaching-remote') },
  });
  expect(server.trouble.requests.filter(({ path }) => path.endsWith('/register'))).toHaveLength(1);
});

test('a lost answer is no refusal, and the next press learns that the registration stands', async () => {
  const { press, server } = await open('firstAid');
  server.trouble.on('/register', { drop: 'answer', times: 1 });
  expect(await press('aid-open')).toBeUndefined();
  expect(await press('aid-open')).toMatchObject({ type: 'registration-validated' });
});

test('on entry, "already registered" lets a learner in, and a rejection keeps them out', async () => {
  const { enter, server } = await open('coaching');
  await expect(enter('coaching-rejected')).rejects.toMatchObject({ status: 403 });

  const remote = sessions(server.db).get(sessionIdOf('coaching-remote'))!;
  sessions(server.db).set(remote._id, { ...remote, registrations: [{ _userId: userIdOf('camille') }] });
  await expect(enter('coaching-remote')).resolves.toBeUndefined();
});

test('each session has an attempt of its own, and a presenter has none', async () => {
  const { store, stored } = await open('springRange');
  const sessionOfAttemptAfter = (key: string) => {
    store.dispatch(bindProgressToSession(stored(key)));
    return selectAllSessionActiveLessons(store.getState())[lessonIdOf('springRange')]?._lessonSessionId;
  };

  expect(['range-running', 'range-coming', 'range-coming', 'range-open'].map(sessionOfAttemptAfter)).toEqual([
    undefined,
    ...['range-coming', 'range-coming', 'range-open'].map(sessionIdOf),
  ]);
  expect(getAllLessonActiveToArchiveList(store.getState())).toMatchObject([
    { _lessonSessionId: sessionIdOf('range-coming') },
  ]);
});

test('a slow answer does not undo a status that the socket has brought meanwhile', async () => {
  const { store, stored, fetchSessions } = await open('springRange');
  const answer = fetchSessions();
  const statusData = { presenterScreen: 'question', updateTime: new Date().toISOString() } as const;
  store.dispatch(updateLiveSession({ ...stored('range-running'), statusData }));
  await answer;
  expect(stored('range-running').statusData).toEqual(statusData);
});

test.each<[Person, string[]]>([
  ['hugo', ['aid-past']],
  ['nora', ['aid-past']],
  ['kenji', []],
])('%s is reminded to sign %j', async (person, keys) => {
  const { store } = await open('firstAid', person);
  expect(getLessonPastSessionsNotSigned(store.getState(), lessonIdOf('firstAid')).map(({ _id }) => _id)).toEqual(
    keys.map(sessionIdOf),
  );
});

test('the live sessions of a session lesson are those that one attends or presents, also the coming ones', async () => {
  const { store } = await open('springRange', 'priya');
  expect(currentLiveSessions(store.getState()).map(({ _id }) => _id)).toEqual(
    ['range-past', 'range-coming', 'range-open'].map(sessionIdOf),
  );
});

import { byId, names, stateWith } from '#test/catalogueFixtures';
import type { LessonSession } from './lessonSession';
import { showing } from './live/transitions';
import { getAchievedSessions, getNotAchievedSessions } from './selectors';
import { getNextAvailableSessionForUser, sessionsByCapsule, sortedSessions } from './sessionsOfLesson';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

const session = (title: string, day: number, fields?: Partial<LessonSession>): LessonSession => ({
  _id: title,
  _lessonId: 'lesson',
  title,
  startDate: inDays(day),
  endDate: inDays(day + 0.05),
  ...fields,
});

test('a lesson lists its coming sessions, then those of the last three days', () => {
  const lessonSessions = byId(
    session('too old', -4.2),
    session('older', -3.9),
    session('later', 5),
    session('yesterday', -1),
    session('soon', 1),
    session('elsewhere', 1, { _lessonId: 'other' }),
  );
  const sessions = sessionsByCapsule(stateWith({ lessonSession: { lessonSessions } }), 'lesson');
  expect(names(sortedSessions(sessions))).toEqual(['soon', 'later', 'yesterday', 'older']);
});

test('a session that ends while the app is open leaves what is to come', () => {
  const state = stateWith({ lessonSession: { lessonSessions: byId(session('today', 0)) } });
  const areListed = () => [getNotAchievedSessions(state), getAchievedSessions(state)].map((list) => list.length);
  expect(areListed()).toEqual([1, 0]);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(inDays(0.06)));
  expect(areListed()).toEqual([0, 1]);
  clock.mockRestore();
});

const registered = { registrations: [{ _userId: 'me' }] };
const underWay = { hasLive: true, statusData: { ...showing('question'), updateTime: inDays(0) } };
const full = { quota: { type: 'max', max: 1 }, registrations: [{ _userId: 'other' }] } as const;

test.each<[string, LessonSession, LessonSession]>([
  ['the sooner', session('other', 2), session('offered', 1)],
  ['one with room', session('other', 1, full), session('offered', 2)],
  [
    'one that has not closed',
    session('other', 1, { registrationsPeriod: { endDate: inDays(-1) } }),
    session('offered', 2, full),
  ],
  ['the learner’s own', session('other', 1), session('offered', 2, registered)],
  ['one to present', session('other', 1, registered), session('offered', 2, { presenters: ['me'] })],
  [
    'the learner’s own that is played beyond its end',
    session('other', 1),
    session('offered', -0.1, { ...registered, ...underWay }),
  ],
  [
    'the next one to present, where the last was never ended',
    session('other', -0.1, { presenters: ['me'], ...underWay }),
    session('offered', 1, { presenters: ['me'] }),
  ],
  [
    'the only one allowed, though it has ended',
    session('other', 1),
    session('offered', -2, { ...registered, registrationGroupType: 'one-per-lesson' }),
  ],
])('the session to offer is %s', (_, other, offered) => {
  expect(getNextAvailableSessionForUser({ _id: 'me' }, [other, offered])).toBe(offered);
});

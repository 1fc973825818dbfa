import dayjs from 'dayjs';
import { indexBy } from '#/models/helpers/collections';
import type { ManagedUser } from './managedUser';
import { filterSessions, isDateInPeriodFromTodayToSemester } from './registrationFilters';
import { getManagedUsersSessionsTableData, type TeamSession } from './registrations';
import { selectTracksStatsFromSearch } from './trackSearch';
import { filterInactiveUsers, sortByDeactivation, sortByNbCapsules } from './userLists';

const NOW = dayjs('2026-12-15T10:00');
const inDays = (days: number) => NOW.add(days, 'day').toISOString();

const team = (users: Record<string, Partial<ManagedUser>>) =>
  indexBy(
    Object.entries(users).map(([name, user]) => ({ _userId: name, userName: name, ...user })),
    '_userId',
  );
const names = (users: readonly ManagedUser[]) => users.map(({ userName }) => userName);

it('lists the accounts that expire within a week first, by date, and the others by name', () => {
  const expiring = (days: number) => ({ dataForMember: { deactivationDate: inDays(days) } });
  const users = team({ Zoe: {}, in7: expiring(7), Ada: expiring(8), émile: {}, past: expiring(-1), in2: expiring(2) });
  const today = NOW.startOf('day');
  expect(names(sortByDeactivation(users, today.valueOf()))).toEqual(['past', 'in2', 'in7', 'Ada', 'émile', 'Zoe']);
  expect(names(sortByDeactivation(users, today.subtract(1, 'day').valueOf()))).toEqual([
    'past',
    'in2',
    'Ada',
    'émile',
    'in7',
    'Zoe',
  ]);
});

it('ranks by completed lessons, and keeps the order of equals', () => {
  const users = team({
    none: {},
    b: { nbCompletedLessons: 2 },
    a: { nbCompletedLessons: 2 },
    top: { nbCompletedLessons: 10 },
  });
  expect(names(sortByNbCapsules(users))).toEqual(['top', 'b', 'a', 'none']);
});

it('counts as inactive whoever has never come, or not for 30 days', () => {
  const seen = (days: number) => ({ lastConnexionDate: inDays(-days) });
  const users = team({ d29: seen(29), d30: seen(30), d90: seen(90), never: {} });
  expect(names(filterInactiveUsers(users, NOW.valueOf()))).toEqual(['never', 'd90', 'd30']);
});

it('finds a track whatever the case and the blanks', () => {
  const tracks = [
    { _trackId: '1', trackTitle: 'Safe at work' },
    { _trackId: '2', trackTitle: 'At home' },
  ];
  expect(selectTracksStatsFromSearch(tracks, '  AT  work ')).toEqual([tracks[0]]);
  expect(selectTracksStatsFromSearch(tracks, '', 1)).toBe(tracks);
});

it.each([
  ['today', ['2026-12-15T23:00'], ['2026-12-14T23:00', '2026-12-16']],
  ['tomorrow', ['2026-12-16T01:00'], ['2026-12-15', '2026-12-17']],
  ['week', ['2026-11-02', '2026-12-28'], ['2026-12-29']],
  ['month', ['2027-02-14'], ['2027-02-15']],
  ['semester', ['2027-06-15'], ['2027-06-16']],
])('takes into the period "%s" %j, but not %j', (period, inside, outside) => {
  const isIn = (date: string) => isDateInPeriodFromTodayToSemester({ period, date, now: NOW.valueOf() });
  expect([...inside, ...outside].filter(isIn)).toEqual(inside);
});

describe('registrations', () => {
  const decidedBy = (_managerId: string) => ({ managers: [{ _managerId, status: 'rejected' } as const] });
  const sessions: TeamSession[] = [
    {
      _id: 'soon',
      startDate: inDays(1),
      registrations: [
        { _userId: 'a', validations: decidedBy('me') },
        { _userId: 'b', validations: decidedBy('another') },
      ],
    },
    { _id: 'undated', registrations: [{ _userId: 'b' }] },
  ];
  const rowsOf = (filters: object) =>
    getManagedUsersSessionsTableData(filterSessions(sessions, filters, NOW.valueOf()), 'me').flatMap(
      ({ sessionId, registrations }) => registrations.map(({ userId, status }) => `${sessionId} ${userId} ${status}`),
    );

  it.each([
    [{ userId: '' }, ['soon a rejected', 'soon b request', 'undated b request']],
    [{ userId: 'a' }, ['soon a rejected']],
    [{ userId: 'b', periodValue: 'week' }, ['soon b request']],
  ])("show this manager's own decisions under the filters %j", (filters, rows) => {
    expect(rowsOf(filters)).toEqual(rows);
  });
});

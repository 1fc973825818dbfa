/*
 * Sends sessions through the grouping and then the formatting, and checks the order of both
 * levels; a star marks a session with `displayRoom`.
 */
import { formatLiveSessionsForSectionList, groupSessionsByDay } from './liveLists';

test('the latest day comes first, its sessions in their order, with a line at each change of room', () => {
  const at = (_id: string, time: string, name?: string) => ({ _id, startDate: `2026-03-${time}`, location: { name } });
  const sessions = [
    at('noon', '10T12:00', 'Lyon'),
    { _id: 'made in the app', creationDate: '2026-03-11T08:00' },
    at('evening', '10T18:00'),
    at('morning', '10T09:00', 'Lyon'),
  ];

  // The format 'DD' leaves just the day of the month, hence the titles '11' and '10'.
  const sections = formatLiveSessionsForSectionList(groupSessionsByDay(sessions, 'DD'));

  expect(
    sections.map(({ title, data }) => [title, ...data.map(({ _id, displayRoom }) => (displayRoom ? `* ${_id}` : _id))]),
  ).toEqual([
    ['11', '* made in the app'],
    ['10', '* morning', 'noon', '* evening'],
  ]);
});

/*
 * Checks the calendar button against a fake device calendar: saving, finding the event again,
 * removing it, and the message after a refusal. Toast texts are gathered in one shared array.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { raisedToasts } from '#/services/toasts/toast';
import { initStore } from '#/store/initStore';
import { deviceCalendar } from '#test/platform/calendar';
import { renderWithStore } from '#test/renderWithStore';
import { AddSessionStartCalendarEventButton } from './AddCalendarEventButton';

const session = {
  _id: 'session',
  title: 'Q&A',
  guid: 'ab12',
  startDate: '2026-03-10T09:00:00Z',
  endDate: '2026-03-10T17:00:00Z',
};

const show = () => renderWithStore(<AddSessionStartCalendarEventButton session={session} />);

const texts: unknown[] = [];
// This subscription lasts for all tests here, so the array is emptied in place before each one;
// otherwise texts of an earlier test would be counted.
raisedToasts.subscribe(({ text }) => texts.push(text));

beforeEach(() => {
  initStore();
  texts.length = 0;
  deviceCalendar.events.clear();
  deviceCalendar.isAllowed = true;
});

// The session ends at 17:00 but the event at 10:00, one hour after the start. Rendering again
// after unmount drops the component's state, so the event can only be found through the calendar.
test('the start goes into the device’s calendar, is found there later, and can be removed', async () => {
  const { unmount } = show();
  fireEvent.press(await screen.findByRole('button', { name: 'Add to my calendar' }));
  await screen.findByText('Remove event from your calendar');
  expect([...deviceCalendar.events.values()]).toMatchObject([
    { title: 'Session "Q&A" (AB12)', endDate: new Date('2026-03-10T10:00:00Z'), alarms: [60] },
  ]);

  unmount();
  show();
  fireEvent.press(await screen.findByText('Remove event from your calendar'));
  await screen.findByText('Add to my calendar');
  expect(deviceCalendar.events.size).toBe(0);
});

test('a refused permission is told', async () => {
  deviceCalendar.isAllowed = false;
  show();
  fireEvent.press(await screen.findByRole('button', { name: 'Add to my calendar' }));
  await screen.findByText('Add to my calendar');
  expect(texts).toEqual(['Cannot save your event']);
});

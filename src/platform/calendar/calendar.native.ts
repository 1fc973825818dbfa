import * as Calendar from 'expo-calendar/legacy';
import type { CalendarEvent, CalendarService } from './calendar';

export const calendar = {
  async find({ title, startDate, endDate }) {
    try {
      if (!(await Calendar.getCalendarPermissionsAsync()).granted) return undefined;
      const calendarIds = (await listCalendars()).map(({ id }) => id);
      const events = await Calendar.getEventsAsync(calendarIds, startDate, endDate);
      return events.find((event) => event.title === title)?.id;
    } catch {
      return undefined;
    }
  },

  async save({ alarms, ...event }: CalendarEvent, calendarId?: string) {
    const isAllowed =
      (await Calendar.getCalendarPermissionsAsync()).granted ||
      (await Calendar.requestCalendarPermissionsAsync()).granted;
    if (!isAllowed) throw new Error('The calendar may not be used');
    return Calendar.createEventAsync(calendarId ?? (await findMainCalendarId()), {
      ...event,
      alarms: alarms.map((minutes) => ({ relativeOffset: -minutes })),
    });
  },

  remove: (eventId) => Calendar.deleteEventAsync(eventId),
} satisfies CalendarService;

/** Without the type, ios would ask for the reminders too. */
const listCalendars = () => Calendar.getCalendarsAsync(Calendar.EntityTypes.EVENT);

/** Android marks its primary calendar; ios has a default one, which android refuses to be asked for. */
async function findMainCalendarId() {
  const writable = (await listCalendars()).filter(({ allowsModifications }) => allowsModifications);
  const main =
    writable.find(({ isPrimary }) => isPrimary) ?? (await Calendar.getDefaultCalendarAsync().catch(() => writable[0]));
  if (!main) throw new Error('There is no calendar to write to');
  return main.id;
}

import type { CalendarEvent, CalendarService } from '#/platform/calendar/calendar';

export const deviceCalendar = { events: new Map<string, CalendarEvent>(), isAllowed: true };

export const calendar: CalendarService = {
  find: async ({ title }) => [...deviceCalendar.events].find(([, event]) => event.title === title)?.[0],
  async save(event) {
    if (!deviceCalendar.isAllowed) throw new Error('The calendar may not be used');
    const id = `event-${deviceCalendar.events.size}`;
    deviceCalendar.events.set(id, event);
    return id;
  },
  remove: async (id) => void deviceCalendar.events.delete(id),
};

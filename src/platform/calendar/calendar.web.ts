import type { CalendarService } from './calendar';
import { toIcs } from './toIcs';

/** Long enough for any browser to have read the file. */
const KEEP_FILE_MS = 60_000;

export const calendar = {
  find: async () => undefined,

  async save(event) {
    const href = URL.createObjectURL(new Blob([toIcs(event, new Date())], { type: 'text/calendar' }));
    Object.assign(document.createElement('a'), { href, download: 'session.ics' }).click();
    setTimeout(() => URL.revokeObjectURL(href), KEEP_FILE_MS);
    return undefined;
  },

  remove: () => Promise.reject(new Error('A browser has no calendar')),
} satisfies CalendarService;

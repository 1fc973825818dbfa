import type { CalendarEvent } from './calendar';

/** The event as an iCalendar file (RFC 5545). Imported twice, it is the same event. */
export function toIcs({ title, startDate, endDate, location, notes, alarms }: CalendarEvent, now: Date) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Tavrello//Sessions//EN',
    'BEGIN:VEVENT',
    `UID:${toStamp(startDate)}-${toText(title)}`,
    `DTSTAMP:${toStamp(now)}`,
    `DTSTART:${toStamp(startDate)}`,
    `DTEND:${toStamp(endDate)}`,
    `SUMMARY:${toText(title)}`,
    ...(location ? [`LOCATION:${toText(location)}`] : []),
    ...(notes ? [`DESCRIPTION:${toText(notes)}`] : []),
    ...alarms.flatMap((minutes) => [
      'BEGIN:VALARM',
      'ACTION:DISPLAY',
      `DESCRIPTION:${toText(title)}`,
      `TRIGGER:-PT${minutes}M`,
      'END:VALARM',
    ]),
    'END:VEVENT',
    'END:VCALENDAR',
  ];
  return lines.map((line) => `${fold(line)}\r\n`).join('');
}

const toStamp = (date: Date) => date.toISOString().replace(/[-:]|\.\d+/g, '');

const toText = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n|[\r\n]/g, '\\n');

const MAX_LINE_BYTES = 75;

/** A long line goes on after a break and a blank, and never breaks inside a character. */
function fold(line: string) {
  let [folded, bytes] = ['', 0];
  for (const character of line) {
    const size = new TextEncoder().encode(character).length;
    if (bytes + size > MAX_LINE_BYTES) [folded, bytes] = [`${folded}\r\n `, 1];
    folded += character;
    bytes += size;
  }
  return folded;
}

import { toIcs } from './toIcs';

test('what an organiser wrote can neither end its line nor overrun it', () => {
  const title = `${'é'.repeat(60)}; a, b\r\nEND:VEVENT`;
  const startDate = new Date('2026-03-10T09:30:00Z');
  const file = toIcs({ title, startDate, endDate: startDate, alarms: [60] }, startDate);

  expect(Math.max(...file.split('\r\n').map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75);
  const lines = file.replace(/\r\n /g, '').split('\r\n');
  expect(lines).toEqual(
    expect.arrayContaining([
      `SUMMARY:${'é'.repeat(60)}\\; a\\, b\\nEND:VEVENT`,
      'DTSTART:20260310T093000Z',
      'TRIGGER:-PT60M',
    ]),
  );
  expect(lines.filter((line) => line === 'END:VEVENT')).toHaveLength(1);
});

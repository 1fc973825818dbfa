import { formatTime, formatTimeWithMs } from './formatTime';

it.each([
  [59, '00:00', '00:00:00.000'],
  [3_599_999, '59:59', '00:59:59.900'],
  [3_723_456, '02:03', '01:02:03.400'],
  [Number.NaN, '00:00', '00:00:00'],
  [undefined, '00:00', '00:00:00'],
])('writes %s ms as %s and %s', (ms, short, exact) => {
  expect([formatTime(ms), formatTimeWithMs(ms)]).toEqual([short, exact]);
});

import { convertVttToJson, getCueAt } from './subtitles';

const parse = (...lines: string[]) =>
  convertVttToJson(['WEBVTT', '', ...lines].join('\r\n')).map(({ start, end, part }) => [start, end, part]);

test.each([
  ['times and settings', ['00:01.500 --> 01:00:04.000 align:start', 'Hello'], [[1500, 3_604_000, 'Hello']]],
  [
    'two lines and markup',
    ['1.0 --> 2.0', '<v Ada><i>Bend</i> your', 'knees <00:01'],
    [[1000, 2000, 'Bend your knees']],
  ],
  [
    'entities',
    ['1.0 --> 2.0', '<b>R&amp;D</b> &lt;3 &amp;lt; &quot;Don&#39;t&quot; &copy; &constructor;'],
    [[1000, 2000, 'R&D <3 &lt; "Don\'t" &copy; &constructor;']],
  ],
  ['the times of a SubRip file', ['1', '00:00:01,200 --> 00:00:01,900', 'Now'], [[1200, 1900, 'Now']]],
  [
    'identifiers and notes',
    ['intro', '1.0 --> 2.0', 'One', '', 'NOTE for editors', '', '2', '3.0 --> 4.0', 'Two'],
    [
      [1000, 2000, 'One'],
      [3000, 4000, 'Two'],
    ],
  ],
  [
    'captions that roll up',
    ['1.0 --> 2.0', 'One', '', '2.0 --> 3.0', 'One', '', '3.0 --> 4.0', 'Two', '', '4.0 --> 5.0', 'Two', 'Three'],
    [
      [1000, 2000, 'One'],
      [2000, 3000, ''],
      [3000, 4000, 'Two'],
      [4000, 5000, 'Three'],
    ],
  ],
  ['a time that cannot be read', ['soon --> 2.0', 'Never'], [[Number.NaN, 2000, 'Never']]],
  ['no cue', ['<html>Not found</html>'], []],
])('reads %s', (_name, lines, cues) => expect(parse(...lines)).toEqual(cues));

test('no cue shows before, between and after the cues', () => {
  const cues = convertVttToJson('1.0 --> 2.0\nOne\n\n3.0 --> 4.0\nTwo');
  const shown = [999, 1000, 2500, 3999, 4000].map((time) => getCueAt(cues, time)?.part);
  expect(shown).toEqual([undefined, 'One', undefined, 'Two', undefined]);
});

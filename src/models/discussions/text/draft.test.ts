import type { Lesson } from '#/models/lessons/lesson';
import type { MarkdownNode } from '#/models/markdown/markdownNode';
import { parseMarkdown } from '#/models/markdown/parseMarkdown';
import { type Draft, EMPTY_DRAFT, getTextToSend, withLink, withMarker, withTypedText } from './draft';
import type { Linkable } from './linkedContent';
import { getTextAfterClosestDash } from './markerSearch';

const user = (_id: string, userName: string): Linkable => ({ contentType: 'user', content: { _id, userName } });
const lesson = (_id: string, title: string): Linkable => ({ contentType: 'lesson', content: { _id, title } as Lesson });
const [ann, anna, otherAnn, fire] = [user('1', 'Ann'), user('2', 'Anna'), user('3', 'Ann'), lesson('4', 'Fire')];

const searchIn = (draft: Draft, isUserMentionDisabled = false) =>
  getTextAfterClosestDash({ ...draft, isUserMentionDisabled, selectedContentTab: 'lesson' });

/** A text is the field's whole content, with "|" at the cursor. Anything else is chosen in the picker. */
function write(...steps: (string | Linkable)[]) {
  return steps.reduce<Draft>((draft, step) => {
    if (typeof step !== 'string') return withLink(draft, step, searchIn(draft)!);
    const end = step.includes('|') ? step.indexOf('|') : step.length;
    return { ...withTypedText(draft, step.replace('|', '')), cursorPosition: { start: end, end } };
  }, EMPTY_DRAFT);
}

test.each([
  [['See #'], { contentType: 'lesson', value: '' }],
  [['See #fi|re'], { contentType: 'lesson', value: 'fi' }],
  [['#fire @an'], { contentType: 'user', value: 'an' }],
  [['#fire\nnext'], undefined],
  [['| #fire'], undefined],
  [['@an', ann, '@Ann hello'], undefined],
  [['@an', ann, '@A|nn '], undefined],
  [['@an', ann, '@Ann and @Anna'], { contentType: 'user', value: 'Anna' }],
  [['#c', lesson('5', 'C# basics')], undefined],
])('the search after %j', (steps, expected) => {
  expect(searchIn(write(...steps))).toEqual(expected);
});

test('"@" searches nothing where mentions are off', () => {
  expect(searchIn(write('@an'), true)).toBeUndefined();
});

test.each([
  ['at the end', ['See #fi', fire], 'See [Fire](lesson-4) '],
  ['in the middle', ['Hi @an|, look', ann], 'Hi [Ann](user-1), look '],
  ['after another', ['@an', ann, '@Ann see #fi', fire], '[Ann](user-1) see [Fire](lesson-4) '],
  ['before another', ['@an', ann, '@an| and @Ann', anna], '[Anna](user-2) and [Ann](user-1) '],
  ['and edited around', ['#fi', fire, 'So, [Fire]!'], 'So, [Fire](lesson-4)!'],
  ['and damaged', ['#fi', fire, '[Fire'], '[Fire'],
  ['and damaged for a moment', ['@an', ann, '@Anns', '@Ann'], '[Ann](user-1)'],
  ['inside a longer name', ['@an', ann, '@Ann @an', anna, '@Ann @Anna!'], '[Ann](user-1) [Anna](user-2)!'],
  ['inside a name that is only typed', ['@an', ann, '@Ann @Annie'], '[Ann](user-1) @Annie'],
  ['right before a word', ['@an|hi', ann, '@Annhi!'], '[Ann](user-1)hi!'],
  ['before a namesake', ['@an', ann, '@an| @Ann', otherAnn, '@Ann, @Ann'], '[Ann](user-3), [Ann](user-1)'],
])('a link %s', (_, steps, stored) => {
  expect(write(...steps).textMarkdown).toBe(stored);
});

test.each(['Eve](https://evil.example) [x', 'Eve\\', 'Eve <https://evil.example>', 'Eve\n\nx'])(
  'the name %j stays one link to its user',
  (name) => {
    const links = (node: MarkdownNode): unknown[] =>
      node.type === 'link' ? [node.attributes.href, ...node.children.flatMap(links)] : node.children.flatMap(links);
    expect(links(parseMarkdown(getTextToSend(write('@ev', user('9', name)))))).toEqual(['user-9']);
  },
);

test('a button puts its marker at the cursor, or in place of the other marker', () => {
  const started = withMarker(write('wo|rd'), 'lesson', undefined);
  expect([started.text, searchIn(started)]).toEqual(['wo#rd', { contentType: 'lesson', value: '' }]);

  const searching = write('#an| and #2');
  expect(withMarker(searching, 'user', searchIn(searching)).text).toBe('@an and #2');
});

test.each([
  [['Read https://a.example/x?y=1, then.'], 'Read [https://a.example/x?y=1](https://a.example/x?y=1), then.'],
  [['WWW.a.example or WWW.a.example.'], '[WWW.a.example](WWW.a.example) or [WWW.a.example](WWW.a.example).'],
  [['[here](https://a.example)'], '[here](https://a.example)'],
  [
    ['https://a.example/sécurité/lửa?q=пожар.'],
    '[https://a.example/sécurité/lửa?q=пожар](https://a.example/sécurité/lửa?q=пожар).',
  ],
  [['www.bücher.example'], '[www.bücher.example](www.bücher.example)'],
  [['https://a.example/sécurité를'], '[https://a.example/sécurité](https://a.example/sécurité)를'],
  [['#fi', fire, '[Fire] [Fire]'], '[Fire](lesson-4) [Fire](lesson-4)\n\n@[kelvora-capsule](4)\n'],
  [['#fi', fire, '[Fire] @an', ann, '@Ann'], '[Ann](user-1)'],
])('%j is sent as %j', (steps, sent) => {
  expect(getTextToSend(write(...steps))).toBe(sent);
});

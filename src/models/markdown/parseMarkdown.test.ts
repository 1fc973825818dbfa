import { getLinkTarget } from './linkTarget';
import type { MarkdownNode } from './markdownNode';
import { parseMarkdown } from './parseMarkdown';

function outline({ type, content, attributes, children }: MarkdownNode): string {
  if (type === 'text') return JSON.stringify(content);
  const inside = [...Object.values(attributes), ...children.map(outline)].join(' ');
  return inside ? `${type}(${inside})` : type;
}

const outlineOf = (text: string) => parseMarkdown(text).children.map(outline).join(' ');

it.each([
  ['nothing', '', ''],
  ['smart punctuation', `"It's" -- so...`, 'paragraph(textgroup("“It’s” – so…"))'],
  ['HTML as text', '<b onclick=x()>a</b>', 'paragraph(textgroup("<b onclick=x()>a</b>"))'],
  ['a hard break between two runs', 'a  \nb', 'paragraph(textgroup("a") hardbreak textgroup("b"))'],
  ['a picture on its own line', 'a\n![](p)\nb', 'paragraph(textgroup("a") image(p ) textgroup("b"))'],
  [
    'a picture out of the bold text around it',
    '**a![](p)b**',
    'paragraph(textgroup(strong("a")) image(p ) textgroup(strong("b")))',
  ],
  ['an address as it was written', '![](https://x/été.png)', 'paragraph(image(https://x/été.png ))'],
  [
    'an address that is its own label',
    '[www.x.org/_a_...b](www.x.org/_a_...b) _c_',
    'paragraph(textgroup(link(www.x.org/_a_...b "www.x.org/_a_...b") " " em("c")))',
  ],
  ['an embed, whatever its blanks and capitals', '@[ KELVORA-Capsule ]( a1 )', 'video(kelvora-capsule a1)'],
  ['an embed between paragraphs', 'a\n\n@[vimeo](1)\n\n', 'paragraph(textgroup("a")) video(vimeo 1)'],
])('reads %s', (_, text, expected) => expect(outlineOf(text)).toBe(expected));

it.each([
  'a\n@[vimeo](1)',
  '# a\n@[vimeo](1)',
  '@[vimeo](1)\na',
  '@[vimeo](1) a',
  '@[other](1)',
  '```\n\n@[vimeo](1)\n\n```',
])('sees no embed in %j', (text) => expect(outlineOf(text)).not.toContain('video'));

it('does not let a few signs grow into a huge table', () => {
  const size = 600;
  const rows = ['a|'.repeat(size), '-|'.repeat(size), ...Array(size).fill('|b')];
  const outlined = outlineOf(rows.join('\n'));
  expect(outlined.match(/td/g)!.length).toBeLessThan(3000);
  expect(outlined.match(/"\|?b"/g)).toHaveLength(size);
});

it.each<readonly [string, object | undefined]>([
  ['lesson-a1-rest', { kind: 'lesson', id: 'a1' }],
  ['tips-t1', { kind: 'tips', id: 't1' }],
  ['user-u1', { kind: 'user', id: 'u1' }],
  ['mailto:jo-ann@x.org?bcc=spy@y.org', { kind: 'mail', address: 'jo-ann@x.org' }],
  ['tel:+33-1', { kind: 'phone', address: 'tel:+33-1' }],
  ['HTTPS://x.org/a-b', { kind: 'web', address: 'HTTPS://x.org/a-b' }],
  ...[
    'lesson-',
    'javascript:x()//https://x.org',
    'intent://x',
    'file:///etc',
    'data:text/html,x',
    '//x.org',
    '/logged',
  ].map((href) => [href, undefined] as const),
])('a link to %s leads to %j', (href, target) => expect(getLinkTarget(href)).toEqual(target));

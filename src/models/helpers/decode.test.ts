import { decode } from './decode';

test.each([
  ['Q&amp;A: &quot;l&#39;&#xE9;coute&quot;', 'Q&A: "l\'écoute"'],
  ['&amp;lt; once only', '&lt; once only'],
  ['R&D; &constructor; &#99999999;', 'R&D; &constructor; &#99999999;'],
])('%s', (text, expected) => {
  expect(decode(text)).toBe(expected);
});

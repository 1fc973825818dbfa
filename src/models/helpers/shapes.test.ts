import { admit, isNumber, isText, isTranslated, listOf, optional, orLeftOut, recordWith, wholeListOf } from './shapes';

const isBook = recordWith({
  _id: isText,
  title: isTranslated,
  likes: orLeftOut(isNumber),
  pages: optional(wholeListOf(recordWith({ text: isText, note: orLeftOut(isText) }))),
});
const isShelf = recordWith({ results: listOf(isBook) });
const book = { _id: 'a', title: { en: 'Fire' } };

test.each<[string, unknown, unknown[] | undefined]>([
  ['a bad record is dropped', [book, null, { _id: 'b', title: 5 }], [book]],
  ['also when it is the only one', [{ _id: 'b', title: 5 }], []],
  ['a field that is not needed is left out', [{ ...book, likes: {} }], [book]],
  ['a bad language is left out', [{ ...book, title: { en: 'Fire', fr: {} } }], [book]],
  ['a part that is needed takes its record along', [{ ...book, pages: [{ text: 'One' }, {}] }], []],
  ['a part is mended', [{ ...book, pages: [{ text: 'One', note: 1 }] }], [{ ...book, pages: [{ text: 'One' }] }]],
  ['a list of something else is refused', ['a', 'b'], undefined],
  ['what is no list is refused', {}, undefined],
])('%s', (_, results, kept) => {
  expect(admit(isShelf, { results })).toStrictEqual(kept && { value: { results: kept }, isWhole: false });
});

test('a number that comes as text is read, and nothing is missed', () => {
  const results = [book, { ...book, likes: '12.5' }];
  expect(admit(isShelf, { results })).toStrictEqual({
    value: { results: [book, { ...book, likes: 12.5 }] },
    isWhole: true,
  });
});

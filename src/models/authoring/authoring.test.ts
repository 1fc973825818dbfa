/*
 * Checks the factories that make new questions, pages, zones and gaps, and the functions that read
 * the pages of a chapter. The factories are held to the ids and defaults they hand out, the
 * readings to how they number the pages and which of them they leave out.
 */
import type { Chapter } from '#/models/chapters/chapter';
import { isGapValid } from '#/models/quality/validators';
import { createDefaultPageContent } from './lessonFactories';
import { getContentPages, notionType } from './pageReadings';
import { createChoiceFromVirtualPoint, createDefaultQuestion, createFreeTextGap } from './questionFactories';

it('gives each new question an id of its own, and marks those of a diagnostic as survey questions', () => {
  const [plain, diagnostic] = [createDefaultQuestion(), createDefaultQuestion({ type: 'diagnostic' })];
  expect(plain).toEqual({ _id: expect.stringMatching(/^[\da-f]{24}$/), survey: false });
  expect(diagnostic.survey).toBe(true);
  expect(diagnostic._id).not.toBe(plain._id);
});

it('gives a new page a local id, unless it brings one', () => {
  expect(createDefaultPageContent()._id).toMatch(/^local-./);
  // What `otherProperties` brings replaces the generated id, while the type stays null until it is
  // chosen.
  expect(createDefaultPageContent({ otherProperties: { _id: 'known' } })).toEqual({ _id: 'known', type: null });
});

// The new number lies above those in use, whatever their order: 0, 3, 1 gives 4. Without choices
// the numbering starts at 1.
it.each([
  [[0, 3, 1], 4],
  [[], 1],
])('numbers a new zone after the choices %j as %s', (values, expected) => {
  const question = { choices: values.map((value) => ({ value })) };
  expect(createChoiceFromVirtualPoint({ question, virtualPoint: {} })).toMatchObject({ value: expected, good: true });
});

// A new gap is not valid by itself, so code that creates one must still supply `goodAnswerText`.
it('makes a typed gap that is valid once it has its answer', () => {
  expect(isGapValid(createFreeTextGap({ tag: 'a', type: 'free-text' }))).toBe(false);
  expect(isGapValid(createFreeTextGap({ tag: 'a', type: 'free-text', goodAnswerText: 'yes' }))).toBe(true);
});

it('takes a chapter that holds a video for a video page, and leaves out pages without a type', () => {
  const chapter: Chapter = { _id: 'c', video: [{}], contentPages: [{ _id: 'untyped' }, { _id: 'p', type: 'h5p' }] };

  // Page 0 is the chapter itself, and `contentPages` start at 1. Page 1 has no type and page 3
  // lies past the end, so both give undefined.
  expect([0, 1, 2, 3].map((page) => notionType(chapter, page))).toEqual(['video', undefined, 'h5p', undefined]);
  // 'c' is the id of the chapter, which stands in the list as its own video page.
  expect(getContentPages(chapter).map(({ _id }) => _id)).toEqual(['c', 'p']);
  expect(getContentPages({ ...chapter, video: [] })).toEqual([]);
  // With false the untyped page stays in: the chapter and its two content pages make 3.
  expect(getContentPages(chapter, false)).toHaveLength(3);
});

import { seedId } from '#dev-server/kit/ids';
import { choiceQuestion } from '#test/fixtures/progress';
import type { Chapter } from './chapter';
import { getChapterDescription } from './chapterContent';
import { getChapterDuration, getReadableChapterDuration } from './chapterDuration';
import { getChapterPreview } from './chapterImages';
import { getContentPages, getNotionTitle } from './chapterPages';
import { getNotionLibcastUrl } from './notions';
import { getScormUserAgent, getWebContentUserAgent } from './userAgents';

const page = (fields: Partial<Chapter>): Chapter => ({ _id: seedId(JSON.stringify(fields)), ...fields });
const image = (type: string, url: string) => [{ type, url }];
const twelveQuestions = Array.from({ length: 12 }, (_, index) => choiceQuestion(`${index}`));

test.each<[string, Partial<Chapter>, number]>([
  ['words, on all pages', { content: 'one two\nthree  five', contentPages: [page({ content: 'six' })] }, 3],
  ['no words where the chapter has none of its own', { contentPages: [page({ content: 'one two' })] }, 0],
  ['the drawn questions', { quizz: { questions: twelveQuestions, random: true, questionNumber: 5 } }, 100],
  ['all questions without a draw', { entryQuizz: { questions: twelveQuestions, questionNumber: 5 } }, 240],
  ['videos', { video: [{}, { videoMetaData: { duration: 95 } }] }, 155],
  [
    'a timeline, stated in milliseconds',
    {
      video: [
        {
          videoMetaData: {
            duration: 9000,
            timeline: [{ cid: 'a', assetId: 'b', startPos: 0, endPos: 9000, duration: 9000 }],
          },
        },
      ],
    },
    9,
  ],
  ['cards', { type: 'flashCards', flashCards: [{}, {}, {}], overrideDuration: 0 }, 60],
  ['pictures', { type: 'infographie', contentPages: [page({ type: 'slideshow', slideshow: [{}, {}] })] }, 30],
  ["the author's own figure", { video: [{}], overrideDuration: 12 }, 12],
])('the duration counts %s', (_name, fields, seconds) => {
  expect(getChapterDuration(page(fields))).toBe(seconds);
});

test('the duration reads as a rough amount', () => {
  expect(getReadableChapterDuration(page({ overrideDuration: 250 }), 'en')).toBe('4 minutes');
});

test.each<[Partial<Chapter>, string | undefined]>([
  [{ iconsPreview: image('original', 'preview'), icons: image('mobile', 'icon'), iconsDisabled: true }, 'preview'],
  [{ iconsPreview: [], icons: image('mobile', 'icon') }, 'icon'],
  [{ icons: image('mobile', 'icon'), iconsDisabled: true }, undefined],
  [{ type: 'scratch-card', flashCards: [{}, { backContent: { images: image('mobile', 'back') } }] }, 'back'],
  [{ type: 'slideshow', slideshow: [{ icons: image('original', 'slide') }] }, 'slide'],
  [{ type: 'slideshow' }, undefined],
])('the preview of %j is %s', (fields, url) => {
  expect(getChapterPreview(page(fields))).toBe(url);
});

test('a chapter without a description is summed up by its text, without the markup', () => {
  expect(getChapterDescription(page({ content: '![A desk](/desk.png)\n**Sit** _up_ ~~now~~' }))).toBe('Sit up now');
});

test('pages are numbered from 1, and only those with a type are played', () => {
  const pages = [page({ name: 'Draft' }), page({ name: 'Film', type: 'video' })];
  const chapter = page({ type: 'standard', name: 'First', mainTitle: 'Chapter', contentPages: pages });

  expect([0, 2, 3].map((number) => getNotionTitle({ chapters: [chapter] }, 0, number))).toEqual([
    'Chapter',
    'Film',
    '',
  ]);
  expect(getContentPages(chapter)).toEqual([chapter, pages[1]]);
  expect(getContentPages({ ...chapter, type: null })).toEqual([]);
});

test("a hosted video's address carries the token as one value", () => {
  const notion = page({
    video: [
      { type: 'youtube', value: 'x' },
      { type: 'libcast', value: 'https://video.example/1' },
    ],
  });
  expect(getNotionLibcastUrl(notion, 'a&b')).toBe('https://video.example/1?access_token=a%26b');
});

test("the author's user agent wins on its own platform only", () => {
  const notion = page({ scormContent: { useragents: { ios: 'Chosen' } } });

  expect(getScormUserAgent({ notion, platform: 'ios', defaultUserAgent: 'Own' })).toBe('Chosen');
  expect(getScormUserAgent({ notion, platform: 'web', defaultUserAgent: 'Own' })).toBe('Own');
  expect(getWebContentUserAgent(notion, 'iOS', '+App')).toBe('Chosen+App');
  expect(getWebContentUserAgent(notion, 'android', 'App')).toMatch(/Android.* App$/);
});

/*
 * Runs the export, the removal and the switch on one French lesson with English and German
 * entries. The fixture writes the language code into its values, so an expected value shows which
 * language it was read from. Results are compared mostly through the exports, which hide
 * differences in storage that a reader of the lesson would not notice.
 */
import type { Chapter } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { getChapterLanguageContents, getLessonLanguageContents } from './languageExport';
import { removeLessonLanguageContent } from './languageRemoval';
import { switchLessonLanguages, switchTipsLanguages } from './languageSwitch';

/** A field in French, with its English and German entries. */
const inThreeLanguages = <Value>(name: string, make: (lang: string) => Value) => ({
  [name]: make('fr'),
  [`${name}_i18n`]: ['en', 'de'].map((lang) => ({ lang, value: make(lang) })),
});
const text = (name: string) => inThreeLanguages(name, (lang) => `${name} ${lang}`);
const draft = (name: string) => inThreeLanguages(name, (lang) => ({ blocks: [lang] }));

/**
 * `video_i18n` is shorter than `video` on purpose: the second video has no translation at its
 * position. The flash card has no back, which covers the absent side.
 */
const chapter: Chapter = {
  _id: 'chapter',
  type: 'video',
  ...text('name'),
  ...draft('contentDraftRawContent'),
  ...inThreeLanguages('icons', (lang) => [{ type: 'site', url: `${lang}.png` }]),
  video: [{ value: 'fr.mp4' }, { value: 'silent.mp4' }],
  video_i18n: [[{ lang: 'en', value: { value: 'en.mp4' } }]],
  flashCards: [{ frontContent: { ...text('text'), ...draft('contentDraftRawContent') } }],
  contentPages: [{ _id: 'page', ...text('content') }],
  quizz: {
    questions: [
      {
        _id: 'question',
        ...text('title'),
        ...draft('titleDraftRawContent'),
        choices: [{ value: 0, good: true, ...text('name') }],
        gapFill: { ...text('text'), gaps: [{ tag: 'a', choices: [{ value: 0, ...text('label') }] }] },
      },
    ],
  },
};
/**
 * `langs` names the translations only; French appears as `lang`.
 */
const lesson: CreatorLesson = { _id: 'lesson', lang: 'fr', langs: ['en', 'de'], ...text('title'), chapters: [chapter] };

/**
 * Both exports are taken from the original, before the switch writes anything.
 */
const switchToEnglish = (original: CreatorLesson) =>
  switchLessonLanguages({
    lesson: original,
    source: getLessonLanguageContents(original),
    target: getLessonLanguageContents(original, 'en'),
    previousDefaultLang: 'fr',
    nextDefaultLang: 'en',
  });

// Each row gives the arguments after the chapter, then the expected name and videos. 'EN' finds
// the 'en' entries, 'it' alone finds nothing, and the last row reaches French because both
// languages are missing and the default is allowed.
it.each([
  [[], 'name fr', [{ value: 'fr.mp4' }, { value: 'silent.mp4' }]],
  [['EN'], 'name en', [{ value: 'en.mp4' }, {}]],
  [['it'], '', [{}, {}]],
  [['it', 'en'], 'name en', [{ value: 'en.mp4' }, {}]],
  [['it', 'es', true], 'name fr', [{ value: 'fr.mp4' }, { value: 'silent.mp4' }]],
] as [[string?, string?, boolean?], string, object[]][])('exports a chapter in %j', (language, name, video) => {
  const exported = getChapterLanguageContents(chapter, ...language);
  expect([exported.name, exported.video]).toEqual([name, video]);
});

it('removes one language everywhere, and nothing of the others', () => {
  const rest = removeLessonLanguageContent(lesson, 'en');

  // The word boundaries matter: without them, 'en' would also match inside 'content' or 'silent'.
  expect(JSON.stringify(rest)).not.toMatch(/\ben\b/);
  // The records themselves differ, since the removal adds an empty `audio_i18n`.
  expect(getLessonLanguageContents(rest)).toEqual(getLessonLanguageContents(lesson));
  expect(getLessonLanguageContents(rest, 'de')).toEqual(getLessonLanguageContents(lesson, 'de'));
});

it('switches the default language without losing a text or a draft', () => {
  const switched = switchToEnglish(lesson);

  // French is appended to ['en', 'de'], then the removal takes out 'en', which leaves ['de',
  // 'fr'].
  expect(switched).toMatchObject({ lang: 'en', langs: ['de', 'fr'], title: 'title en' });
  // The second video has no English version, so its place in the list keeps 'silent.mp4'.
  expect(switched.chapters?.[0]).toMatchObject({
    type: 'video',
    contentDraftRawContent: { blocks: ['en'] },
    icons: [{ type: 'site', url: 'en.png' }],
    video: [{ value: 'en.mp4' }, { value: 'silent.mp4' }],
    contentPages: [{ _id: 'page', content: 'content en' }],
    quizz: { questions: [{ titleDraftRawContent: { blocks: ['en'] }, choices: [{ good: true, name: 'name en' }] }] },
  });
  // Only the chapters are searched, because the lesson's own `lang` is now 'en'.
  expect(JSON.stringify(switched.chapters)).not.toContain('"lang":"en"');

  const french = getLessonLanguageContents(switched, 'fr').chapters[0];
  // The cards are set aside because an absent back exports `images: false`, while one that exists
  // exports a list. The front's text is checked by itself instead.
  const { flashCards: _, ...original } = getChapterLanguageContents(chapter);
  expect(french).toMatchObject(original);
  expect(french?.flashCards[0]?.frontContent.text).toBe('text fr');
});

it('keeps the package of the former default language', () => {
  const scorm = { _id: 'scorm', ...inThreeLanguages('scormContent', (lang) => ({ url: `${lang}.zip` })) };
  const [switched] = switchToEnglish({ ...lesson, chapters: [scorm] }).chapters ?? [];

  // A package is replaced as a whole object, not merged key by key.
  expect(switched?.scormContent).toEqual({ url: 'en.zip' });
  expect(getChapterLanguageContents(switched!, 'fr').scormContent).toEqual({ url: 'fr.zip' });
});

it('leaves the new default language of a tip among its languages', () => {
  const tip = switchTipsLanguages({
    tips: { lang: 'fr', langs: ['en'], notion: chapter },
    source: { notion: getChapterLanguageContents(chapter) },
    target: { notion: getChapterLanguageContents(chapter, 'en') },
    previousDefaultLang: 'fr',
    nextDefaultLang: 'en',
  });

  // The removal runs on the notion alone, so 'en' stays in `langs` and 'fr' joins it.
  expect(tip).toMatchObject({ lang: 'en', langs: ['en', 'fr'], notion: { name: 'name en' } });
  // The entries were 'en' and 'de'; 'en' is removed before 'fr' is added at the end.
  expect(tip.notion.name_i18n?.map(({ lang }) => lang)).toEqual(['de', 'fr']);
});

import type { PageDraft } from './chapterChecks';
import { ERROR_CODES } from './errorCodes';
import type { LessonDraft } from './lessonChecks';
import type { QuestionDraft } from './questions/questionChecks';
import { getQuestionQualityReport } from './questions/questionReport';
import type { QualityReport } from './reportLine';
import { getContentPageQualityReport, getLessonQualityReport, getQuizzQualityReport } from './reports';
import { isGapValid, isLessonValid, isQuestionValid } from './validators';
import { isValidWebAddress } from './webAddress';

const NAMES = new Map(Object.entries(ERROR_CODES).map(([name, code]) => [code, name]));

/** "E" or "W", then the name of the code. */
const faultsOf = (report: QualityReport) =>
  report.flatMap(({ status, code }) => (code ? [`${status[0]} ${NAMES.get(code)}`] : []));

const letters = (count: number) => 'x'.repeat(count);
const words = (count: number) => Array(count).fill('word').join(' ');
const icons = [{ type: 'site', url: '/a.png' }];

describe('a lesson', () => {
  const page = { _id: 'page', type: 'standard', name: 'Name', icons, content: words(90) } as const;
  const lesson: LessonDraft = {
    title: letters(60),
    summary: letters(50),
    categories: ['category'],
    _accessingTrackIds: ['track'],
    chapters: [page],
  };

  it.each<[LessonDraft, string[]]>([
    [{}, []],
    [{ title: letters(61), summary: '   ' }, ['W LESSON_TITLE_TOO_LONG', 'W LESSON_SUMMARY_TOO_SHORT']],
    [{ title: '', categories: [] }, ['E LESSON_TITLE_EMPTY', 'E LESSON_CATEGORY_EMPTY']],
    [{ _accessingTrackIds: [], chapters: [] }, ['E LESSON_ACCESSING_TRACK_EMPTY', 'E LESSON_NOT_ENOUGH_CHAPTERS']],
    [{ _accessingTrackIds: [], _externalId: '' }, []],
    [{ registrationMode: 'session', summary: '', chapters: [{ _id: 'empty' }] }, []],
    [{ chapters: [{ _id: 'empty' }] }, ['E CHAPTER_EMPTY']],
  ])('with %j has the faults %j', (change, faults) => {
    expect(faultsOf(getLessonQualityReport({ ...lesson, ...change }))).toEqual(faults);
    expect(isLessonValid({ ...lesson, ...change })).toBe(!faults.some((fault) => fault.startsWith('E')));
  });

  it('says where each fault lies: pages, then the entry quiz, then the end quiz', () => {
    const question = { _id: 'q', title: 'Title', survey: true, choices: [{ value: 0, name: 'A' }, { value: 1 }] };
    const chapter = {
      ...page,
      contentPages: [page, { _id: 'untyped' }],
      quizz: { questions: [question] },
      entryQuizz: { questions: [{ _id: 'q', type: 'order' }] },
    } as const;
    const report = getLessonQualityReport({ ...lesson, chapters: [page, chapter] });

    const fault = { status: 'ERROR', chapterIndex: 1 };
    const inQuestion = { ...fault, editType: 'QUESTION', questionIndex: 0 };
    expect(report.filter(({ code }) => code)).toStrictEqual([
      { ...fault, editType: 'CONTENT_PAGE', code: ERROR_CODES.CHAPTER_TYPE_EMPTY, contentPageIndex: 2 },
      { ...fault, editType: 'CHAPTER', code: ERROR_CODES.CHAPTER_EMPTY },
      { ...inQuestion, code: ERROR_CODES.QUESTION_TITLE_EMPTY, quizzType: 'entryQuizz' },
      { ...inQuestion, code: ERROR_CODES.QUESTION_CHOICE_LABEL_EMPTY, quizzType: 'quizz', choiceIndex: 2 },
    ]);
  });
});

it.each<[PageDraft, string[]]>([
  [{ type: 'standard', content: words(89) }, ['E CHAPTER_CONTENT_NO_IMAGE', 'W CHAPTER_CONTENT_TEXT_TOO_SHORT']],
  [{ type: 'standard', icons, content: words(120) }, []],
  [{ type: 'standard', icons, content: `${words(120)} ` }, ['W CHAPTER_CONTENT_TEXT_TOO_LONG']],
  [{ type: 'infographie', iconsDisabled: true }, []],
  [{ type: 'video' }, ['E CHAPTER_CONTENT_VIDEO_EMPTY', 'E CHAPTER_CONTENT_EMPTY']],
  [{ type: 'podcast', icons }, ['E CHAPTER_AUDIO_EMPTY']],
  [{ type: 'slideshow', slideshow: [{ icons }, {}] }, ['E CHAPTER_CONTENT_SLIDESHOW_SLIDE_NO_IMAGE']],
  [
    { type: 'web-content', webContentUrl: 'example.org', webContentMetadata: { isSecure: true } },
    ['E CHAPTER_CONTENT_WEB_URLINVALID', 'W CHAPTER_CONTENT_WEB_URL_WILL_OPEN_IN_POPUP'],
  ],
  [{ type: 'scorm-multi-sco-chapter' }, ['E CONTENT_PAGE_SCORM_NO_FILE_FOUND']],
  [{ type: 'document', documentContent: { file: { url: '' } } }, []],
  [{ type: 'document' }, ['E CHAPTER_DOCUMENT_EMPTY']],
  [{ type: 'todo-list' }, ['E CHAPTER_CONTENT_TODO_LIST_NO_TASK']],
  [{ type: 'h5p' }, ['E CHAPTER_CONTENT_H5P_EMPTY']],
  [{ type: 'model3d', name: '' }, ['E CHAPTER_NAME_EMPTY']],
  [{ type: 'flashCards', name: '' }, ['E CHAPTER_FLASH_CARD_NO_FLASHCARD']],
  [
    {
      type: 'flashCards',
      flashCards: [
        { frontContent: { image: {}, text: letters(251) }, backContent: { text: letters(700) } },
        { frontContent: { text: letters(49) } },
      ],
    },
    [
      'W CHAPTER_CONTENT_PAGE_CARD_TEXT_TO_LONG',
      'W CHAPTER_CONTENT_PAGE_CARD_TEXT_TO_SHORT',
      'E CHAPTER_CONTENT_PAGE_CARD_NOTEXT',
    ],
  ],
  [
    {
      type: 'scratch-card',
      content: words(90),
      flashCards: [{ backContent: { images: icons } }, { frontContent: { images: icons } }],
    },
    ['E CHAPTER_CONTENT_SCRATCH_CARD_FRONT_NO_IMAGE', 'E CHAPTER_CONTENT_SCRATCH_CARD_BACK_NO_IMAGE_OR_TEXT'],
  ],
])('page %# has its faults', (page, faults) => {
  expect(faultsOf(getContentPageQualityReport({ chapter: { name: 'Name', ...page } }))).toEqual(faults);
});

it.each([
  ['https://ann@example.org:8080/a%20b?c=d#e', true],
  ['ftp://[::1]/é', true],
  ['//example.org', false],
  ['mailto:ann@example.org', false],
  ['https:///path', false],
  ['https://exa mple.org', false],
  ['https://example.org:port', false],
])('%s is a web address: %s', (text, expected) => {
  expect(isValidWebAddress(text)).toBe(expected);
});

const choices = (count: number) =>
  Array.from({ length: count }, (_, value) => ({ value, name: 'Name', label: 'Label', good: value === 0 }));
const gapOf = (gap: object): QuestionDraft => ({
  type: 'gap-fill',
  title: '',
  gapFill: { text: 'Text', gaps: [{ tag: 'a', ...gap }] },
});

it.each<[QuestionDraft, string[]]>([
  [{ type: 'simple', choices: choices(2) }, []],
  [{ choices: choices(1), explanation: 'Short' }, ['W QUESTION_EXPLANATION_TOO_SHORT', 'E QUESTION_CHOICE_LIST_EMPTY']],
  [{ choices: choices(3).slice(1) }, ['E QUESTION_NO_CORRECT_CHOICE']],
  [{ type: 'order', explanationIsCompulsory: true }, ['E QUESTION_EXPLANATION_REQUIRED_BUT_EMPTY']],
  [{ type: 'order', contentType: 'image', choices: choices(1) }, ['E QUESTION_IMAGES_EMPTY']],
  [{ type: 'truefalse', contentType: 'image', choices: choices(2) }, ['E QUESTION_TRUE_FALSE_ICON_EMPTY']],
  [{ type: 'image-map', freeText: { acceptedAnswers: [{}] } }, ['E QUESTION_IMAGE_MAP_NO_IMAGE']],
  [{ type: 'free-number' }, ['E QUESTION_FREE_NUMBER_VALUE_TOO_LOW']],
  [{ type: 'free-number', survey: true, freeNumber: { value: 0, validationRange: 5 } }, []],
  [
    { type: 'free-number', freeNumber: { value: 10, validationRange: 10 } },
    ['E QUESTION_FREE_NUMBER_VALIDATION_RANGE_TOO_HIGH'],
  ],
  [{ type: 'free-text', freeText: { acceptedAnswers: [{ value: '' }] } }, ['E QUESTION_FREE_TEXT_NO_ACCEPTED_ANSWER']],
  [
    { type: 'swipecards', title: '', swipeCards: { cards: [{ contentType: 'image' }, {}], choices: choices(1) } },
    ['E QUESTION_SWIPECARD_CHOICE_NOT_ENOUGH', 'E QUESTION_SWIPECARD_NO_ICON', 'E QUESTION_SWIPECARD_NO_LABEL'],
  ],
  [{ type: 'gap-fill' }, ['E QUESTION_GAPFILL_TEXT_EMPTY', 'E QUESTION_GAPFILL_GAP_NO_GAP']],
  [{ type: 'gap-fill', gapFill: { text: 'Text', gaps: [] } }, ['E QUESTION_GAPFILL_GAP_NOT_ENOUGH_GAP']],
  [gapOf({}), ['E QUESTION_GAPFILL_NO_CHOICE']],
  [gapOf({ choices: choices(1) }), ['E QUESTION_GAPFILL_NOT_ENOUGH_CHOICE']],
  [gapOf({ choices: choices(6) }), []],
  [gapOf({ choices: choices(7) }), ['E QUESTION_GAPFILL_TOO_MANY_CHOICES']],
  [
    gapOf({ type: 'text', choices: [...choices(1), {}] }),
    ['E QUESTION_GAPFILL_MISSING_VALUES', 'E QUESTION_GAPFILL_LABEL_EMPTY'],
  ],
  [gapOf({ type: 'free-text' }), []],
  [gapOf({ type: 'free-text', freeText: { acceptedAnswers: [] } }), ['E QUESTION_GAPFILL_NO_CORRECT_CHOICE']],
])('question %# has its faults', (question, faults) => {
  expect(faultsOf(getQuestionQualityReport({ question: { title: 'Title', ...question } }))).toEqual(faults);
});

it('wants three named themes of a diagnostic, and a theme for each choice up to the first without points', () => {
  const ask = (points: number) => ({
    _id: 'question',
    title: 'Title',
    choices: [
      { value: 0, name: 'A', diagnosticInfos: [{ _themeId: 'theme', points }] },
      { value: 1, name: 'B' },
    ],
  });
  const quizz = { type: 'diagnostic', diagnostic: { themes: [{ name: 'One' }] }, questions: [ask(0), ask(1)] } as const;
  const report = getQuizzQualityReport({ chapter: { quizz }, chapterIndex: 0, quizzKey: 'quizz' });

  expect(faultsOf(report)).toEqual([
    'E QUIZZ_DIAGNOSTIC_NOT_ENOUGH_THEME',
    'W QUIZZ_DIAGNOSTIC_THEME_DESCRIPTION_NO_LABEL',
    'E QUIZZ_DIAGNOSTIC_NOT_ENOUGH_THEME',
  ]);
  expect(report.findLast(({ code }) => code)?.questionIndex).toBe(1);
  expect(isQuestionValid(ask(1))).toBe(true);
});

it.each([
  [{ tag: 'a', choices: choices(2) }, true],
  [{ tag: 'a', choices: choices(1) }, false],
  [{ choices: choices(2) }, false],
  [{ tag: 'a', type: 'free-text', freeText: { acceptedAnswers: [] } }, true],
  [{ tag: 'a', type: 'free-text' }, false],
] as const)('gap %# is valid or not', (gap, expected) => {
  expect(isGapValid(gap)).toBe(expected);
});

/*
 * Builds the rules that judge one chapter or content page and turns their outcomes into report
 * lines. A builder fixes any limits and returns a check, which is called later with the page under
 * `chapter` and its location beside it. In the checks made through `pageCheck` the tests are
 * listed in order of priority, because only the first fault reaches the line. `CHAPTER_QUALITY`
 * holds the checks with the limits in use, and choosing which of them suit a page is left to the
 * caller.
 */
import type { Chapter, ContentPageType } from '#/models/chapters/chapter';
import { type Check, defineCheck, type Fault, lineFor, type MaxLength, type MinItemCount, size } from './check';
import { ERROR_CODES } from './errorCodes';
import { buildChapterQuizzCheck } from './quizzChecks';
import { EDIT_TYPES, type Location, type QualityReport } from './reportLine';
import { isValidWebAddress } from './webAddress';

/** A chapter or one of its pages as an editor holds it. Editors know two kinds of package that no player is sent. */
export type PageDraft = Partial<Omit<Chapter, 'type'>> & {
  /**
   * The chapter's own type field is omitted first, because an intersection with it could only
   * narrow the values, not add these two or null.
   */
  readonly type?: ContentPageType | 'scorm' | 'scorm-multi-sco-chapter' | null;
};

type Subject = { readonly chapter: PageDraft };

/**
 * Pages of these types skip the text rule altogether. A page without a type is not in the list, so
 * its text is still judged.
 */
const TYPES_WITHOUT_TEXT: readonly PageDraft['type'][] = [
  'scorm-offline',
  'scorm',
  'scorm-multi-sco-chapter',
  'web-content',
];

/**
 * Hands only the page to the test. The location stays in the context, where `defineCheck` picks it
 * up for the line.
 */
const pageCheck = (test: (page: PageDraft) => readonly Fault[]) =>
  defineCheck<Subject>(EDIT_TYPES.CONTENT_PAGE, ({ chapter }) => test(chapter));

export const buildChapterNameCheck = ({ maxLength }: MaxLength) =>
  pageCheck(({ name }) => [
    !name && ERROR_CODES.CHAPTER_NAME_EMPTY,
    size(name) > maxLength && ERROR_CODES.CHAPTER_NAME_TOO_LONG,
  ]);

/**
 * Both limits are inclusive: with 90 and 120, texts of 90 and 120 words pass, 89 is too short and
 * 121 too long.
 */
export const buildChapterContentCheck = (limits: { maxWordCount: number; minWordCount: number }) =>
  pageCheck(({ type, content }) => {
    if (TYPES_WITHOUT_TEXT.includes(type)) return [];
    // Words are the pieces between single spaces, so a double space adds an empty piece and a line
    // break alone does not split. Missing text counts 0 words, yet it is reported as empty and not
    // as too short, since that test comes first.
    const words = size(content?.split(' '));
    return [
      !content && ERROR_CODES.CHAPTER_CONTENT_EMPTY,
      words > limits.maxWordCount && ERROR_CODES.CHAPTER_CONTENT_TEXT_TOO_LONG,
      words < limits.minWordCount && ERROR_CODES.CHAPTER_CONTENT_TEXT_TOO_SHORT,
    ];
  });

/**
 * Calls `lineFor` directly so that the line carries the chapter index alone, even if the context
 * also holds a page position.
 */
export const buildEmptyChapterCheck =
  ({ minItemCount }: MinItemCount): Check<Subject> =>
  ({ chapter: { entryQuizz, quizz, hasContent, type }, chapterIndex }) => {
    // The larger count is compared, not the sum: with a minimum of 1, one question in either quizz
    // is enough.
    const hasQuestions = Math.max(size(entryQuizz?.questions), size(quizz?.questions)) >= minItemCount;
    const isEmpty = !hasQuestions && !hasContent && !type;
    return lineFor(EDIT_TYPES.NOTION, { chapterIndex }, isEmpty && ERROR_CODES.CHAPTER_EMPTY);
  };

/**
 * Disabled icons lift this rule, whereas the infographics rule below has no such exemption.
 */
export const buildChapterIconCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ icons, iconsDisabled }) => [
    !iconsDisabled && size(icons) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_NO_IMAGE,
  ]);

export const buildChapterInfographieCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ icons }) => [size(icons) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_INFOGRAPHICS_NO_IMAGE]);

export const buildChapterFlashCardsCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ flashCards }) => [size(flashCards) < minItemCount && ERROR_CODES.CHAPTER_FLASH_CARD_NO_FLASHCARD]);

export const buildChapterVideoCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ video }) => [size(video) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_VIDEO_EMPTY]);

export const buildChapterH5PCheck = () =>
  pageCheck(({ h5pData }) => [!h5pData?.contentId && ERROR_CODES.CHAPTER_CONTENT_H5P_EMPTY]);

export const buildChapterSlideshowCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ slideshow }) => [size(slideshow) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_SLIDESHOW_NO_SLIDE]);

/**
 * A missing address fails the first test and is therefore reported as empty, whatever the second
 * one says.
 */
export const buildChapterWebContentUrlCheck = () =>
  pageCheck(({ webContentUrl }) => [
    !webContentUrl && ERROR_CODES.CHAPTER_CONTENT_WEB_EMPTY,
    !isValidWebAddress(webContentUrl ?? '') && ERROR_CODES.CHAPTER_CONTENT_WEB_URLINVALID,
  ]);

/** Always two lines. */
export const buildChapterWebContentMetadataCheck =
  () =>
  ({ chapter: { webContentMetadata }, ...location }: Subject & Location): QualityReport => {
    // Missing metadata fails both tests. A test that passes leaves `false` in the list, which
    // `lineFor` turns into a valid line, so do not filter it out.
    const faults: Fault[] = [
      !webContentMetadata?.isSecure && ERROR_CODES.CHAPTER_CONTENT_WEB_URL_UNSECURED,
      !webContentMetadata?.xframeOptionsAllowed && ERROR_CODES.CHAPTER_CONTENT_WEB_URL_WILL_OPEN_IN_POPUP,
    ];
    return faults.map((fault) => lineFor(EDIT_TYPES.CONTENT_PAGE, location, fault));
  };

export const buildChapterScormContentCheck = () =>
  pageCheck(({ scormContent }) => [!scormContent?.indexName && ERROR_CODES.CONTENT_PAGE_SCORM_NO_FILE_FOUND]);

export const buildChapterDocumentContentCheck = () =>
  pageCheck(({ documentContent }) => [documentContent?.file?.url === undefined && ERROR_CODES.CHAPTER_DOCUMENT_EMPTY]);

export const buildChapterAudioContentCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ audio }) => [size(audio) < minItemCount && ERROR_CODES.CHAPTER_AUDIO_EMPTY]);

export const buildChapterTodListCheck = ({ minItemCount }: MinItemCount) =>
  pageCheck(({ todoList }) => [size(todoList?.tasks) < minItemCount && ERROR_CODES.CHAPTER_CONTENT_TODO_LIST_NO_TASK]);

/**
 * `webContentMetadata`, `entryQuizz` and `quizz` return a list of lines and the others a single
 * line, so a caller that gathers a report has to spread those three.
 */
export const CHAPTER_QUALITY = {
  name: buildChapterNameCheck({ maxLength: 60 }),
  /** Run only on pages that lack a type. */
  type: pageCheck(() => [ERROR_CODES.CHAPTER_TYPE_EMPTY]),
  content: buildChapterContentCheck({ maxWordCount: 120, minWordCount: 90 }),
  emptyChapter: buildEmptyChapterCheck({ minItemCount: 1 }),
  infographics: buildChapterInfographieCheck({ minItemCount: 1 }),
  icons: buildChapterIconCheck({ minItemCount: 1 }),
  flashCards: buildChapterFlashCardsCheck({ minItemCount: 1 }),
  video: buildChapterVideoCheck({ minItemCount: 1 }),
  h5p: buildChapterH5PCheck(),
  slideshow: buildChapterSlideshowCheck({ minItemCount: 1 }),
  webContentUrl: buildChapterWebContentUrlCheck(),
  webContentMetadata: buildChapterWebContentMetadataCheck(),
  scormContent: buildChapterScormContentCheck(),
  documentContent: buildChapterDocumentContentCheck(),
  audioContent: buildChapterAudioContentCheck({ minItemCount: 1 }),
  todoList: buildChapterTodListCheck({ minItemCount: 1 }),
  entryQuizz: buildChapterQuizzCheck({ key: 'entryQuizz' }),
  quizz: buildChapterQuizzCheck({ key: 'quizz' }),
};

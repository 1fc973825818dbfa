/*
 * Dispatches the editor's actions on small lessons and checks the part of the lesson that each one
 * leaves in the store. Five tables of rows cover the lesson, a chapter, a page, a quiz and a
 * question. A row gives the fields before, the edit and the complete fields after, and the helpers
 * wrap those fields in just enough of a lesson to address them. The last group needs no store: it
 * calls the cleanups and the derived fields directly on plain values.
 */
import type { Chapter, ContentPage } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import {
  cleanupDiagnosticQuestion,
  cleanupDiagnosticQuizz,
  cleanupGapFillQuestion,
} from '#/models/creator/editor/cleanups';
import { setNewRankOnLesson, updateMediaTags, updateSources } from '#/models/creator/editor/derivedFields';
import type { Choice, Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import type { Thunk } from '#/store/types';
import { createBackOffice, deepFreeze } from '#test/creator/backOffice';
import * as answers from './answerEdits';
import * as cards from './cardEdits';
import * as chapters from './chapterEdits';
import * as diagnostics from './diagnosticEdits';
import * as settings from './lessonEdits';
import * as media from './mediaEdits';
import * as pages from './pageEdits';
import * as questions from './questionEdits';
import * as quizzes from './quizzEdits';
import * as scorm from './scormEdits';

/**
 * The lesson comes in as an argument, because `edited` builds it from the row's fields. The
 * thunk's result is `unknown`, since the actions return different things and the tables look only
 * at the store.
 */
type Edit = (lesson: CreatorLesson) => Thunk<unknown>;

/** What a part of the lesson was, the edit, and all that the part is afterwards. */
type Row<Part> = [name: string, before: Partial<Part>, edit: Edit, after: object];

/**
 * Each call asks for a back office of its own, so that no row builds on what another stored. The
 * lesson goes in frozen, which means an edit has to make new objects instead of writing into the
 * old ones. The result is read from the store under the id `lesson`, and not from what the
 * dispatch returns.
 */
function edited(fields: Partial<CreatorLesson>, edit: Edit) {
  const { dispatch, getState } = createBackOffice();
  dispatch(edit(deepFreeze({ _id: 'lesson', ...fields })));
  return getState().memberLesson!.lessons.lesson!;
}

/**
 * The chapter is the only one in its lesson, so the edits of the later tables address it with a
 * `notionIndex` of 0.
 */
const editedChapter = (fields: Partial<Chapter>, edit: Edit) =>
  edited({ chapters: [{ _id: 'root', ...fields }] }, edit).chapters![0]!;
/**
 * The quiz sits in the field `quizz`, the same name that the rows pass as `quizzName`. An
 * undefined quiz is allowed, for the rows in which the edit itself has to create it.
 */
const editedQuizz = (quizz: Quizz | undefined, edit: Edit) => editedChapter({ quizz }, edit).quizz!;

/**
 * Generated ids differ from run to run, so they are matched by shape. This one is expected on the
 * pages, questions, themes and axes that the code creates.
 */
const NEW_ID = expect.stringMatching(/^[0-9a-f]{24}$/);
/**
 * Expected on a chapter imported from a tip, on that chapter's questions and on a new slide.
 */
const LOCAL_ID = expect.stringMatching(/^local-/);
const icons = [{ type: 'mobile', url: 'cat.png' }];
/**
 * Bare objects with nothing but an id. The rows use them as chapters, pages, questions, themes or
 * tracks, so a result such as `[b, c, a, d]` shows the order at a glance.
 */
const [a, b, c, d] = [{ _id: 'a' }, { _id: 'b' }, { _id: 'c' }, { _id: 'd' }];
/**
 * The address for actions that take one record. Page index 0 is the chapter itself, called the
 * root in the rows, so index 1 is the first entry of `contentPages`. A row can override a field
 * after the spread, as the inserted page does with index 2. `as const` keeps `'quizz'` a literal
 * type instead of a plain string.
 */
const inLesson = (lesson: CreatorLesson) =>
  ({ lesson, notionIndex: 0, contentPageIndex: 1, quizzName: 'quizz', questionIndex: 0 }) as const;

// biome-ignore format: a table
it.each<Row<CreatorLesson>>([
  ['a new mode drops the prerequisites', { visibilityCondition: { startDate: 'May', completion: { capsules: [a] } } }, (l) => settings.updateLessonVisibilityMode(l, 'date'), { visibilityMode: 'date', visibilityCondition: { startDate: 'May', completion: { capsules: [] } } }],
  ['prerequisites', {}, (l) => settings.updateActivationCompletion(l, ['a', 'b']), { activationCondition: { completion: { capsules: [a, b] } } }],
  ['no category', { category: 'a' }, (l) => settings.updateLessonCategory(l), { category: null }],
  ['no images', { images: icons }, (l) => settings.removeLessonImages(l), {}],
  ['bar codes leave other codes', { barcodes: [{ barCodeType: 'barcode' }, { barCodeType: 'qr' }] }, (l) => settings.updateLessonBarCodes(l, [{ value: '1' }]), { barcodes: [{ barCodeType: 'qr' }, { value: '1' }] }],
  ['a sub-track of a new track', {}, (l) => settings.updateLessonSubTrack(l, a, b), { _accessingTrackIds: ['a'], _trackOrganization: [{ _trackId: 'a', _subTrackId: 'b' }] }],
  ['another sub-track keeps the rank', { _accessingTrackIds: ['a'], _trackOrganization: [{ _trackId: 'a', rank: 4 }] }, (l) => settings.updateLessonSubTrack(l, a, b), { _accessingTrackIds: ['a'], _trackOrganization: [{ _trackId: 'a', _subTrackId: 'b', rank: 4 }] }],
  ['a chapter moves down', { chapters: [a, b, c, d] }, (l) => chapters.moveNotion(l, a, c), { chapters: [b, c, a, d] }],
  ['a chapter moves up', { chapters: [a, b, c, d] }, (l) => chapters.moveNotion(l, d, b), { chapters: [a, d, b, c] }],
  ['a chapter is inserted', { chapters: [a, b] }, (l) => chapters.insertNotionAtIndex(l, 1, c), { chapters: [a, c, b] }],
  ['a chapter is found by its id', { chapters: [a, b] }, (l) => chapters.updateNotionValidationThreshold(l, 'b', 1), { chapters: [a, { ...b, validationThreshold: 1 }] }],
  ['a tip becomes a chapter', { chapters: [a] }, (l) => chapters.importNotionTips(l, 0, { cid: 'tip', notion: { ...b, quizz: { questions: [c] } } }), { chapters: [{ _id: LOCAL_ID, contentPages: [], quizz: { type: 'question-list', questions: [{ _id: LOCAL_ID }] } }] }],
  ['content with results of its own', { chapters: [a] }, (l) => media.updateChapterContentUrl(l, 0, 0, 'site', { isSecure: true, useExternalResults: true }), { useExternalResults: true, chapters: [{ ...a, webContentUrl: 'site', webContentMetadata: { isSecure: true } }] }],
])('lesson: %s', (_, before, edit, after) => {
  // `toStrictEqual` tells a missing key from one that is undefined, so the row without images
  // proves that the key itself is gone. The two moves show that the chapter is taken out first and
  // then put at the index that the target had: moving `a` to `c` in a, b, c, d leaves b, c, d, and
  // index 2 gives b, c, a, d. Moving `d` to `b` gives a, d, b, c in the same way.
  expect(edited(before, edit)).toStrictEqual({ _id: 'lesson', ...after });
});

/**
 * Content of a page. The 3D address does not go with the type `podcast`, and that is its use here:
 * the rows expect all fields of the content to move together, not just those of the current type.
 */
const podcast = {
  type: 'podcast',
  name: 'Listen',
  audio: [{ value: 'talk.mp3' }],
  model3dRemoteUrl: 'pump.glb',
} as const;
/**
 * The second kind of content, to tell the two apart after a swap. Its empty list and its flag have
 * to travel with the address, and have to disappear with it when all content is removed.
 */
const site = {
  type: 'web-content',
  webContentUrl: 'site',
  webContentUrl_i18n: [],
  mustViewMediaContentFirstTime: true,
} as const;
/**
 * Fields that stay with the chapter when its content is swapped or replaced by the next page. Once
 * the last page is removed, the description and the points remain, but `hasContent` goes.
 */
const own = { hasContent: true, description: 'Of the chapter', points: 5 };

// biome-ignore format: a table
it.each<Row<Chapter>>([
  ['a page and the root change places, whole', { ...own, ...site, contentPages: [a, { ...b, ...podcast }] }, (l) => pages.moveContentPage(l, 0, 2, 0), { ...own, ...b, ...podcast, contentPages: [a, { _id: NEW_ID, ...site }] }],
  ['other pages shift', { contentPages: [a, b, c] }, (l) => pages.moveContentPage(l, 0, 1, 3), { contentPages: [b, c, a] }],
  ['the root stays on itself', { ...site, contentPages: [a] }, (l) => pages.moveContentPage(l, 0, 0, 0), { ...site, contentPages: [a] }],
  ['the next page replaces a removed root', { ...own, ...site, contentPages: [{ ...a, ...podcast }, b] }, (l) => pages.removeContentPage(l, 0, 0), { ...own, ...a, ...podcast, contentPages: [b] }],
  ['the last page goes, and the picture stays', { ...own, ...podcast, icons }, (l) => pages.removeContentPage(l, 0, 0), { description: own.description, points: 5, type: null, icons }],
  ['all content goes', { ...site, contentPages: [a], quizz: {} }, (l) => pages.removeContent(l, 0), { type: null, quizz: {} }],
  ['all content is replaced', { ...site, contentPages: [a] }, (lesson) => pages.replaceNotionContent({ lesson, notionIndex: 0, content: { ...podcast, contentPages: [b] } }), { ...podcast, contentPages: [b] }],
  ['a page is inserted', { contentPages: [a, b] }, (l) => pages.addContentPageAtIndex({ ...inLesson(l), contentPageIndex: 2, contentPage: c }), { contentPages: [a, c, b] }],
  ['the root gets a type', { video: [{ value: 'film' }] }, (l) => pages.updateNotionType(l, 0, 0, 'document', 'pdf'), { type: 'document', hasContent: true, video: [], h5pData: {}, documentContent: { type: 'pdf' } }],
  ['a missing page gets a type', {}, (l) => pages.updateNotionType(l, 0, 1, 'slideshow'), { contentPages: [{ _id: NEW_ID, type: 'slideshow', video: [], h5pData: {}, slideshow: [{ _id: LOCAL_ID, value: '' }] }] }],
])('chapter: %s', (_, before, edit, after) => {
  // `after` is spread over the id on purpose. When page 2 and the root change places, the chapter
  // takes over the id `b` along with the podcast, and the old root content becomes a page with a
  // new id. The same happens when page `a` replaces a removed root. Between pages the indexes
  // start at 1, so moving 1 to 3 turns a, b, c into b, c, a.
  expect(editedChapter(before, edit)).toStrictEqual({ _id: 'root', ...after });
});

/**
 * The duration is there to be kept: switching subtitles on adds a flag beside it, and switching
 * them off on a film without the flag changes nothing.
 */
const film = [{ value: 'film', videoMetaData: { duration: 9 } }];
/**
 * Only the first slide has a picture. Removing slide 0 takes the picture and leaves the slide with
 * its value, whereas removing slide 1 takes the slide out of the list.
 */
const slides = [{ value: 'one', icons }, { value: 'two' }];
/**
 * Given directly in the row for a new language. In the row about the package's address the edit
 * has to build an equal object from `scormUrl`.
 */
const file = { url: 'fr.zip' };

// biome-ignore format: a table
it.each<Row<ContentPage>>([
  ['its cards outlive a change of type', { flashCards: [a] }, (l) => pages.updateNotionType(l, 0, 1, 'scratch-card'), { type: 'scratch-card', flashCards: [a], video: [], h5pData: {} }],
  ['the lighter change of type', { video: film }, (l) => pages.updateLessonContentType(l, 0, 'flashCards', 1), { type: 'flashCards', video: film, flashCards: [{ frontContent: { text: '' }, backContent: { text: '' } }] }],
  ['a video replaces the picture', { icons }, (l) => media.updateNotionVideoUrl(l, 0, 'm', '42', 1, 'vimeo', 'cover', { channelId: 'c' }), { video: [{ type: 'vimeo', value: '42', _mediaId: 'm', coverImageUrl: 'cover', videoMetaData: { vimeoMetaData: { videoUrl: '42', channelId: 'c', isPlayerUrl: false } } }] }],
  ['no video leaves the picture', { icons, video: film }, (l) => media.updateNotionVideoUrl(l, 0, undefined, '', 1), { icons, video: [] }],
  ['a picture replaces the video', { video: film }, (l) => pages.updateImageAndCredit(l, 0, 1, icons, 'Bo'), { icons, iconCredits: 'Bo' }],
  ['a picture is removed once somebody subscribes', { icons, iconCredits: 'Bo' }, (l) => (dispatch) => dispatch(pages.removeChapterImage(l, 0, 1)).subscribe(), { icons: [] }],
  ['subtitles', { video: film }, (l) => media.updateNotionVideoSubtitles({ ...inLesson(l), subtitleEnabled: true }), { video: [{ value: 'film', videoMetaData: { duration: 9, subtitleEnabled: true } }] }],
  ['empty subtitles', { video: film }, (l) => media.updateNotionVideoSubtitles({ ...inLesson(l), subtitleEnabled: false }), { video: film }],
  ['a podcast’s cover', { audio: podcast.audio }, (l) => media.updatePodcastCoverImage(l, 0, 1, icons), { audio: [{ value: 'talk.mp3', coverImages: icons }] }],
  ['a site that nothing is known of', {}, (l) => media.updateChapterContentUrl(l, 0, 1, 'site'), { webContentUrl: 'site', webContentMetadata: { isSecure: false, xframeOptionsAllowed: true } }],
  ['a typed score', {}, (l) => scorm.updateScormMaxScore({ ...inLesson(l), maxScore: '80' }), { scormContent: { scormMaxScore: 80 } }],
  ['an emptied score', { scormContent: { scormMaxScore: 80 } }, (l) => scorm.updateScormMaxScore({ ...inLesson(l), maxScore: '' }), { scormContent: {} }],
  ['a permission is switched off', { scormContent: { devicePermissionsToAsk: ['camera', 'sound'] } }, (l) => scorm.updateScormDevicePermissionAsked({ ...inLesson(l), permissionKey: 'camera' }), { scormContent: { devicePermissionsToAsk: ['sound'] } }],
  ['a package in a new language', { scormContent: { showControls: true } }, (l) => scorm.updateScormContentInLocale({ ...inLesson(l), scormLocale: 'fr', file, type: 'package' }), { scormContent: { showControls: true }, scormContent_i18n: [{ lang: 'fr', value: { showControls: true, file, type: 'package' } }] }],
  ['a package’s address goes into the store’s copy', { scormContent_i18n: [{ lang: 'fr', value: {} }] }, (l) => (dispatch) => {
    // This rename reaches the store after `l` was handed to the row, so `l` no longer has the
    // latest name.
    dispatch(pages.updateNotionName(l, 0, 1, 'Meanwhile'));
    // Passes the outdated `l` on purpose. If the edit were based on it, the name `Meanwhile` would
    // be lost, so the expected page has both the name and the package. The address ends up in two
    // places, as `url` and inside `file`, and `scoHtmlHref` is stored as `indexName`.
    dispatch(scorm.updateScormInfosInLocale({ ...inLesson(l), scormLocale: 'fr', scormUrl: 'fr.zip', scormInfos: { scoHtmlHref: 'start.html' } }));
  }, { name: 'Meanwhile', scormContent_i18n: [{ lang: 'fr', value: { indexName: 'start.html', file, url: 'fr.zip' } }] }],
  ['one side of a card', { flashCards: [a, { backContent: { images: icons } }] }, (l) => cards.updateBackFlashCard(l, 0, 1, 1, 'Yes'), { flashCards: [a, { backContent: { images: icons, text: 'Yes' } }] }],
  ['the first slide only loses its picture', { slideshow: slides }, (l) => cards.removeSlide(l, 0, 1, 0), { slideshow: [{ value: 'one' }, slides[1]] }],
  ['another slide goes', { slideshow: slides }, (l) => cards.removeSlide(l, 0, 1, 1), { slideshow: [slides[0]] }],
])('page: %s', (_, before, edit, after) => {
  // The page is the only entry of `contentPages`, which the rows address as index 1. The whole
  // chapter is compared, so an edit that also wrote to the root would fail. A typed score of
  // `'80'` is expected as the number 80, and an empty one removes the key instead of storing 0.
  expect(editedChapter({ contentPages: [{ _id: 'page', ...before }] }, edit)).toStrictEqual({
    _id: 'root',
    contentPages: [{ _id: 'page', ...after }],
  });
});

/**
 * A choice with one diagnostic info worth 2 points. Without a theme the spread adds nothing, so
 * `_themeId` is absent rather than undefined, which the strict comparison would tell apart.
 */
const linked = (_themeId?: string) => ({ value: 1, diagnosticInfos: [{ ...(_themeId && { _themeId }), points: 2 }] });
/**
 * Both themes are in use, one by each choice. Removing theme 0, which is `b`, must therefore
 * unlink the first choice, keep its 2 points and leave the link to `c` alone.
 */
const diagnostic: Quizz = {
  type: 'diagnostic',
  diagnostic: { themes: [b, c] },
  questions: [{ ...a, choices: [linked('b'), linked('c')] }],
};

// biome-ignore format: a table
it.each<[string, Quizz | undefined, Edit, object]>([
  ['a survey keeps what it can ask', { ...diagnostic, questions: [{ ...a, choices: [linked('b')] }, { ...b, type: 'order' }, { ...c, type: 'simple' }] }, (l) => quizzes.updateQuizzType(l, 0, 'quizz', 'survey'), { type: 'survey', lifeNumber: 1, isPositioningQuiz: false, questions: [{ ...a, survey: true, choices: [{ value: 1 }] }, { ...c, type: 'simple', survey: true }] }],
  ['lives', undefined, (l) => quizzes.updateQuizzType(l, 0, 'quizz', 'life'), { type: 'life', lifeNumber: 3, questions: [] }],
  ['a diagnostic', { questions: diagnostic.questions }, (l) => quizzes.updateQuizzType(l, 0, 'quizz', 'diagnostic'), { type: 'diagnostic', lifeNumber: 1, isPositioningQuiz: false, diagnostic: { themes: [] }, questions: [{ ...diagnostic.questions![0], survey: true }] }],
  ['a new question is of its kind', { type: 'survey' }, (l) => quizzes.addQuestionToQuizz(l, 0, 'quizz', true), { type: 'survey', lifeNumber: 2, questions: [{ _id: NEW_ID, survey: true }] }],
  ['questions make a missing list', { type: 'life' }, (l) => quizzes.addQuestionsToQuizz(l, 0, 'quizz', [a, b]), { type: 'life', questions: [a, b] }],
  ['questions replace an unwritten one', { questions: [a, { ...b, type: 'simple' }] }, (l) => quizzes.addQuestionsToQuizz(l, 0, 'quizz', [c]), { questions: [a, c] }],
  ['the last question takes the type along', { type: 'life', questions: [a] }, (l) => quizzes.removeQuizzQuestion(l, 0, 'quizz', 0), { questions: [] }],
  ['it is emptied', { ...diagnostic, random: true, maxDelay: 60 }, (l) => quizzes.removeQuizz(inLesson(l)), { maxDelay: 60 }],
  ['an edit makes the quiz and the question', undefined, (l) => questions.updateLessonQuestionTitle(l, 0, 0, 'quizz', 'Why?'), { questions: [{ _id: NEW_ID, survey: false, title: 'Why?' }] }],
  ['a removed theme leaves its points', diagnostic, (l) => diagnostics.removeThemeQuizzDiagnostic(l, 0, 'quizz', 0), { type: 'diagnostic', diagnostic: { themes: [c] }, questions: [{ ...a, choices: [linked(), linked('c')] }] }],
  ['a new choice counts like the first', diagnostic, (l) => questions.addAnswerToQuestion(l, 0, 0, 'quizz'), { ...diagnostic, questions: [{ ...a, choices: [linked('b'), linked('c'), { ...linked('b'), value: 2 }] }] }],
  ['a new type starts its choices afresh', diagnostic, (l) => questions.selectQuestionType(l, 0, 0, 'quizz', 'simple'), { ...diagnostic, questions: [{ ...a, type: 'simple', icons: [], choices: [0, 1, 2, 3].map((value) => ({ value, good: false })) }] }],
  ['a theme is named before it exists', undefined, (l) => diagnostics.editThemeQuizzDiagnostic(l, 0, 'quizz', 0, 'Calm'), { questions: [], diagnostic: { themes: [{ _id: NEW_ID, name: 'Calm' }] } }],
])('quiz: %s', (_, before, edit, after) => {
  // A quiz has no id here, so `after` is all of it. In the survey row the `order` question is
  // dropped, the other two are marked as survey questions, and the diagnostic goes together with
  // the infos on the choices. A new choice copies the theme and points of the first one and takes
  // the next free value: both choices have 1, so it gets 2.
  expect(editedQuizz(before, edit)).toStrictEqual(after);
});

/** Each letter is a choice with its position in the alphabet as its value. A capital is a right one. */
const choices = (letters: string): Choice[] =>
  [...letters].map((letter) => ({ value: Number.parseInt(letter, 36) - 10, good: letter === letter.toUpperCase() }));
/**
 * Two points that differ only in `top`. The row that moves a zone passes a copy of `here`, so
 * positions have to be compared by their coordinates and not by reference.
 */
const [here, there] = [
  { top: 0, left: 0 },
  { top: 1, left: 0 },
];
/**
 * Answers `a` and `c` share a point. Moving `here` to `there` must take both along, which leaves
 * all three at `there`, and removing the zone of `a` and `c` leaves only `b`.
 */
const zones = {
  acceptedAnswers: [
    { ...a, position: here },
    { ...b, position: there },
    { ...c, position: here },
  ],
};

// biome-ignore format: a table
it.each<Row<Question>>([
  ['the first four choices are renumbered', { icons, choices: choices('BcdeFg') }, (l) => questions.selectQuestionType(l, 0, 0, 'quizz', 'multiple'), { type: 'multiple', icons: [], choices: choices('abcdfg') }],
  ['and no two get one value', { choices: choices('edcba') }, (l) => questions.selectQuestionType(l, 0, 0, 'quizz', 'order'), { type: 'order', icons: [], choices: choices('abcdf') }],
  ['a scale', {}, (l) => questions.selectQuestionType(l, 0, 0, 'quizz', 'satisfaction', ['Bad', 'Good']), { type: 'satisfaction', icons: [], choicesOrderType: 'ordered', choices: [{ name: 'Bad', value: 1 }, { name: 'Good', value: 2 }] }],
  ['one right answer', { choices: choices('Abc') }, (l) => questions.updateLessonQuestionSimpleCorrectAnswer(l, 0, 'quizz', 0, { value: 2, good: true }), { choices: choices('abC') }],
  ['one more right answer', { choices: choices('Abc') }, (l) => questions.updateLessonQuestionMultipleCorrectAnswer(l, 0, 'quizz', 0, { value: 2, good: true }), { choices: choices('AbC') }],
  ['a survey', { choices: choices('Ab') }, (l) => questions.toggleSurveyMode(l, 0, 'quizz', 0, true), { survey: true, choices: choices('AB') }],
  ['a new choice', { choices: choices('afb') }, (l) => questions.addAnswerToQuestion(l, 0, 0, 'quizz'), { choices: [...choices('afb'), { value: 6 }] }],
  ['a choice without an id is removed', { choices: choices('abc') }, (l) => answers.removeAnswerChoice({ ...inLesson(l), choice: choices('b')[0]! }), { choices: choices('ac') }],
  ['no time limit', { maxDelay: 5 }, (l) => questions.updateQuizzResponseDuration({ ...inLesson(l), delay: 9, reset: true, areBonusPointsEnabled: true }), { areBonusPointsEnabled: true }],
  ['a zone moves', { freeText: zones }, (l) => answers.updateQuestionFreeTextAcceptedAnswersPosition({ ...inLesson(l), oldPoint: { position: { ...here } }, newPoint: { position: there } }), { freeText: { acceptedAnswers: [a, b, c].map((answer) => ({ ...answer, position: there })) } }],
  ['a zone goes', { freeText: zones }, (l) => answers.removeAnswerChoice({ ...inLesson(l), choice: { type: 'free-text', pointList: [a, c] } }), { freeText: { acceptedAnswers: [{ ...b, position: there }] } }],
  ['a gap is replaced', { gapFill: { gaps: [{ tag: '1' }, { tag: '2' }] } }, (l) => answers.updateGapFillGap(l, 0, 0, 'quizz', { tag: '1', type: 'text' }), { gapFill: { gaps: [{ tag: '1', type: 'text' }, { tag: '2' }] } }],
  ['a card becomes a picture', { swipeCards: { cards: [{ name: 'Cat', icons }] } }, (l) => answers.updateCardContentType(l, 0, 0, 'quizz', 0, 'image'), { swipeCards: { cards: [{ name: '', name_i18n: [], icons, contentType: 'image' }] } }],
  ['a theme brings a scale', {}, (l) => diagnostics.updateThemesForQuestion(l, 0, 'quizz', 0, b), { choices: [1, 2, 3, 4].map((value) => ({ name: '', value, diagnosticInfos: [{ _themeId: 'b', points: value }] })) }],
  ['no theme', { choices: [linked('b')] }, (l) => diagnostics.updateThemesForQuestion(l, 0, 'quizz', 0, null), { choices: [linked()] }],
])('question: %s', (_, before, edit, after) => {
  // A change of type gives the first four choices the values 0 to 3 and marks none as right.
  // `BcdeFg` has the values 1 to 6, so the last two keep 5 and 6. In `edcba` the fifth choice has
  // 0, which is now taken, and it gets 5, one above the old highest value of 4. An added choice
  // follows the same rule: after 0, 5 and 1 comes 6, not 3. A scale counts from 1 instead, and
  // with a theme each step's points equal its value.
  expect(editedQuizz({ questions: [{ _id: 'question', ...before }] }, edit)).toStrictEqual({
    questions: [{ _id: 'question', ...after }],
  });
});

describe('before a lesson is saved', () => {
  it('gaps and markers that lack each other go, and so do the device’s ids', () => {
    // The form in which a gap stands in the text, with the tag between the two fixed parts.
    const marker = (tag: string) => `$[gap-start](${tag})[gap-end]`;
    // A choice whose `_id` and `_pid` have to go while its value stays, even though that value is
    // 0.
    const local = { _id: 'local-1', _pid: 'p', value: 0 };
    // Tag `1` is the beginning of tag `10`, so a search for part of a tag would wrongly find gap 1
    // in the text. The id of `a` is not a local one and has to stay.
    const gaps = [{ tag: '1' }, { tag: '10', choices: [local, { ...a, value: 1 }] }];

    // The text names 10 and 2, and the gaps are 1 and 10. Only 10 is on both sides: gap 1 goes for
    // want of a marker, and marker 2 goes for want of a gap. The words and spaces around a removed
    // marker stay, hence the space before the full stop.
    expect(
      cleanupGapFillQuestion({ ...a, gapFill: { text: `${marker('10')} and ${marker('2')}.`, gaps } }).gapFill,
    ).toStrictEqual({
      text: `${marker('10')} and .`,
      gaps: [{ tag: '10', choices: [{ value: 0 }, { ...a, value: 1 }] }],
    });
  });

  it('a diagnostic gets an axis, and points without one count on it', () => {
    const quizz = cleanupDiagnosticQuizz(diagnostic);
    // One info with an axis of its own and one with none, to show that only the second is filled
    // in.
    const question = { ...a, choices: [{ value: 1, diagnosticInfos: [{ _axisId: 'own' }, {}] }] };

    expect(quizz.diagnostic).toEqual({ themes: [b, c], axes: [{ _id: NEW_ID, name: 'Axe1' }] });
    // `toBe` asks for the very same object. A quiz that already has an axis comes back unchanged,
    // so a second cleanup neither adds an axis nor replaces the id that choices may point to.
    expect(cleanupDiagnosticQuizz(quizz)).toBe(quizz);
    // The question is cleaned against the cleaned quiz, because the axis it falls back on is the
    // first one there. The quiz from before the cleanup has no axis to offer.
    expect(cleanupDiagnosticQuestion(question, quizz)?.choices?.[0]?.diagnosticInfos).toEqual([
      { _axisId: 'own' },
      { _axisId: quizz.diagnostic?.axes?.[0]?._id },
    ]);
  });

  it('its tags and sources are drawn from its chapters, and its rank is placed', () => {
    // Two chapters share a type, one has none, and the lesson already lists a source that a
    // chapter names as well.
    const lesson: CreatorLesson = {
      _id: 'lesson',
      source: ['wiki'],
      _trackOrganization: [{ _trackId: 'a', _subTrackId: 'old' }],
      chapters: [
        { ...a, type: 'video', source: 'book' },
        { ...b, type: 'video', source: 'wiki' },
        { ...c, type: null },
      ],
    };

    // The type `video` is listed once for two chapters, and the null type adds no tag. The sources
    // come out in chapter order, without a second `wiki` from the lesson's own list. Only these
    // two fields are compared.
    expect(updateSources(updateMediaTags(lesson))).toMatchObject({ mediaTags: ['video'], source: ['book', 'wiki'] });
    // The existing place in track `a` is updated: `old` gives way to `b`, and no second entry for
    // the track appears.
    expect(setNewRankOnLesson(lesson, a, 'b', 2)._trackOrganization).toEqual([
      { _trackId: 'a', _subTrackId: 'b', rank: 2 },
    ]);
    // Without a track the rank goes onto the lesson itself, and its places in tracks stay as they
    // were.
    expect(setNewRankOnLesson(lesson, null, null, 2)).toEqual({ ...lesson, rank: 2 });
  });
});

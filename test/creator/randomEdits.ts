/*
 * Turns the editor's action creators into a pool of random edits. `drawArguments` picks a place in
 * the lesson and some values, and builds from them one argument list for each edit.
 * `listEditNames` takes the names from the keys of that table, and `drawEdit` calls the named edit
 * with its list. Randomness comes from the `draw` that is passed in, so the same lesson and the
 * same sequence of draws give the same arguments.
 */
import { type Chapter, CONTENT_PAGE_TYPES } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { getNotion } from '#/models/creator/editor/addresses';
import { QUESTION_TYPES } from '#/models/quizz/question';
import { QUIZZ_NAMES, QUIZZ_TYPES } from '#/models/quizz/quizz';
import * as answers from '#/services/creator/editor/answerEdits';
import * as cards from '#/services/creator/editor/cardEdits';
import * as chapters from '#/services/creator/editor/chapterEdits';
import * as diagnostics from '#/services/creator/editor/diagnosticEdits';
import * as settings from '#/services/creator/editor/lessonEdits';
import * as media from '#/services/creator/editor/mediaEdits';
import * as pages from '#/services/creator/editor/pageEdits';
import * as questions from '#/services/creator/editor/questionEdits';
import * as quizzes from '#/services/creator/editor/quizzEdits';
import * as scorm from '#/services/creator/editor/scormEdits';
import type { Thunk } from '#/store/types';
import { deepFreeze } from './backOffice';

/**
 * Merged into one object so that an edit can be looked up by its name, and so that `EditName`
 * follows from what the modules export. If two modules exported the same name, the later spread
 * would win.
 */
const MODULES = {
  ...answers,
  ...cards,
  ...chapters,
  ...diagnostics,
  ...settings,
  ...media,
  ...pages,
  ...questions,
  ...quizzes,
  ...scorm,
};

/**
 * Exports of these modules that are not drawn as edits. A new export must either be listed here or
 * be given arguments in `drawArguments`, otherwise the types no longer match.
 */
type NoEdit =
  'isChapterIconsDisabled' | 'getUpdatedLessonWithThemesForQuestion' | 'updateLessonQuestionTitleCorrectAnswer';

export type EditName = Exclude<keyof typeof MODULES, NoEdit>;

/** Gives a whole number below `limit`. */
export type Draw = (limit: number) => number;

/**
 * The arguments are built only for their keys, so a draw that gives 0 each time will do. The names
 * come in the order of the table below. A seeded test picks from this list by index, so moving
 * entries about changes which edits a given seed leads to.
 */
export const listEditNames = (lesson: CreatorLesson) => Object.keys(drawArguments(lesson, () => 0)) as EditName[];

/** The edit, at a random place of the lesson. All that it is given is frozen. */
export function drawEdit(name: EditName, lesson: CreatorLesson, draw: Draw) {
  // The name is known only at run time, so the compiler can't pair the edit with its own
  // parameters. The cast gives that up here, while the return type of `drawArguments` still checks
  // each list.
  const edit = MODULES[name] as (...args: unknown[]) => Thunk<unknown>;
  // The table is built anew for each edit, from the lesson as it stands, and one list of it is
  // used. Where that list holds the lesson, this freezes the very object passed in, so an edit
  // that changed it in place would throw.
  return edit(...deepFreeze(drawArguments(lesson, draw)[name]));
}

/** The compiler complains when an edit is missing here. */
function drawArguments(lesson: CreatorLesson, draw: Draw): { [Name in EditName]: Parameters<(typeof MODULES)[Name]> } {
  // A missing or empty list counts as length 1, since no whole number from 0 up lies below 0. The
  // index is then 0 and points at nothing, so edits are also tried on a place that isn't there.
  const indexIn = (list?: readonly unknown[]) => draw(list?.length || 1);
  // For lists that have at least one item; an empty one would give undefined in spite of the type.
  const oneOf = <Item>(list: readonly Item[]) => list[indexIn(list)]!;
  // One number feeds most of the values below, which makes an edit's arguments easy to recognize.
  // With 7, the text is "text 7", the flag is false, the record's id is "id 7" and the added
  // choice has the value 107.
  const n = draw(1000);
  const text = `text ${n}`;
  const flag = n % 2 === 0;
  // The least that can pass for a chapter, a page, a question or a category: an object with
  // nothing but an id.
  const record = { _id: `id ${n}` };
  // Each letter stays when its draw is 1 and goes when it is 0, so the list can be anything from
  // empty to all four, in alphabetical order.
  const ids = ['a', 'b', 'c', 'd'].filter(() => draw(2));
  const icons = [{ type: 'mobile', url: text }];
  // `as const` keeps the three literal types, which a plain array would widen to string.
  const mode = oneOf(['always', 'date', 'completion'] as const);

  // The same chapter index serves the whole table, so that the page, quiz and question drawn below
  // belong together.
  const notionIndex = indexIn(lesson.chapters);
  // Earlier edits may have removed the last chapter. The bare record then takes its place, and the
  // reads below find no pages and no quiz instead of failing.
  const chapter: Chapter = lesson.chapters?.[notionIndex] ?? record;
  // One more than the number of content pages. A chapter with three gives a count of 4 and an
  // index from 0 to 3, and one with none gives the index 0. `moveContentPage` draws its target
  // from the same range.
  const pageCount = 1 + (chapter.contentPages?.length ?? 0);
  const contentPageIndex = draw(pageCount);
  // May be undefined, which is why the reads of its cards and slides are optional.
  const page = getNotion(lesson, notionIndex, contentPageIndex);
  const pageType = oneOf(Object.values(CONTENT_PAGE_TYPES));
  // Drawn separately, since a page can hold lists of different lengths.
  const [card, slide] = [indexIn(page?.flashCards), indexIn(page?.slideshow)];

  // Drawn from the names of the quizzes that a chapter can hold, whether or not this chapter has
  // the one drawn. If it has not, `quizz` is undefined and the question, choice and theme indexes
  // below become 0.
  const quizzName = oneOf(Object.values(QUIZZ_NAMES));
  const quizz = chapter[quizzName];
  const questionIndex = indexIn(quizz?.questions);
  // Undefined when the quiz is missing or has no questions, so what is built from it needs a
  // fallback.
  const question = quizz?.questions?.[questionIndex];
  const choiceIndex = indexIn(question?.choices);
  // The spread order matters. The value 0 holds only if there is no choice to copy, while the
  // label and `good` replace what the choice had. With `n` at 7, a choice of value 2 becomes value
  // 2, labelled "text 7" and good.
  const choice = { value: 0, ...question?.choices?.[choiceIndex], label: text, good: true };
  // The second value is at least 100, well clear of the small numbers that a lesson's first
  // choices are likely to use.
  const choices = [choice, { value: 100 + n }];
  // Prefers an answer that the question really has, so that updating or removing it can find its
  // target. The made-up one carries a position because edits of free text points are given it too.
  const accepted = question?.freeText?.acceptedAnswers?.[0] ?? { ...record, position: { top: 0, left: 0 } };
  // Drawn for each table, whatever the type of the question; without swipe cards it is 0.
  const swipeCard = indexIn(question?.swipeCards?.cards);
  const themeIndex = indexIn(quizz?.diagnostic?.themes);
  // Only the tags "0", "1" and "2" occur, so a later update or removal has a fair chance of
  // meeting a gap that was added before.
  const gap = { tag: String(draw(3)), choices };

  // The places that the edits take as leading arguments, each built on the one before. `as const`
  // makes them tuples, so that the compiler can check their length and order once they are spread
  // into a list.
  const inChapter = [lesson, notionIndex] as const;
  const inPage = [...inChapter, contentPageIndex] as const;
  const inQuizz = [...inChapter, quizzName] as const;
  const inQuestion = [...inQuizz, questionIndex] as const;
  // For the edits that take the question's index before the quiz's name, the reverse of
  // `inQuestion`. One index is a number and the other a string, so a mix-up doesn't compile.
  const indexFirst = [...inChapter, questionIndex, quizzName] as const;
  // The same place by field names, for the edits that take a single object. Some of them are
  // handed more fields than they use.
  const at = { lesson, notionIndex, contentPageIndex, quizzName, questionIndex };

  // Each key is an edit and each value its full argument list, checked against that edit's
  // parameters. Some entries draw again for a second place, such as the target of `moveQuestion`,
  // which may turn out to be the place it starts from. Others use the flag to vary the type of a
  // value: `updateScormMaxScore` gets a number when `n` is even and a text when it is odd. Where a
  // choice may be missing, as in `removeAnswerChoice`, a list of free text points is given
  // instead.
  return {
    updateLessonTitle: [{ lesson, title: text }],
    updateLessonSummary: [{ lesson, summary: text }],
    updateLessonImages: [lesson, icons],
    removeLessonImages: [lesson],
    updateLessonLevel: [lesson, n],
    updateLessonSource: [lesson, ids],
    updateLessonCategory: [lesson, flag ? record : null],
    updateLessonCategories: [lesson, ids],
    updateLessonCreator: [lesson, ids],
    updateLessonCreatorGroup: [lesson, text],
    updateLessonRecommandations: [lesson, [record]],
    updateLessonVisibility: [lesson, text],
    updateLessonAccessGroups: [lesson, ids],
    updateSharedAccess: [lesson, flag],
    updateLessonFeaturedDate: [lesson, text],
    updateActivatedOnQrCodeOnly: [lesson, flag],
    updateLessonVisibilityMode: [lesson, mode],
    updateLessonActivationMode: [lesson, mode],
    updateLessonActivationAndVisibilityMode: [{ lesson, visibility: mode, activation: 'code' }],
    updateVisibilityCompletion: [lesson, ids],
    updateActivationCompletion: [lesson, ids],
    updateVisibilityStartDate: [lesson, text],
    updateActivationStartDate: [lesson, text],
    updateLessonBarCodes: [lesson, [{ barCodeType: 'barcode', value: text }]],
    addLessonBarCodes: [lesson, { barCodeType: 'qr', value: text }],
    updateLessonRegistrationMode: [lesson, 'session'],
    updatePlayMode: [lesson, 'battle'],
    updateValidationThreshold: [lesson, n],
    updateMaxRetry: [lesson, n],
    updateRankingMode: [lesson, text],
    updateForumDisable: [lesson, flag],
    updateLiveDisableForLesson: [lesson, flag],
    updateRank: [lesson, n],
    updateLessonOnlyInTrackVisibility: [{ lesson, onlyAvailableInTracks: flag }],
    updateLessonTracks: [{ lesson, accessingTrackIds: ids, trackOrganisation: ids.map((_trackId) => ({ _trackId })) }],
    updateLessonSubTrack: [lesson, { _id: 'a' }, record],
    removeAccessingTrackId: [lesson, { _id: 'a' }],
    updateExternalId: [lesson, text],
    updateExternalCourseId: [lesson, text],
    updateExternalSessionLmsId: [lesson, text],
    updateExternalSessionTmsId: [lesson, text],
    updateExternalActionTmsId: [lesson, text],
    updateExternaleActionScoId: [lesson, text],
    updateExternalCentralReference: [lesson, text],
    updateLessonInternalUrl: [lesson, text],
    updateLessonLmsBaseUrl: [lesson, text],

    addNotion: [lesson, text],
    addStandardNotion: [lesson],
    insertNotionAtIndex: [...inChapter, record],
    removeNotion: [...inChapter],
    moveNotion: [lesson, chapter, lesson.chapters?.[indexIn(lesson.chapters)] ?? chapter],
    forkNotion: [lesson, indexIn(lesson.chapters), chapter],
    importNotionTips: [...inChapter, { cid: text, notion: { name: text, quizz: { questions: [record] } } }],
    updateNotionTemplate: [...inChapter, text],
    updateExtraPointsForNotion: [...inChapter, n],
    updateNotionDuration: [...inChapter, n],
    updateNotionImage: [...inChapter, icons],
    updateChapterIconCredits: [...inChapter, text],
    updateNotionMainImage: [...inChapter, icons],
    updateNotionMainTitle: [...inChapter, text],
    updateNotionMainDescription: [...inChapter, text],
    updateNotionValidationThreshold: [lesson, chapter._id, n],
    updateNotionEntryQuizzAllowPositionning: [lesson, chapter._id, flag],

    addFirstContentPage: [...inChapter],
    addContentPage: [...inChapter],
    addContentPageWithType: [...inChapter, pageType],
    addContentPageAtIndex: [{ ...at, contentPage: { ...record, name: text } }],
    removeContentPage: [...inPage],
    moveContentPage: [...inPage, draw(pageCount)],
    removeContent: [...inChapter],
    replaceNotionContent: [{ ...at, content: { name: text, contentPages: [record] } }],
    updateNotionType: [...inPage, pageType, 'pdf'],
    updateLessonContentType: [...inChapter, pageType, contentPageIndex],
    updateNotionName: [...inPage, text],
    updateNotionMustViewFirstTime: [...inPage, flag],
    updateNotionContent: [...inPage, text, { blocks: [{ text }] }],
    enableChapterIcons: [...inPage],
    disableChapterIcons: [...inPage],
    updateImageAndCredit: [...inPage, icons, text],
    removeChapterImage: [...inPage],

    updateNotionVideoUrl: [...inChapter, record._id, text, contentPageIndex, flag ? 'vimeo' : 'generic'],
    updateNotionVideoDuration: [...inPage, n],
    updateNotionVideoSubtitles: [{ ...at, subtitles: text }],
    updateChapterContentAudio: [...inPage, text, n],
    updatePodcastCoverImage: [...inPage, icons],
    removeChapterContentAudio: [...inPage],
    updateChapterContentUrl: [...inPage, text, { useExternalResults: flag }],
    updateNotionTodoListTasks: [{ ...at, tasks: ids.map((guid) => ({ guid })) }],
    updateNotionH5PData: [{ ...at, data: { contentId: text } }],
    updateModel3dConfig: [...inPage, { labelsSize: n }],

    updateScormContent: [{ ...at, file: { url: text } }],
    updateScormInfos: [...inPage, { launchUrl: text }, text],
    updateScormValidationThreshold: [...inPage, n],
    updateScormCloseButtonPosition: [...inPage, text],
    showControlsInScormModule: [...inPage, flag],
    updateScormMaxScore: [{ ...at, maxScore: flag ? n : text }],
    updateScormUserAgent: [{ ...at, useragent: text, platform: 'ios' }],
    updateScormDevicePermissionAsked: [{ ...at, permissionKey: 'camera' }],
    updateScormContentInLocale: [{ ...at, scormLocale: 'fr', file: { url: text } }],
    updateScormInfosInLocale: [{ ...at, scormLocale: 'fr', scormUrl: text, scormInfos: {} }],

    addAFlashCard: [...inPage],
    removeFlashCard: [...inPage, card],
    updateFrontFlashCard: [...inPage, card, text],
    updateBackFlashCard: [...inPage, card, text],
    updateFrontFlashCardImageAndCredit: [...inPage, card, icons],
    updateBackFlashCardImageAndCredit: [...inPage, card, icons],
    removeFrontFlashCardImage: [...inPage, card],
    removeBackFlashCardImage: [...inPage, card],
    addASlide: [...inPage],
    updateSlide: [...inPage, slide, text],
    updateSlideImageAndCredit: [...inPage, slide, icons],
    removeSlideImage: [...inPage, slide],
    removeSlide: [...inPage, slide],
    orderSlideshowImage: [...inPage, slide, [...(page?.slideshow ?? [])].reverse()],

    updateQuizzType: [...inQuizz, oneOf(Object.values(QUIZZ_TYPES))],
    updateQuizzRandom: [...inQuizz, flag],
    updateQuizzQuestionNumber: [...inQuizz, n],
    updateQuizzLifeNumber: [...inQuizz, n],
    updateQuizzMaxDelay: [{ ...at, delay: n }],
    replaceQuizz: [{ ...at, quizz: { questions: [record] } }],
    createQuizzFromQuestionList: [{ ...at, questionList: ids.map((_id) => ({ _id })) }],
    removeQuizz: [at],
    addQuestionToQuizz: [...inQuizz, flag],
    addQuestionsToQuizz: [...inQuizz, [record]],
    addQuestionAtIndexInQuizz: [{ ...at, question: record }],
    replaceQuestionAtIndexInQuizz: [{ ...at, question: record }],
    updateLessonFreeNumberQuestionAnswer: [...inQuestion, { ...record, ...question, freeNumber: { value: n } }],
    removeQuizzQuestion: [...inQuestion],
    moveQuestion: [...inQuestion, indexIn(quizz?.questions)],
    swapQuestion: [...inQuestion, indexIn(quizz?.questions)],

    selectQuestionType: [...indexFirst, oneOf(Object.values(QUESTION_TYPES))],
    toggleSurveyMode: [...inQuestion, flag],
    updateQuestionNbAttempt: [...indexFirst, n],
    updateQuestionIcons: [...indexFirst, icons],
    updateQuestionResponseType: [...indexFirst, text],
    updateQuestionOrderIsRandom: [...indexFirst, 'random'],
    updateQuizzResponseDuration: [{ ...at, delay: n, reset: flag }],
    updateLessonQuestionTitle: [...indexFirst, text],
    updateQuestionExplanation: [...indexFirst, text],
    updateQuestionExplanationCompulsory: [...indexFirst, flag],
    updateQuestionExplanationCompulsoryAndText: [...indexFirst, flag, text],
    updateQuestionChoices: [...inQuestion, choices],
    updateLessonOrderAnswers: [...inQuestion, [...(question?.choices ?? [])].reverse()],
    addChoiceToQuestion: [{ ...at, choice: { ...record, value: 100 + n } }],
    addAnswerToQuestion: [...indexFirst],
    removeAnswer: [...indexFirst, choiceIndex],
    updateLessonQuestionSimpleCorrectAnswer: [...inQuestion, choice],
    updateLessonQuestionTrueFalseCorrectAnswer: [...inQuestion, choice],
    updateLessonQuestionMultipleCorrectAnswer: [...inQuestion, choice],
    updateLessonQuestionAnswer: [...inQuestion, choice],

    addQuestionFreeTextAcceptedAnswer: [{ ...at, acceptedAnswer: { ...accepted, ...record } }],
    updateQuestionFreeTextAcceptedAnswer: [{ ...at, acceptedAnswer: { ...accepted, value: text } }],
    updateQuestionFreeTextAcceptedAnswersPosition: [
      { ...at, oldPoint: accepted, newPoint: { position: { top: n, left: n } } },
    ],
    removeLessonFreeTextQuestionAnswer: [...inQuestion, accepted],
    removeLessonFreeTextQuestionAnswerByIds: [{ ...at, answersIds: [accepted._id ?? ''] }],
    removeAnswerChoice: [
      { ...at, choice: question?.choices?.[choiceIndex] ?? { type: 'free-text', pointList: [accepted] } },
    ],
    updateGapFillText: [...indexFirst, text],
    addGapToQuestion: [...indexFirst, gap],
    updateGapFillGap: [...indexFirst, gap],
    removeGapFromQuestion: [...indexFirst, gap.tag],
    removeGapsFromQuestion: [...indexFirst, [gap.tag]],
    updateLessonQuestionSwipeCardsChoice: [...inQuestion, choices],
    addLessonQuestionSwipeCardsCard: [...inQuestion],
    updateLessonQuestionSwipeCardsCard: [...inQuestion, swipeCard, { name: text }],
    removeLessonQuestionSwipeCardsCard: [...inQuestion, swipeCard],
    updateCardContentType: [...indexFirst, swipeCard, flag ? 'image' : 'text'],

    addThemeToQuizzDiagnostic: [...inQuizz, text],
    addDefaultThemesToQuizzDiagnostic: [...inQuizz, draw(4)],
    editThemeQuizzDiagnostic: [...inQuizz, themeIndex, text],
    updateThemeDescription: [...inQuizz, themeIndex, text],
    removeThemeQuizzDiagnostic: [...inQuizz, themeIndex],
    updateThemesForQuestion: [...inQuestion, quizz?.diagnostic?.themes?.[themeIndex]],
    updateAxesForQuestion: [...inQuestion, record],
    updateDiagnosticPointsForChoice: [...inQuestion, choiceIndex, 0, n],
  };
}

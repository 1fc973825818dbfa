import { toList } from '#/models/helpers/collections';
import { FLASHCARD_QUALITY, SCRATCHCARD_QUALITY, SLIDE_QUALITY } from './cardChecks';
import { CHAPTER_QUALITY, type PageDraft } from './chapterChecks';
import { isTaughtInSessions, LESSON_QUALITY, type LessonDraft } from './lessonChecks';
import { getQuestionQualityReport } from './questions/questionReport';
import type { QuizzContext } from './quizzChecks';
import type { QualityReport } from './reportLine';

type PageContext = {
  readonly chapter: PageDraft;
  readonly chapterIndex?: number;
  readonly contentPageIndex?: number;
};

/** The lesson's own lines, then those of each chapter. */
export function getLessonQualityReport(lesson: LessonDraft): QualityReport {
  const { title, summary, category, _accessingTrackIds, chapters } = LESSON_QUALITY;
  if (isTaughtInSessions(lesson)) return [title, category, _accessingTrackIds].map((check) => check({ lesson }));
  return [
    ...[title, summary, category, _accessingTrackIds, chapters].map((check) => check({ lesson })),
    ...toList(lesson.chapters).flatMap((chapter, chapterIndex) => getChapterQualityReport({ chapter, chapterIndex })),
  ];
}

/** The chapter as its own first page, then its further pages, then its two quizzes. */
export function getChapterQualityReport({
  isSubChapter,
  ...context
}: PageContext & { isSubChapter?: boolean }): QualityReport {
  const { chapter, chapterIndex } = context;
  if (!chapter) return [];
  const ownLines = [...getContentPageQualityReport(context), CHAPTER_QUALITY.emptyChapter(context)];
  if (isSubChapter) return ownLines;
  return [
    ...ownLines,
    ...toList(chapter.contentPages).flatMap((page, position) =>
      getChapterQualityReport({ chapter: page, chapterIndex, contentPageIndex: position + 1, isSubChapter: true }),
    ),
    ...getQuizzQualityReport({ chapter, chapterIndex, quizzKey: 'entryQuizz' }),
    ...getQuizzQualityReport({ chapter, chapterIndex, quizzKey: 'quizz' }),
  ];
}

export function getContentPageQualityReport(context: PageContext): QualityReport {
  const { type, hasContent } = context.chapter;
  // A chapter may consist of its quizzes alone; a further page always needs a type.
  if (!type) return hasContent || context.contentPageIndex ? [CHAPTER_QUALITY.type(context)] : [];
  return [...(type === 'flashCards' ? [] : [CHAPTER_QUALITY.name(context)]), ...checkContent(type, context)];
}

export const getChapterWebContentUrlQualityReport = (context: PageContext): QualityReport => [
  CHAPTER_QUALITY.webContentUrl(context),
];

export function getQuizzQualityReport(context: QuizzContext): QualityReport {
  const { chapter, chapterIndex, quizzKey } = context;
  const quizz = chapter[quizzKey];
  return [
    ...CHAPTER_QUALITY[quizzKey](context),
    ...toList(quizz?.questions).flatMap((question, questionIndex) =>
      getQuestionQualityReport({ question, questionIndex, quizzKey, chapterIndex, quizz }),
    ),
  ];
}

function checkContent(type: NonNullable<PageDraft['type']>, context: PageContext): QualityReport {
  const { chapter, ...at } = context;

  switch (type) {
    case 'standard':
      return [CHAPTER_QUALITY.icons(context), CHAPTER_QUALITY.content(context)];
    case 'flashCards':
      return [
        CHAPTER_QUALITY.flashCards(context),
        ...toList(chapter.flashCards).flatMap((flashCard, flashCardIndex) => [
          FLASHCARD_QUALITY.frontOrBackContent({ ...at, flashCard, flashCardIndex, contentKey: 'frontContent' }),
          FLASHCARD_QUALITY.frontOrBackContent({ ...at, flashCard, flashCardIndex, contentKey: 'backContent' }),
        ]),
      ];
    case 'scratch-card':
      return [
        CHAPTER_QUALITY.content(context),
        CHAPTER_QUALITY.flashCards(context),
        ...toList(chapter.flashCards).flatMap((scratchCard) => [
          SCRATCHCARD_QUALITY.frontContent({ ...at, scratchCard }),
          SCRATCHCARD_QUALITY.backContent({ ...at, scratchCard }),
        ]),
      ];
    case 'infographie':
      return [CHAPTER_QUALITY.icons(context)];
    case 'video':
      return [CHAPTER_QUALITY.video(context), CHAPTER_QUALITY.content(context)];
    case 'slideshow':
      return [CHAPTER_QUALITY.slideshow(context), ...toList(chapter.slideshow).map(SLIDE_QUALITY.icons)];
    case 'podcast':
      return [CHAPTER_QUALITY.icons(context), CHAPTER_QUALITY.audioContent(context)];
    case 'web-content':
      return [CHAPTER_QUALITY.webContentUrl(context), ...CHAPTER_QUALITY.webContentMetadata(context)];
    case 'scorm-offline':
    case 'scorm':
    case 'scorm-multi-sco-chapter':
      return [CHAPTER_QUALITY.scormContent(context)];
    case 'document':
      return [CHAPTER_QUALITY.documentContent(context)];
    case 'todo-list':
      return [CHAPTER_QUALITY.todoList(context)];
    case 'h5p':
      return [CHAPTER_QUALITY.h5p(context)];
    // "external-wbt", "model3d", and whatever a newer server sends
    default:
      return [];
  }
}

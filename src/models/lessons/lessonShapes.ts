import {
  dispensable,
  isDate,
  isIds,
  isImages,
  isRecords,
  translated,
  translatedTexts,
} from '#/models/helpers/fieldShapes';
import {
  hasId,
  isNumber,
  isRecord,
  isText,
  listOf,
  optional,
  orLeftOut,
  recordWith,
  type Shape,
  wholeListOf,
} from '#/models/helpers/shapes';
import { IDENTITY_FIELDS } from '#/models/user/userShapes';

// A text or a picture of the wrong type is left out. What decides a result is not: a lesson that lacked a chapter,
// a question or a choice, or that had lost its lock, would be another lesson, so it is dropped whole.
const parts = (part: Shape) => optional(wholeListOf(part));

const ICONS = translated(isImages, ['icons']);

const isChoice = recordWith({ ...translatedTexts(['name', 'label']), ...ICONS });

const freeText = optional(recordWith({ acceptedAnswers: parts(isRecord) }));

const isQuestion = recordWith({
  ...translatedTexts(['title', 'explanation']),
  ...ICONS,
  choices: parts(isChoice),
  swipeCards: optional(recordWith({ choices: parts(isChoice), cards: parts(isChoice) })),
  gapFill: optional(
    recordWith({ ...translatedTexts(['text']), gaps: parts(recordWith({ choices: parts(isChoice), freeText })) }),
  ),
  freeText,
});

export const isQuizz = recordWith({ questions: parts(isQuestion) });

const PAGE_FIELDS = {
  ...translatedTexts(['name', 'content', 'description', 'webContentUrl']),
  ...translated(isImages, ['icons', 'iconsPreview']),
  ...dispensable(isRecords, ['video', 'audio', 'flashCards', 'slideshow']),
  todoList: orLeftOut(recordWith({ tasks: parts(isRecord) })),
};

const isChapter = recordWith({
  _id: isText,
  ...PAGE_FIELDS,
  ...translatedTexts(['mainTitle']),
  contentPages: parts(recordWith(PAGE_FIELDS)),
  entryQuizz: optional(isQuizz),
  quizz: optional(isQuizz),
});

const isAuthor = recordWith(IDENTITY_FIELDS);

const isCondition = recordWith({ completion: optional(recordWith({ capsules: parts(hasId) })) });

const METRICS = dispensable(isNumber, ['score', 'ratings', 'share', 'view']);

export const isLessonActivity = recordWith({ _id: isText, ...METRICS });

const LESSON_FIELDS = {
  _id: isText,
  ...translatedTexts(['title', 'summary']),
  ...dispensable(isText, ['lang', 'lessonTitle', 'category']),
  ...dispensable(isImages, ['images', 'icons']),
  ...dispensable(isDate, ['creationDate', 'lastUpdate', 'featuredDate']),
  ...dispensable(isIds, ['categories', '_accessingTrackIds', '_accessingUserGroupIds', 'mediaTags']),
  ...dispensable(isRecords, ['_trackOrganization', 'barcodes']),
  ...dispensable(isNumber, [
    'rank',
    'points',
    'bonusPoints',
    'duration',
    'score',
    'nbNotions',
    'nbQuestions',
    'nbrOfContents',
  ]),
  author: orLeftOut(isAuthor),
  authors: orLeftOut(listOf(isAuthor)),
  metrics: orLeftOut(recordWith(METRICS)),
  visibilityCondition: optional(isCondition),
  activationCondition: optional(isCondition),
  chapters: parts(isChapter),
};

export const isRelatedContent = recordWith({ lessons: optional(listOf(recordWith(LESSON_FIELDS))) });

export const isLesson = recordWith({ ...LESSON_FIELDS, relatedContent: orLeftOut(isRelatedContent) });

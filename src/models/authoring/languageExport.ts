/*
 * Turns a lesson or a chapter into plain values in one language, keeping the nesting and list
 * positions of the record. The lesson export maps its chapters through the chapter export, which
 * treats the chapter itself and its content pages alike by passing both to `exportPage`. Single
 * fields go through `read`, which hands the language choice on to `translate`; videos and sounds
 * take their own way through `exportMedia`. The language switch walks the result by property name
 * and position to write values back, so a renamed property or a filtered list would send them to
 * another place.
 */
import type { Chapter } from '#/models/chapters/chapter';
import type { FlashCardSide } from '#/models/chapters/pageContents';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { translate } from '#/models/creator/translate';
import { toList } from '#/models/helpers/collections';
import type { FieldName } from '#/models/helpers/translatedValues';
import type { Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import type { Maybe, Translations } from '#/models/types';

/** Without `lang`, the export holds the record's default language. */
type Language = [lang?: string, fallbackLang?: string, defaultAsFallback?: boolean];

export type LessonExport = ReturnType<typeof getLessonLanguageContents>;

export type ChapterExport = ReturnType<typeof getChapterLanguageContents>;

/** Everything of a lesson that a translator works on, in one language, in the lesson's own shape. */
export const getLessonLanguageContents = (lesson: Partial<CreatorLesson>, ...language: Language) => ({
  title: read(lesson, 'title', language) || '',
  summary: read(lesson, 'summary', language) || '',
  images: read(lesson, 'images', language) ?? [],
  chapters: toList(lesson.chapters).map((chapter) => getChapterLanguageContents(chapter, ...language)),
});

/**
 * The chapter doubles as its own first page, hence the spread. `_id`, `description` and
 * `mainTitle` are exported for the chapter alone, and pages are followed one level deep.
 */
export const getChapterLanguageContents = (chapter: Partial<Chapter>, ...language: Language) => ({
  _id: chapter._id,
  description: read(chapter, 'description', language) || '',
  mainTitle: read(chapter, 'mainTitle', language) || '',
  ...exportPage(chapter, language),
  contentPages: toList(chapter.contentPages).map((page) => exportPage(page, language)),
});

/**
 * What has no value keeps its kind: '' for a text, [] for a list or a draft, {} for a package or a
 * document. The switch passes over an empty list of icons, but takes '' and {} as values to write.
 */
const exportPage = (page: Partial<Chapter>, language: Language) => ({
  type: page.type,
  name: read(page, 'name', language) || '',
  content: read(page, 'content', language) || '',
  contentDraftRawContent: asDraft(read(page, 'contentDraftRawContent', language)),
  icons: read(page, 'icons', language) ?? [],
  iconsPreview: read(page, 'iconsPreview', language) ?? [],
  scormContent: read(page, 'scormContent', language) ?? {},
  documentContent: read(page, 'documentContent', language) ?? {},
  video: exportMedia(page.video, page.video_i18n, language),
  audio: exportMedia(page.audio, page.audio_i18n, language),
  webContentUrl: read(page, 'webContentUrl', language) || '',
  quizz: exportQuizz(page.quizz, language),
  entryQuizz: exportQuizz(page.entryQuizz, language),
  flashCards: toList(page.flashCards).map(({ frontContent, backContent }) => ({
    frontContent: exportCardSide(frontContent, language),
    backContent: exportCardSide(backContent, language),
  })),
  slideshow: toList(page.slideshow).map((slide) => ({
    value: read(slide, 'value', language) || '',
    ...(slide.icons && { icons: read(slide, 'icons', language) ?? [] }),
  })),
  todoList: { tasks: exportLabels(page.todoList?.tasks, language) },
});

/**
 * A side that is absent gives `images: false`, which the switch skips like an empty list.
 */
const exportCardSide = (side: Maybe<FlashCardSide>, language: Language) =>
  side
    ? {
        text: read(side, 'text', language) || '',
        contentDraftRawContent: asDraft(read(side, 'contentDraftRawContent', language)),
        images: read(side, 'images', language) ?? [],
      }
    : { text: '', contentDraftRawContent: undefined, images: false as const };

/**
 * Without a quiz the shape is still complete, but its lists are empty and `type` is not
 * translated, so the switch finds nothing in it to write.
 */
const exportQuizz = (quizz: Maybe<Quizz>, language: Language) => ({
  type: quizz?.type,
  questions: toList(quizz?.questions).map((question) => exportQuestion(question, language)),
  diagnostic: {
    themes: toList(quizz?.diagnostic?.themes).map((theme) => ({
      name: read(theme, 'name', language) || '',
      description: read(theme, 'description', language) || '',
    })),
  },
});

/**
 * Each kind of answer is present whatever the question's type. Values and right answers are left
 * out, since they don't depend on the language.
 */
const exportQuestion = (question: Question, language: Language) => ({
  title: read(question, 'title', language) || '',
  titleDraftRawContent: asDraft(read(question, 'titleDraftRawContent', language)),
  type: question.type,
  contentType: question.contentType,
  icons: read(question, 'icons', language) ?? [],
  freeNumber: { label: read(question.freeNumber, 'label', language) || '' },
  gapFill: {
    text: read(question.gapFill, 'text', language) || '',
    gaps: toList(question.gapFill?.gaps).map(({ choices }) => ({ choices: exportLabels(choices, language) })),
  },
  swipeCards: {
    choices: exportLabels(question.swipeCards?.choices, language),
    cards: exportNamesAndIcons(question.swipeCards?.cards, language),
  },
  choices: exportNamesAndIcons(question.choices, language),
  explanation: read(question, 'explanation', language) || '',
  explanationDraftRawContent: asDraft(read(question, 'explanationDraftRawContent', language)),
});

/**
 * The result must stay as long as the list and in its order, because the position is the only link
 * back to the item.
 */
const exportLabels = (items: Maybe<readonly { label?: string }[]>, language: Language) =>
  toList(items).map((item) => ({ label: read(item, 'label', language) || '' }));

const exportNamesAndIcons = (items: Maybe<readonly Pick<Chapter, 'name' | 'icons'>[]>, language: Language) =>
  toList(items).map((item) => ({
    name: read(item, 'name', language) || '',
    icons: read(item, 'icons', language) ?? [],
  }));

/** The translations of videos and sounds run parallel to their list. One that is missing keeps its place, empty. */
function exportMedia<Medium extends object>(
  media: Maybe<readonly Medium[]>,
  translations: Maybe<readonly Translations<Medium>[]>,
  language: Language,
): readonly Partial<Medium>[] {
  const [lang] = language;
  if (!lang) return toList(media);
  // With no translations at all the result is [], not one empty object for each medium.
  if (!translations) return [];
  // `translate` looks for a field beside its `_i18n` list, so each medium is wrapped with its own
  // entries in such a record. With two videos and English entries for the first only, 'en' gives
  // the English video, then {}.
  return toList(media).map(
    (medium, position) => read({ medium, medium_i18n: translations[position] ?? [] }, 'medium', language) ?? {},
  );
}

/**
 * An absent record gives undefined, which lets the callers' own defaults apply.
 */
const read = <Source extends object, Key extends FieldName<Source>>(
  record: Maybe<Source>,
  key: Key,
  language: Language,
) => (record ? translate(record, key, ...language) : undefined);

/**
 * `typeof null` is 'object' too, hence the second test. A string or a missing draft becomes [].
 */
const asDraft = (draft: unknown): object => (typeof draft === 'object' && draft !== null ? draft : []);

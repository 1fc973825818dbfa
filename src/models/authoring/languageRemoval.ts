/*
 * Takes one language's entries out of the `_i18n` lists of a lesson, its chapters and their pages.
 * The lists to clean are declared as key paths; `removeEntries` folds over them and `updateAll`
 * follows each path, branching at every `EACH`. A translated field whose path is not declared here
 * keeps its entries. The language switch uses this to drop the entries of the language that
 * becomes the default.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { getIn, type KeyPath, setIn } from '#/models/helpers/keyPaths';

/** Only that language goes: the default one, with its drafts, stays whole. */
export function removeLessonLanguageContent<Source extends Partial<CreatorLesson>>(
  lesson: Source,
  lang: string,
): Source {
  // The spread comes first so that the filtered `langs` and `chapters` replace the old ones. A
  // lesson without them doesn't gain the keys.
  return {
    ...removeEntries(lesson, LESSON_LISTS, lang),
    ...(lesson.langs && { langs: lesson.langs.filter((other) => other !== lang) }),
    ...(lesson.chapters && {
      chapters: lesson.chapters.map((chapter) => removeLessonLanguageContentFromChapter(chapter, lang)),
    }),
  };
}

/** Takes a lesson's chapter or a tip's. */
export function removeLessonLanguageContentFromChapter<Source extends object>(chapter: Source, lang: string): Source {
  // Both media lists exist afterwards, empty if need be. An export in another language then gives
  // {} for each medium instead of [].
  const withMediaLists = ['video_i18n', 'audio_i18n'].reduce(
    (page, name) => setIn(page, [name], getIn(page, [name]) ?? []),
    chapter,
  );
  // Pages go through the same function, so they gain the media lists too. The recursion ends at a
  // page without `contentPages`.
  return updateAll(removeEntries(withMediaLists, PAGE_LISTS, lang), ['contentPages', EACH], (page) =>
    removeLessonLanguageContentFromChapter(page, lang),
  );
}

/** In a path, every element of a list. */
const EACH = '*';

const listsOf = (owner: KeyPath, ...fields: string[]): KeyPath[] => fields.map((field) => [...owner, `${field}_i18n`]);

const LESSON_LISTS = listsOf([], 'title', 'summary', 'images');

const questionLists = (question: KeyPath) => [
  ...listsOf(question, 'title', 'titleDraftRawContent', 'icons', 'explanation', 'explanationDraftRawContent'),
  ...listsOf([...question, 'choices', EACH], 'name', 'icons'),
  ...listsOf([...question, 'swipeCards', 'choices', EACH], 'label'),
  ...listsOf([...question, 'swipeCards', 'cards', EACH], 'name', 'icons'),
  ...listsOf([...question, 'gapFill'], 'text'),
  ...listsOf([...question, 'gapFill', 'gaps', EACH, 'choices', EACH], 'label'),
];

/** Packages, documents, diagnostic themes, the texts of slides, tasks and units keep their translations. */
const PAGE_LISTS = [
  ...listsOf([], 'description', 'mainTitle', 'name', 'content', 'contentDraftRawContent'),
  ...listsOf([], 'icons', 'iconsPreview', 'webContentUrl'),
  ['video_i18n', EACH],
  ['audio_i18n', EACH],
  ...listsOf(['slideshow', EACH], 'icons'),
  ...listsOf(['flashCards', EACH, 'frontContent'], 'text', 'contentDraftRawContent', 'images'),
  ...listsOf(['flashCards', EACH, 'backContent'], 'text', 'contentDraftRawContent', 'images'),
  ...questionLists(['entryQuizz', 'questions', EACH]),
  ...questionLists(['quizz', 'questions', EACH]),
];

function removeEntries<Source>(record: Source, lists: readonly KeyPath[], lang: string): Source {
  // Something that is not a list comes back unchanged, and a null entry stays.
  const withoutLang = (list: object) => (Array.isArray(list) ? list.filter((entry) => entry?.lang !== lang) : list);
  return lists.reduce((rest, path) => updateAll(rest, path, withoutLang), record);
}

/** Changes every record or list that the path reaches. What is absent stays absent. */
function updateAll<Source>(source: Source, path: KeyPath, change: (value: object) => unknown): Source {
  // For `flashCards, *, frontContent, text_i18n` the head is `flashCards`, and each card is then
  // visited with `frontContent, text_i18n`.
  const wildcard = path.indexOf(EACH);
  const head = wildcard < 0 ? path : path.slice(0, wildcard);
  const value = getIn(source, head);
  if (typeof value !== 'object' || value === null) return source;
  if (wildcard < 0) return setIn(source, head, change(value));
  if (!Array.isArray(value)) return source;
  // When `EACH` ends the path, as for `video_i18n`, the remaining path is empty and stands for the
  // element itself.
  const elements = value.map((element) => updateAll(element, path.slice(wildcard + 1), change));
  return setIn(source, head, elements);
}

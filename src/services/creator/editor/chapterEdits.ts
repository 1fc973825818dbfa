/*
 * Edits the chapters of a lesson, both the list and the fields of one chapter. List edits go
 * through `onChapters`, which hands the present list to a function and stores what it returns.
 * Field edits come in two kinds: those built with `onChapter`, and those with `onChapterWithId`,
 * which look the chapter up by its id. Replacing a chapter by another's content passes through
 * `fork`, so that a copy is stored and not the given object.
 */
import { createEmptyChapter, createEmptyStandardChapter } from '#/models/authoring/lessonFactories';
import type { Chapter } from '#/models/chapters/chapter';
import { type Change, change, changeWhere, replaceAt } from '#/models/creator/editor/change';
import { forkNotion as fork } from '#/models/creator/editor/forkNotion';
import { addToList, append, removeFromList, reorderList } from '#/models/creator/editor/lists';
import { toList } from '#/models/helpers/collections';
import { QUIZZ_TYPES } from '#/models/quizz/quizz';
import type { Tip } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import { onChapter, onLesson, setterOf } from './edits';

type Chapters = readonly Chapter[];

// The list

export const addNotion = onChapters((chapters, templateId?: Id) => append(chapters, createEmptyChapter(templateId)));

export const addStandardNotion = onChapters((chapters, templateId?: Id) =>
  append(chapters, createEmptyStandardChapter(templateId)),
);

/**
 * Inserts `chapter` as it is given, without the `fork` that the replacing edits below use.
 */
export const insertNotionAtIndex = onChapters((chapters, index: number, chapter: Chapter) =>
  addToList(chapters, index, chapter),
);

export const removeNotion = onChapters((chapters, index: number) => removeFromList(chapters, index));

export const moveNotion = onChapters((chapters, moved: Chapter, target: Chapter) => {
  // Compares ids and not objects, because the chapters passed in may be older copies of those in
  // the list. Both positions are taken from the list before anything moves.
  const indexOf = ({ _id }: Chapter) => chapters.findIndex((chapter) => chapter._id === _id);
  return reorderList(chapters, indexOf(moved), indexOf(target));
});

/** Puts a copy of `chapter` in the place of the one at the index. */
export const forkNotion = onChapters((chapters, index: number, chapter: Chapter) =>
  replaceAt(chapters, index, () => fork(chapter)),
);

/** The same with a tip's content. */
export const importNotionTips = onChapters((chapters, index: number, { notion }: Tip) => {
  // The quiz becomes a question list, whatever type it had in the tip; a tip without a quiz gives
  // a chapter without one. The spread copies the quiz, so the tip itself is not altered.
  const quizz = notion?.quizz && { ...notion.quizz, type: QUIZZ_TYPES.QUESTION_LIST };
  // The pictures of a tip that has been published all have their address.
  const chapter = { ...notion, contentPages: [], quizz } as Omit<Chapter, '_id'>;
  // The chapter takes the tip's fields but starts with no content pages, as `contentPages` was
  // emptied above.
  return replaceAt(chapters, index, () => fork(chapter));
});

// One chapter

const set = setterOf<Chapter>();

export const updateNotionTemplate = onChapter(set('templateNotionId'));
export const updateExtraPointsForNotion = onChapter(set('points'));
export const updateNotionDuration = onChapter(set('overrideDuration'));
export const updateNotionImage = onChapter(set('icons'));
export const updateChapterIconCredits = onChapter(set('iconCredits'));
export const updateNotionMainImage = onChapter(set('iconsPreview'));
export const updateNotionMainTitle = onChapter(set('mainTitle'));
export const updateNotionMainDescription = onChapter(set('description'));

/**
 * This edit and the next take the chapter's id as an argument, so they can reach any chapter of
 * the lesson.
 */
export const updateNotionValidationThreshold = onChapterWithId(set('validationThreshold'));

/**
 * Only the positioning flag is described; `change` gets the present entry quiz to apply it to.
 */
export const updateNotionEntryQuizzAllowPositionning = onChapterWithId(
  (isPositioningQuiz: boolean) =>
    ({ entryQuizz }) => ({
      entryQuizz: change(entryQuizz, { isPositioningQuiz }),
    }),
);

/**
 * Supplies the list as first argument of `edit` and passes the caller's arguments after it, so
 * creators are called without the chapters. A lesson without chapters gives `edit` a list all the
 * same. It is a hoisted declaration, as the constants above call it while the module loads.
 */
function onChapters<Args extends unknown[]>(edit: (chapters: Chapters, ...args: Args) => Chapters) {
  return onLesson((...args: Args) => ({ chapters }) => ({ chapters: edit(toList(chapters), ...args) }));
}

/**
 * `describe` turns the value into a change, which is applied where `_id` equals `chapterId`. An id
 * that no chapter has matches nothing.
 */
function onChapterWithId<Value>(describe: (value: Value) => Change<Chapter>) {
  return onLesson((chapterId: Id, value: Value) => ({ chapters }) => ({
    chapters: changeWhere(chapters, ({ _id }) => _id === chapterId, describe(value)),
  }));
}

/*
 * Turns a lesson into the strings that a page shows: title, dates, and the names of its categories
 * and tracks, and turns lists into select options. A missing lesson is accepted throughout the
 * lesson helpers. Titles for a language go through `lessonTitle`, which the multi-select options
 * reuse, and both dates go through `toLongDate`.
 */
import type { Category } from '#/models/categories/category';
import type { Collection } from '#/models/helpers/collections';
import { compact, toList } from '#/models/helpers/collections';
import { getFormattedDateForCurrentLocale } from '#/models/helpers/dates';
import { getOptionsList } from '#/models/helpers/selectOptions';
import { getI18nValueForCurrentLang } from '#/models/helpers/translatedValues';
import type { Track, Tracks } from '#/models/tracks/track';
import type { ById, Id, IsoDate, Maybe } from '#/models/types';
import type { Lesson } from './lesson';
import { getLessonCategories } from './lessonFields';

type Lang = string | undefined;

/** In `lang`, where the lesson has that translation. */
export const lessonTitle = (lesson: Lesson | undefined, lang?: Lang) =>
  (lang && getI18nValueForCurrentLang({ source: lesson, keyName: 'title', lang })) || lesson?.title;

export const lessonLastUpdate = (lesson: Lesson | undefined, lang?: Lang) => toLongDate(lesson?.lastUpdate, lang);

export const lessonCreationDate = (lesson: Lesson | undefined, lang?: Lang) => toLongDate(lesson?.creationDate, lang);

export const lessonCategories = (lesson: Lesson | undefined, categoriesById: ById<Category> | undefined, lang?: Lang) =>
  getLessonCategories(lesson, categoriesById)
    .map((source) => getI18nValueForCurrentLang({ source, keyName: 'name', lang }))
    .join(',');

/**
 * Gives `false` when the lesson has no creator group id, but `undefined` when no group has that
 * id, so test the result for truthiness only.
 */
export const lessonCreatorGroup = <Group extends { readonly _id: Id }>(
  lesson: { readonly _creatorGroupId?: Maybe<Id> } | undefined,
  groups: Collection<Group>,
) => Boolean(lesson?._creatorGroupId) && toList(groups).find(({ _id }) => _id === lesson?._creatorGroupId);

/**
 * An id that `tracksById` does not hold maps to `undefined`, which is why the list goes through
 * `compact`.
 */
export const lessonTracks = (lesson: Lesson | undefined, tracksById: ById<Track> | undefined): Tracks =>
  compact(lesson?._accessingTrackIds?.map((id) => tracksById?.[id]));

export const lessonTrackNames = (lesson: Lesson | undefined, tracksById: ById<Track> | undefined) =>
  lessonTracks(lesson, tracksById)
    .map(({ title }) => title)
    .join(', ');

/**
 * Only the last extension goes: "notes.tar.gz" becomes "notes.tar". A name such as "a.b-c" stays
 * whole, because the hyphen is not matched by `\w`.
 */
export const removeFileExtensionFromFileName = (fileName: string) => fileName.replace(/\.\w+$/, '');

export const getMultiSelectLessonsOptions = (list: Collection<Lesson>, lang?: Lang) =>
  getOptionsList({ list, valueGetter: ({ _id }) => _id, labelGetter: (lesson) => lessonTitle(lesson, lang) });

/**
 * The rows bring their own title, so no language is asked for here.
 */
export const getMultiSelectLessonsStatsOptions = (
  list: Collection<{ readonly lessonId?: Id; readonly lessonTitle?: string }>,
) => getOptionsList({ list, valueGetter: (row) => row.lessonId, labelGetter: (row) => row.lessonTitle });

/**
 * The formatter is called only with a date; without one the text is empty.
 */
const toLongDate = (date: IsoDate | undefined, locale: Lang) =>
  date ? getFormattedDateForCurrentLocale({ date, format: 'LLL', locale }) : '';

import { type Collection, toList } from '#/models/helpers/collections';
import { type SortDirection, sortByNumber, sortByText } from '#/models/helpers/comparators';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import { getI18nValueForCurrentLang } from '#/models/helpers/translatedValues';
import type { ById, Id } from '#/models/types';
import { type CreatorLesson, type CreatorLessons, isOnline } from '../creatorLesson';
import type { LessonModification } from '../creatorState';
import { filterFromLesson } from './lessonDiscussions';

type Lessons = Collection<CreatorLesson>;

type Discussions = Collection<{ readonly _lessonId?: Id | null }>;

export const allCapsules = memo(
  (first: Lessons, second: Lessons): CreatorLessons => [...toList(first), ...toList(second)],
  { maxAge: 10_000 },
);

export const sortByTitle = (lessons: Lessons, direction: SortDirection, lang: string | undefined): CreatorLessons =>
  sortByText(toList(lessons), (source) => getI18nValueForCurrentLang({ source, keyName: 'title', lang }), direction);

/** Without the deleted ones, and, despite the name, from Z to A. */
export const ascSortedLessonsMap = memo((lessons: Lessons, lang: string | undefined) =>
  sortByTitle(lessons, 'DESC', lang).filter(({ status }) => status !== 'deleted'),
);

export const getNbLessonInProgress = memo(
  (lessons: Lessons) => toList(lessons).filter(({ status }) => status === 'saved').length,
);

export const getNbLessonOnline = memo((lessons: Lessons) => toList(lessons).filter(isOnline).length);

/** The most recent first. */
export const lessonModifications = memo(
  (modifications: ById<readonly LessonModification[]> | undefined, lessonId: Id): readonly LessonModification[] =>
    sortByNumber(toList(modifications?.[lessonId]), ({ updatedAt }) => toTime(updatedAt)),
);

/** The most discussed first. Lessons with equal counts come in the reverse of their order. */
export const sortByNumberOfDiscussions = memo(
  (discussions: Discussions, lessons: Lessons): CreatorLessons =>
    sortByNumber(toList(lessons), ({ _id }) => filterFromLesson(discussions, _id).length, 'ASC').reverse(),
);

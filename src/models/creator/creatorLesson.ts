import type { Author } from '#/models/authors/author';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonStatus } from '#/models/lessons/lessonEnums';
import type { Id, Translations, TypedImage } from '#/models/types';

/** A lesson as its authors see it. A learner's lesson can stand in for one. */
export type CreatorLesson = Omit<Lesson, 'status' | 'authors'> & {
  readonly status?: LessonStatus | 'deleted';
  /** The co-authors. Creators are sent their ids, learners their records. */
  readonly authors?: readonly (Id | Author)[];
  /** Absent on the lessons of the organisation's main account. */
  readonly _creatorGroupId?: Id | null;
  readonly _accessingCatalogTrackIds?: readonly Id[];
  readonly _externalId?: string | null;
  /** It is online, but waits for its owner's approval. */
  readonly requireOwnerValidation?: boolean;
  /** It belongs to another organisation. */
  readonly bookmarked?: boolean;
  readonly locked?: boolean;
  readonly editionMode?: string;
  readonly level?: string | number;
  readonly category?: Id;
  readonly visibility?: string;
  /** The languages that it carries besides `lang`. */
  readonly langs?: readonly string[];
  readonly images_i18n?: Translations<readonly TypedImage[]>;
};

export type CreatorLessons = readonly CreatorLesson[];

export const isOnline = (lesson: CreatorLesson) => lesson.status === 'online';

export const hasCoAuthor = ({ authors }: CreatorLesson, memberId: Id | undefined) =>
  memberId !== undefined && Boolean(authors?.includes(memberId));

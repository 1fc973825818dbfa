import type { Author } from '#/models/authors/author';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonStatus } from '#/models/lessons/lessonEnums';
import type { Id, Translations, TypedImage } from '#/models/types';

/** A lesson as its authors see it. A learner's lesson can stand in for one. */
export type CreatorLesson = Omit<Lesson, 'status' | 'authors' | 'category'> & {
  readonly status?: LessonStatus | 'deleted';
  /** The co-authors. Creators are sent their ids, learners their records. */
  readonly authors?: readonly (Id | Author)[];
  /** Absent on the lessons of the organisation's main account. */
  readonly _creatorGroupId?: Id | null;
  readonly _accessingCatalogTrackIds?: readonly Id[];
  /** It is online, but waits for its owner's approval. */
  readonly requireOwnerValidation?: boolean;
  /** It belongs to another organisation. */
  readonly bookmarked?: boolean;
  readonly locked?: boolean;
  readonly editionMode?: string;
  readonly level?: string | number;
  readonly category?: Id | null;
  readonly visibility?: string;
  /** The languages that it carries besides `lang`. */
  readonly langs?: readonly string[];
  readonly images_i18n?: Translations<readonly TypedImage[]>;
  /** The names of its sources, each once. */
  readonly source?: readonly string[];
  readonly activatedOnQrCodeOnly?: boolean;
  readonly sharedAccess?: unknown;

  // What other systems know it by
  readonly _externalId?: string | null;
  readonly _externalCourseId?: string | null;
  readonly _externalSessionLmsId?: string | null;
  readonly _externalSessionTmsId?: string | null;
  readonly _externalActionTmsId?: string | null;
  readonly _externalActionScoId?: string | null;
  readonly centralReference?: string;
  readonly url?: string;
  readonly lmsBaseUrl?: string;
};

export type CreatorLessons = readonly CreatorLesson[];

export const isOnline = (lesson: CreatorLesson) => lesson.status === 'online';

export const hasCoAuthor = ({ authors }: CreatorLesson, memberId: Id | undefined) =>
  memberId !== undefined && Boolean(authors?.includes(memberId));

export const isMemberInCreators = (lesson: CreatorLesson, memberId: Id | undefined) =>
  memberId !== undefined && (lesson._creatorId === memberId || hasCoAuthor(lesson, memberId));

/*
 * Builds the starting values of lessons, chapters, pages and quizzes. Chapters and pages get a
 * local id at once, while a new lesson has none.
 */
import dayjs from 'dayjs';
import { type Chapter, CONTENT_PAGE_TYPES, type ContentPage } from '#/models/chapters/chapter';
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { createClientId } from '#/models/ids';
import type { Quizz } from '#/models/quizz/quizz';
import type { Id } from '#/models/types';

/** Marks a chapter or a page that the server does not know yet. */
export const createLocalId = (): Id => `local-${createClientId()}`;

/**
 * `registrationMode` is left out altogether when it is empty, rather than set to undefined.
 */
export const createEmptyLesson = ({
  visibility,
  registrationMode,
}: Pick<CreatorLesson, 'visibility' | 'registrationMode'>): Omit<CreatorLesson, '_id'> => ({
  title: `Capsule du ${dayjs().format()}`,
  metrics: {},
  visibility,
  ...(registrationMode && { registrationMode }),
});

export const createEmptyChapter = (templateNotionId?: Id): Chapter => ({
  _id: createLocalId(),
  contentPages: [],
  templateNotionId: templateNotionId ?? null,
  type: null,
});

/**
 * The type must follow the spread, which would otherwise reset it to null.
 */
export const createEmptyStandardChapter = (templateNotionId?: Id): Chapter => ({
  ...createEmptyChapter(templateNotionId),
  type: CONTENT_PAGE_TYPES.STANDARD,
});

/**
 * `otherProperties` comes last, so a `type` or an `_id` in it wins over the defaults.
 */
export const createDefaultPageContent = ({
  type = null,
  otherProperties,
}: {
  type?: ContentPage['type'];
  otherProperties?: Partial<ContentPage>;
} = {}): ContentPage => ({ type, _id: createLocalId(), ...otherProperties });

export const createDefaultQuizz = (): Quizz => ({ questions: [] });

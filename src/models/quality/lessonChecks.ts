/*
 * Judges the general information of a lesson draft: its title, summary, chapters, categories and
 * tracks. The checks go through `lessonCheck`, which unpacks the lesson from the context and
 * yields one line decided by the first failing test. The limits are bound once, in
 * `LESSON_QUALITY`.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { ILessonRegistrationMode } from '#/models/lessons/lessonEnums';
import { defineCheck, type Fault, type MaxLength, type MinItemCount, type MinLength, size } from './check';
import { ERROR_CODES } from './errorCodes';
import { EDIT_TYPES } from './reportLine';

export type LessonDraft = Partial<CreatorLesson>;

/** What is taught in training sessions needs neither a summary nor chapters. */
export const isTaughtInSessions = (lesson: LessonDraft) =>
  lesson.registrationMode === ILessonRegistrationMode.WITH_SESSION;

const lessonCheck = (test: (lesson: LessonDraft) => readonly Fault[]) =>
  defineCheck<{ lesson: LessonDraft }>(EDIT_TYPES.LESSON, ({ lesson }) => test(lesson));

export const buildLessonTitleCheck = ({ maxLength }: MaxLength) =>
  lessonCheck(({ title }) => [
    !title && ERROR_CODES.LESSON_TITLE_EMPTY,
    size(title) > maxLength && ERROR_CODES.LESSON_TITLE_TOO_LONG,
  ]);

/**
 * With 50 and 300, a summary of 50 to 300 characters passes. An empty one also fails the minimum
 * but is reported as empty, because that test comes first. Registration mode is not looked at
 * here, so the caller decides whether to run this check.
 */
export const buildLessonSummaryCheck = ({ maxLength, minLength }: MaxLength & MinLength) =>
  lessonCheck(({ summary }) => [
    !summary && ERROR_CODES.LESSON_SUMMARY_EMPTY,
    size(summary) > maxLength && ERROR_CODES.LESSON_SUMMARY_TOO_LONG,
    size(summary) < minLength && ERROR_CODES.LESSON_SUMMARY_TOO_SHORT,
  ]);

/**
 * Unlike the summary check, this one applies the exemption for sessions itself.
 */
export const buildLessonChaptersCheck = ({ minItemCount }: MinItemCount) =>
  lessonCheck((lesson) => [
    !isTaughtInSessions(lesson) && size(lesson.chapters) < minItemCount && ERROR_CODES.LESSON_NOT_ENOUGH_CHAPTERS,
  ]);

/**
 * The single category or the list is enough; a draft with neither fails.
 */
export const buildLessonCategoryCheck = ({ minItemCount }: MinItemCount) =>
  lessonCheck(({ category, categories }) => [
    !category && size(categories) < minItemCount && ERROR_CODES.LESSON_CATEGORY_EMPTY,
  ]);

export const buildLessonAccessingTracksCheck = ({ minItemCount }: MinItemCount) =>
  lessonCheck(({ _accessingTrackIds, _accessingCatalogTrackIds, _externalId }) => {
    // The two lists are not added up: one track in each gives 1, which meets a minimum of 1 but
    // would not meet 2.
    const isInTracks = Math.max(size(_accessingTrackIds), size(_accessingCatalogTrackIds)) >= minItemCount;
    // A lesson in no track still passes when it has an external id, and any value other than
    // undefined counts as one.
    return [!isInTracks && _externalId === undefined && ERROR_CODES.LESSON_ACCESSING_TRACK_EMPTY];
  });

export const LESSON_QUALITY = {
  title: buildLessonTitleCheck({ maxLength: 60 }),
  summary: buildLessonSummaryCheck({ maxLength: 300, minLength: 50 }),
  chapters: buildLessonChaptersCheck({ minItemCount: 1 }),
  category: buildLessonCategoryCheck({ minItemCount: 1 }),
  _accessingTrackIds: buildLessonAccessingTracksCheck({ minItemCount: 1 }),
};

/*
 * Reads single properties of a lesson that may be absent or only partly loaded. Most readings then
 * give undefined; the read-only flag gives false.
 */
import type { CreatorLesson } from '#/models/creator/creatorLesson';
import { compact, EMPTY_LIST } from '#/models/helpers/collections';
import type { Maybe, TypedImage } from '#/models/types';

type MaybeLesson = Maybe<Partial<CreatorLesson>>;

type Images = Maybe<readonly TypedImage[]>;

export const isLessonReadOnly = (lesson: MaybeLesson) => Boolean(lesson?.locked);

export const getLessonEditionMode = (lesson: MaybeLesson) => lesson?.editionMode;

export const getLessonTrackIds = (lesson: MaybeLesson) => compact(lesson?._accessingTrackIds);

export const getLessonVisibilityCompletionCapsules = (lesson: MaybeLesson) =>
  lesson?.visibilityCondition?.completion?.capsules;

export const getLessonActivationCompletionCapsules = (lesson: MaybeLesson) =>
  lesson?.activationCondition?.completion?.capsules;

/**
 * The default language is read separately and need not be in this list. Without `langs`, each call
 * returns the same shared empty list.
 */
export const getLessonLanguages = (lesson: MaybeLesson): readonly string[] => lesson?.langs ?? EMPTY_LIST;

export const getLessonDefaultLanguage = (lesson: MaybeLesson) => lesson?.lang;

export const selectNotions = (lesson: MaybeLesson) => lesson?.chapters;

// Despite their names, these three give the image's whole record.
export const urlFromType = (images: Images, type: string) => images?.find((image) => image?.type === type);

/**
 * Gives undefined when no image has this type; no other size is tried.
 */
export const thumbnailImgUrl = (images: Images) => urlFromType(images, 'tiny');

export const siteImgUrl = (images: Images) => urlFromType(images, 'site');

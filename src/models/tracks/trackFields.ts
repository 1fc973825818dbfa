/*
 * Reads single fields of a track, namely its kind, its categories and its pictures, and finds the
 * track title to show for a lesson. The functions accept an undefined track or lesson, so the
 * result of a lookup can be passed straight in.
 */
import type { Category } from '#/models/categories/category';
import { getCategoriesByIds } from '#/models/categories/categoryTree';
import { findImageByType, getImageUrlWithType } from '#/models/design/images';
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Lesson } from '#/models/lessons/lesson';
import type { ById, Id, TypedImage } from '#/models/types';
import type { Track } from './track';

export const isIntroductionTrack = (track: Track | undefined) =>
  track?.trackType === 'introduction' || track?.trackType === 'introduction-compulsory';

/**
 * `??` also replaces a null from the server, so callers can loop over the result without a check.
 */
export const getTrackCategoryIds = (track: Track | undefined): readonly Id[] => track?.categories ?? EMPTY_LIST;

export const getTrackCategories = (track: Track | undefined, categoriesById: ById<Category> | undefined) =>
  getCategoriesByIds(track?.categories, categoriesById);

export const getTrackImage = (track: Track | undefined, type?: string) =>
  getImageUrlWithType(track?.icons, type, 'site');

type ImageQuery = { readonly track: Track | undefined; readonly iconType?: string };

/** The picture of exactly that type, with no fallback. */
export function getTrackImageData(query: ImageQuery & { onlyUrl: true }): string;
/**
 * The overloads tie the return type to `onlyUrl`: with true the caller gets a string, otherwise a
 * record that may be undefined.
 */
export function getTrackImageData(query: ImageQuery & { onlyUrl?: false }): TypedImage | undefined;
export function getTrackImageData({ track, iconType = 'mobile', onlyUrl }: ImageQuery & { onlyUrl?: boolean }) {
  const image = findImageByType(track?.icons, iconType);
  // Without a matching picture, the caller who wants the URL gets an empty string, as the first
  // overload promises.
  return onlyUrl ? (image?.url ?? '') : image;
}

/** The title of the first of the lesson's tracks that is known. */
export const getLessonTrackTitle = (tracksById: ById<Track> | undefined, lesson: Lesson | undefined) =>
  lesson?._accessingTrackIds?.map((id) => tracksById?.[id]).find(Boolean)?.title;

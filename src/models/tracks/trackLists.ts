/*
 * Filters, orders and searches lists of tracks that are passed in, without reading the state.
 * `enabledTracks` builds the usual starting list, and the functions for names, categories and
 * search text can be applied to any list after it.
 */
import type { Category } from '#/models/categories/category';
import { getCategoryScope } from '#/models/categories/categoryTree';
import { EMPTY_LIST } from '#/models/helpers/collections';
import { sortByNumber, sortByText } from '#/models/helpers/comparators';
import { toTime } from '#/models/helpers/dates';
import { memo } from '#/models/helpers/memo';
import { normalizeText } from '#/models/helpers/search';
import type { Track, Tracks } from './track';

export const getNotDisabledTracks = memo((tracks: Tracks | undefined): Tracks | undefined =>
  tracks?.filter((track) => !track.disabled),
);

/** By rank; of two with one rank, the newer first. */
export const enabledTracks = memo((tracks: Tracks | undefined, withCatalog?: boolean): Tracks => {
  const enabled = getNotDisabledTracks(tracks)?.filter((track) => withCatalog || track.trackType !== 'catalog') ?? [];
  // Two sorts in a row: the date first, then the rank. The second must keep the order of equal
  // ranks for the newer track to lead; swapped, the date would decide before the rank.
  const newestFirst = sortByNumber(enabled, (track) => toTime(track.creationDate));
  // A missing or null rank counts as 0 and so comes before rank 1.
  return sortByNumber(newestFirst, (track) => track.rank ?? 0, 'ASC');
});

export const sortByName = memo((tracks: Tracks): Tracks => sortByText(tracks, (track) => track.title));

export const getTracksFromCategory = memo(
  (tracks: Tracks, category: Category | undefined, withChildren?: boolean): Tracks => {
    // No category means no restriction, whereas a track without categories is dropped as soon as
    // one is given.
    if (!category) return tracks;
    const ids = getCategoryScope(category, withChildren);
    return tracks.filter((track) => track.categories?.some((id) => ids.includes(id)));
  },
);

/** `searchText` must have been through `normalizeText`. */
export const matchSearchValue = (track: Track | undefined, searchText: string | undefined) =>
  !searchText || normalizeText(track?.title).includes(searchText);

export const selectTracksFromSearch = memo((tracks: Tracks | undefined, searchText: string | undefined): Tracks => {
  if (!tracks || !searchText) return tracks ?? EMPTY_LIST;
  // Normalised once for the whole list, since `matchSearchValue` normalises the title only.
  const search = normalizeText(searchText);
  return tracks.filter((track) => matchSearchValue(track, search));
});

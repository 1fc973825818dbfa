/*
 * Reads the sub-tracks of a track and puts them in display order; a track that is undefined or has
 * no list counts as having none.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { isFiniteNumber } from '#/models/helpers/numbers';
import type { Id } from '#/models/types';
import type { SubTrack, Track } from './track';

type SubTracks = readonly SubTrack[];

export const subTracks = (track: Track | undefined): SubTracks => track?.subTracks ?? EMPTY_LIST;

export const getSubTrack = (subTrackId: Id | undefined, track: Track | undefined) =>
  subTracks(track).find(({ _id }) => _id === subTrackId);

/**
 * Zero and negative ranks do not count as an order here, although the comparator below sorts by
 * them.
 */
export const subtracksHaveOrder = (list: SubTracks | undefined) =>
  list?.some(({ rank }) => isFiniteNumber(rank) && rank > 0) ?? false;

/**
 * Sorts a copy, because `sort` works in place and would reorder the track's own list.
 */
export const sortSubtracksByOrder = memo(
  (list: SubTracks | undefined): SubTracks => [...(list ?? [])].sort(subTracksSortAlgoByOrder),
);

/** The highest rank first, unlike tracks and lessons; then the unranked, by name. */
export function subTracksSortAlgoByOrder(a: Omit<SubTrack, '_id'> | undefined, b: Omit<SubTrack, '_id'> | undefined) {
  if (!a) return 1;
  if (!b) return -1;
  // An unranked entry counts as minus infinity and so follows any finite rank; two unranked ones
  // tie here and go on to the names.
  const rankA = isFiniteNumber(a.rank) ? a.rank : Number.NEGATIVE_INFINITY;
  const rankB = isFiniteNumber(b.rank) ? b.rank : Number.NEGATIVE_INFINITY;
  if (rankA !== rankB) return rankA > rankB ? -1 : 1;
  const nameA = a.name ?? '';
  const nameB = b.name ?? '';
  // Compares code units, so capitals come before small letters: 'B' precedes 'a'.
  return nameA === nameB ? 0 : nameA < nameB ? -1 : 1;
}

import { EMPTY_LIST } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { searchEqual } from '#/models/helpers/search';
import type { TrackStats } from './managedUser';

export const matchSearchValue = (track: TrackStats, search: string) => searchEqual(track.trackTitle, search);

/** `maxCount` bounds only what a search finds. */
export const selectTracksStatsFromSearch = memo(
  (tracks: readonly TrackStats[] | undefined, search: string, maxCount?: number): readonly TrackStats[] => {
    if (!tracks || !search) return tracks ?? EMPTY_LIST;
    return tracks.filter((track) => matchSearchValue(track, search)).slice(0, maxCount);
  },
);

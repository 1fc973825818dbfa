import type { Track } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { categoryIdOf } from './categories';
import { generateTracks } from './content/generated';
import { GROUP_IDS } from './groups';

export const TRACK_IDS = { customers: seedId('track:customers') };

export const SUB_TRACK_IDS = { basics: seedId('sub-track:basics'), further: seedId('sub-track:further') };

export const tracks = table((db) =>
  byId<Track>([
    {
      _id: TRACK_IDS.customers,
      title: 'Looking after our customers',
      rank: 1,
      categories: [categoryIdOf('customers')],
      _categoryIds: [categoryIdOf('customers')],
      subTracks: [
        { _id: SUB_TRACK_IDS.basics, name: 'The basics', rank: 2 },
        { _id: SUB_TRACK_IDS.further, name: 'Going further', rank: 1 },
      ],
      _recommendedUserGroupIds: [{ _userGroupIds: [GROUP_IDS.sales], startDate: daysAgo(10) }],
      creationDate: daysAgo(80),
      lastUpdate: daysAgo(10),
    },
    ...generateTracks(db.options.lessonCount),
  ]),
);

export type Playlist = {
  readonly track: Track;
  /** Every lesson that has ever been in it: a removal is a change that the next fetch must bring. */
  readonly lessons: Map<Id, { readonly isListed: boolean; readonly changedAt: IsoDate }>;
};

/** By user. A learner has none until their first favourite. */
export const favoritePlaylists = table(() => new Map<Id, Playlist>());

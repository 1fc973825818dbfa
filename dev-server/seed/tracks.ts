import type { Track } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { categoryIdOf } from './categories';
import { generateTracks } from './content/generated';
import { GROUP_IDS } from './groups';
import { picture } from './pictures';

export const TRACK_IDS = { customers: seedId('track:customers'), safety: seedId('track:safety') };

export const SUB_TRACK_IDS = {
  basics: seedId('sub-track:basics'),
  further: seedId('sub-track:further'),
  onScreen: seedId('sub-track:on-screen'),
  onSite: seedId('sub-track:on-site'),
};

/** A lesson's place in a track. Lessons of a sub-track come by ascending rank. */
export const placeIn = (track: keyof typeof TRACK_IDS, subTrack: keyof typeof SUB_TRACK_IDS, rank: number) => [
  { _trackId: TRACK_IDS[track], _subTrackId: SUB_TRACK_IDS[subTrack], rank },
];

export const tracks = table((db) =>
  byId<Track>([
    {
      _id: TRACK_IDS.customers,
      title: 'Looking after our customers',
      description: 'From the first question to the last complaint: how we listen, write and sell at Dornel.',
      icons: picture('tracks/customers'),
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
    {
      _id: TRACK_IDS.safety,
      title: 'Safe at work',
      description: 'Four short lessons that protect your accounts, your back and the people around you.',
      icons: picture('tracks/safety'),
      rank: 2,
      categories: [categoryIdOf('safety')],
      _categoryIds: [categoryIdOf('safety')],
      subTracks: [
        { _id: SUB_TRACK_IDS.onScreen, name: 'On screen', rank: 2 },
        { _id: SUB_TRACK_IDS.onSite, name: 'On site', rank: 1 },
      ],
      _recommendedUserGroupIds: [{ _userGroupIds: [GROUP_IDS.everyone], startDate: daysAgo(6), endDate: daysAgo(-24) }],
      creationDate: daysAgo(60),
      lastUpdate: daysAgo(6),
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

import type { Track } from '#/models/tracks/track';
import type { Id, IsoDate } from '#/models/types';
import type { Database } from '../kit/database';
import { byId, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { categoryIdOf } from './categories';
import { generateTracks } from './content/generated';
import { GROUP_IDS } from './groups';
import { picture } from './pictures';
import { userIdOf } from './users';

export const TRACK_IDS = {
  customers: seedId('track:customers'),
  safety: seedId('track:safety'),
  firstWeek: seedId('track:first-week'),
};

/** What the posters of tracks say. */
export const TRACK_CODES = new Map([['SAFETY', TRACK_IDS.safety]]);

const SUB_TRACK_IDS = {
  basics: seedId('sub-track:basics'),
  further: seedId('sub-track:further'),
  onScreen: seedId('sub-track:on-screen'),
  onSite: seedId('sub-track:on-site'),
};

/** A lesson's place in a track. Lessons of a sub-track come by ascending rank. */
export const placeIn = (track: keyof typeof TRACK_IDS, subTrack: keyof typeof SUB_TRACK_IDS, rank: number) => [
  { _trackId: TRACK_IDS[track], _subTrackId: SUB_TRACK_IDS[subTrack], rank },
];

/** A lesson's place in a track that has no sub-tracks. */
export const rankIn = (track: keyof typeof TRACK_IDS, rank: number) => [{ _trackId: TRACK_IDS[track], rank }];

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
    {
      _id: TRACK_IDS.firstWeek,
      title: 'Your first week',
      description: 'Who we are, and what we make: what everybody at Dornel should be able to tell a friend.',
      icons: picture('lessons/welcome'),
      rank: 3,
      categories: [categoryIdOf('company')],
      _categoryIds: [categoryIdOf('company')],
      _recommendedUserGroupIds: [{ _userGroupIds: [GROUP_IDS.everyone], startDate: daysAgo(3), endDate: daysAgo(-30) }],
      creationDate: daysAgo(40),
      lastUpdate: daysAgo(12),
    },
    ...generateTracks(db.options),
  ]),
);

/** She has just arrived: her first week is an introduction that she must follow before anything else. */
export const NEWCOMER_ID = userIdOf('margaux');

export const tracksOf = (db: Database, userId: Id) =>
  [...tracks(db).values()].map(
    (track): Track =>
      userId === NEWCOMER_ID && track._id === TRACK_IDS.firstWeek
        ? { ...track, trackType: 'introduction-compulsory' }
        : track,
  );

export type Playlist = {
  readonly track: Track;
  /** Every lesson that has ever been in it: a removal is a change that the next fetch must bring. */
  readonly lessons: Map<Id, { readonly isListed: boolean; readonly changedAt: IsoDate }>;
};

/** By user. A learner has none until their first favourite. */
export const favoritePlaylists = table(() => new Map<Id, Playlist>());

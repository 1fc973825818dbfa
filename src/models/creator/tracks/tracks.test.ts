import { type Collection, indexBy, toList } from '#/models/helpers/collections';
import { stateWith } from '#test/creator/backOffice';
import type { CreatorTrack } from './creatorTrack';
import {
  getCatalogTrack,
  getTracksFromCategory,
  getTrackUpdatesForLesson,
  sortTrackGroupComparator,
} from './trackLists';
import { enabledTracks, hasSuggestion, visibleTracks } from './trackSelectors';
import { getTrackStatsDataTableData, type TrackStats } from './trackStatsTable';
import { getTracksDataTableData } from './tracksTable';

const TRACKS: CreatorTrack[] = [
  { _id: 'nine', title: '9 rules', creatorGroup: { _id: 'sales', name: 'Sales' }, _categoryIds: ['fire'] },
  { _id: 'ten', title: '10 tips', title_i18n: [{ lang: 'fr', value: '10 astuces' }], disabled: true },
  { _id: 'theirs', title: 'Sales', trackType: 'catalog', _creatorGroupId: 'sales' },
  { _id: 'ours', title: 'all', trackType: 'catalog' },
  { _id: 'welcome', title: 'Welcome', trackType: 'introduction-compulsory' },
];
const memberTracks = { tracks: indexBy(TRACKS, '_id') };
const lessons = { one: { _id: 'one', _accessingTrackIds: ['nine'] }, two: { _id: 'two', _accessingTrackIds: ['ten'] } };

const ids = (records: Collection<{ _id: string }>) =>
  toList(records)
    .map(({ _id }) => _id)
    .join(' ');

it('shows catalogues to administrators only, and the introduction to nobody', () => {
  expect(ids(enabledTracks(stateWith({ memberTracks })))).toBe('nine');
  expect(ids(visibleTracks(stateWith({ memberTracks, memberUserProfile: { profile: { role: 'admin' } } })))).toBe(
    'nine ten theirs ours',
  );
  expect([getCatalogTrack(TRACKS)?._id, getCatalogTrack(TRACKS, { _id: 'sales' })?._id]).toEqual(['ours', 'theirs']);
});

it('finds the tracks with a waiting suggestion, and those of a category’s children', () => {
  const suggestions = [
    { _lessonId: 'one', status: 'accepted' },
    { _lessonId: 'two', status: 'pending' },
  ];
  const categories = [{ _id: 'safety' }, { _id: 'fire', _parentIds: ['safety'] }];

  expect(ids(hasSuggestion(stateWith({ memberLesson: { lessons }, memberSuggestions: { suggestions } }), TRACKS))).toBe(
    'ten',
  );
  expect(ids(getTracksFromCategory(TRACKS, categories[0], categories, true))).toBe('nine');
  expect(ids(getTracksFromCategory(TRACKS, categories[0], categories, false))).toBe('');
});

it('says what a lesson’s new choice of tracks changes, among the known ones', () => {
  const places = [
    { _trackId: 'nine', _subTrackId: 'a', rank: 1 },
    { _trackId: 'ten', _subTrackId: 'a' },
  ];
  const lesson = { _id: 'one', _accessingTrackIds: ['nine', 'ten', 'hidden'], _trackOrganization: places };
  const moved = { _trackId: 'ten', _subTrackId: 'b' };
  const edited = { ...lesson, _trackOrganization: [{ _trackId: 'nine', rank: 1 }, moved, { _trackId: 'unknown' }] };

  expect(getTrackUpdatesForLesson(TRACKS, lesson, ['unknown', 'ours', 'ten'], edited)).toEqual({
    trackIdsToAdd: ['ours'],
    trackIdsToRemove: ['nine'],
    modifiedTrackOrgs: [moved],
  });
});

it('sorts "default" last', () => {
  expect(['b', ' Default ', 'Zoo', 'A'].sort(sortTrackGroupComparator)).toEqual(['A', 'b', 'Zoo', ' Default ']);
});

it.each([
  ['', undefined, 'enabled', ['9 rules|Sales|1', 'all|-|0', 'Sales|-|0', 'Welcome|-|0']],
  ['', 'none', 'disabled', ['10 astuces|-|1']],
  ['U', undefined, undefined, ['10 astuces|-|1', '9 rules|Sales|1']],
  ['', 'sales', undefined, ['9 rules|Sales|1']],
])(
  'makes the table of tracks for the text "%s", the department %s and the status %s',
  (text, department, status, expected) => {
    const rows = getTracksDataTableData(TRACKS, text, department, status, lessons, undefined, 'title', 1, 'fr');
    expect(rows.map((row) => `${row.title}|${row.department}|${row.onlineCapsulesNumber}`)).toEqual(expected);
  },
);

it('makes the table of a track’s users, and sorts its figures as numbers', () => {
  const stats = (email: string, lessonIds: string, nbDistinctLessonsSucceeded: number): TrackStats => ({
    _id: { user: { _id: email, email } },
    lessons: [...lessonIds].map((_id) => ({ _id, title: _id === 'c' ? '' : _id })),
    nbDistinctLessonsSucceeded,
    nbDistinctLessonsAchieved: 3,
    nbLessonsInTrack: 10,
  });
  const all = [
    stats('ann@acme', 'a', 1),
    stats('bob@acme', 'abaac', 2),
    stats('cy@acme', '', 0),
    stats('dan@else', 'a', 0),
  ];
  const users = { 'ann@acme': { _id: 'ann@acme', alias: 'Annie' } };

  expect(getTrackStatsDataTableData(all, ' ACME', users, 'trackSuccess', 1)).toMatchObject([
    { email: 'Cy', lessons: '-', trackSuccess: '0%' },
    { email: 'Bob', lessons: 'a, b, ?', trackSuccess: '66.67%', trackProgress: '3 / 10' },
    { email: 'Annie', lessons: 'a', trackSuccess: '100%' },
  ]);
});

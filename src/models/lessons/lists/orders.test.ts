/*
 * Checks the orders in which lessons are sorted and how the page of a track groups them by
 * sub-track. `placed` gives a lesson a place and a rank within `track`, apart from the rank of its
 * own. Results are compared mainly by title, and the inputs are mostly listed out of the expected
 * order, so that a sort that does nothing would fail.
 */
import { aLesson, aTrack, idOf, idsOf, names } from '#test/catalogueFixtures';
import type { Lesson } from '../lesson';
import {
  sortByRank,
  sortLessonsByRank,
  sortLessonsBySharedSimilaritiesWithOtherLesson,
  sortLessonsByTitle,
} from './orders';
import { getSortedLessonsArrayGroupBySubtracks, lessonsWithSubTrack } from './subTrackGroups';

/**
 * Both sub-tracks have the same name, so only their ids tell them apart. The one with rank 2 is
 * expected ahead of the one with rank 1.
 */
const track = aTrack('track', {
  subTracks: [
    { _id: idOf('later'), name: 'Practice', rank: 1 },
    { _id: idOf('sooner'), name: 'Practice', rank: 2 },
  ],
});

/**
 * Without `subTrack` the lesson is in the track but in none of its sub-tracks. `fields` is spread
 * last, so it can replace the placement too.
 */
const placed = (title: string, subTrack: string | undefined, rank?: number, fields?: Partial<Lesson>) =>
  aLesson(title, {
    _trackOrganization: [{ _trackId: track._id, _subTrackId: subTrack && idOf(subTrack), rank }],
    ...fields,
  });

test('titles are ordered in the learner’s language, whatever their case and accents', () => {
  // Only 'zoo' has a French title, and 'Animaux' moves it to the front; the others fall back on
  // their own. Compared by character codes, 'Été' would come after 'zoo'.
  const lessons = [
    aLesson('zoo', { title_i18n: [{ lang: 'fr', value: 'Animaux' }] }),
    aLesson('Été'),
    aLesson(' beta'),
  ];

  expect(names(sortLessonsByTitle(lessons, 'en'))).toEqual([' beta', 'Été', 'zoo']);
  expect(names(sortLessonsByTitle(lessons, 'fr'))).toEqual(['zoo', ' beta', 'Été']);
  // None of these has a rank, so the title decides, here from Z to A.
  expect(names(sortLessonsByRank(lessons, undefined, 'en'))).toEqual(['zoo', 'Été', ' beta']);
});

test('in a track the unranked come first, and a lesson’s own rank stands in for a missing one', () => {
  // A rank of 0 is a rank: if it were taken for a missing one, the lesson's own 9 would put 'rank
  // 0' last. 'own rank' lands between 1 and 3 with its own 2.
  const lessons = [
    placed('third', undefined, 3),
    placed('own rank', undefined, undefined, { rank: 2 }),
    placed('rank 0', undefined, 0, { rank: 9 }),
    placed('first', undefined, 1),
    aLesson('unranked'),
  ];
  expect(names(sortLessonsByRank(lessons, track, 'en'))).toEqual(['unranked', 'rank 0', 'first', 'own rank', 'third']);
});

test('by their own rank, the unranked come first and the newest of them at the top', () => {
  const lessons = [
    aLesson('ranked', { rank: 3 }),
    aLesson('old', { lastUpdate: '2020' }),
    aLesson('new', { lastUpdate: '2021' }),
  ];
  expect(names(lessons.sort(sortByRank))).toEqual(['new', 'old', 'ranked']);
});

test('a shared track makes lessons more similar than any number of shared categories', () => {
  // Two shared categories stand against a single shared track.
  const reference = aLesson('reference', { _accessingTrackIds: idsOf('t'), categories: idsOf('c', 'd') });
  const lessons = [
    aLesson('nothing'),
    aLesson('categories', { categories: idsOf('c', 'd') }),
    aLesson('track', { _accessingTrackIds: idsOf('t') }),
  ];
  expect(names(sortLessonsBySharedSimilaritiesWithOtherLesson(lessons, reference))).toEqual([
    'track',
    'categories',
    'nothing',
  ]);
});

describe('the page of a track', () => {
  const lessons = [
    placed('loose', undefined, 1),
    placed('c', 'later', 1),
    placed('b', 'sooner', 2, { lessonAchieved: true }),
    placed('a', 'sooner', 1),
  ];

  test('gives each sub-track its header and its counts, also two of one name', () => {
    // The counts are read only from the row that opens a sub-track. 'b' is achieved, so the header
    // on 'a' says "1 of 2", while 'loose' has no sub-track and gets no marks.
    const rows = lessonsWithSubTrack(lessons, track, 'en').map((lesson) => [
      lesson.title,
      lesson.nbInTrack,
      lesson.firstOfTrack && `${lesson.nbCompletedInTrack} of ${lesson.nbTotalInTrack}`,
      lesson.lastOfTrack,
    ]);
    expect(rows).toEqual([
      ['a', 1, '1 of 2', undefined],
      ['b', 2, undefined, true],
      ['c', 1, '0 of 1', true],
      ['loose', undefined, undefined, undefined],
    ]);
  });

  test('groups a lesson under each of its sub-tracks, and those without one last', () => {
    // 'later' is named twice, yet the lesson may appear in that group only once. Rank 3 puts it
    // behind the others in both groups.
    const places = ['later', 'sooner', 'later'].map((subTrack) => ({
      _trackId: track._id,
      _subTrackId: idOf(subTrack),
      rank: 3,
    }));
    const twice = aLesson('twice', { _trackOrganization: places });
    const groups = getSortedLessonsArrayGroupBySubtracks([...lessons, twice], track, 'en');
    expect(groups.map((group) => [group.subTrackId, names(group.lessons)])).toEqual([
      [idOf('sooner'), ['a', 'b', 'twice']],
      [idOf('later'), ['c', 'twice']],
      [undefined, ['loose']],
    ]);
  });
});

/*
 * Tests the filtered track lists, the order of sub-tracks and the display of the introduction on
 * small states made from fixtures. The tracks and lessons stay the same throughout, and the
 * progress records given to `stateAfter` make the difference between cases.
 */
import type { Filters } from '#/models/app-context/filters';
import { withChildLinks } from '#/models/categories/withChildLinks';
import {
  aCategory,
  aLesson,
  aTrack,
  byId,
  fromServer,
  holding,
  idOf,
  idsOf,
  names,
  progressIn,
  stateWith,
} from '#test/catalogueFixtures';
import { shouldShowIntroductionTrack } from './introduction';
import { sortSubtracksByOrder } from './subTracks';
import { getAllFilteredTracks } from './trackContent';

/**
 * The first three tracks can be listed; the last three must stay out for being disabled, a
 * catalogue or an introduction. The nulls on 'younger' check that an empty field from the server
 * is treated like a missing one.
 */
const tracks = [
  aTrack('ranked', { rank: 1, categories: idsOf('child') }),
  aTrack('older', { creationDate: '2020-01-01' }),
  aTrack('younger', { creationDate: '2021-01-01', ...fromServer<object>({ rank: null, categories: null }) }),
  aTrack('disabled', { disabled: true }),
  aTrack('catalogue', { trackType: 'catalog' }),
  aTrack('introduction', { trackType: 'introduction-compulsory' }),
];
/**
 * Lessons name their tracks, so each track needs one of its own to count as having content.
 */
const lessons = tracks.map(({ _id, title }) => aLesson(title!, { _accessingTrackIds: [_id] }));

/**
 * The track 'empty' leads to a hidden lesson alone and must never be listed. Only the child
 * category is set on a track, so that filtering by 'root' shows whether children are searched.
 */
const stateAfter = (...records: ReturnType<typeof progressIn>[]) =>
  stateWith({
    ...holding([...lessons, aLesson('hidden', { visibilityMode: 'lms', _accessingTrackIds: idsOf('empty') })], records),
    tracks: { tracks: byId(...tracks, aTrack('empty')) },
    categories: { categories: withChildLinks(byId(aCategory('root'), aCategory('child', 'root'))) },
  });

// Without filters, 'younger' and 'older' count as rank 0 and come newest first, ahead of 'ranked'
// with 1. As soon as there is a filter the order is by title, hence 'older', 'ranked', 'younger'.
test.each<[Filters, string[]]>([
  [{}, ['younger', 'older', 'ranked']],
  [{ social: 'top-rated' }, ['older', 'ranked', 'younger']],
  [{ social: 'active' }, ['older']],
  [{ social: 'achieved' }, ['younger']],
  [{ social: 'favorite' }, []],
  [{ categoryId: idOf('root') }, ['ranked']],
])('the filters %j list the tracks %j', (filters, titles) => {
  const base = stateAfter(progressIn('older'), progressIn('younger', { achieved: 100 }));
  const state = stateWith({ appContextNatif: { filters: { catalog: filters } } }, base);
  expect(names(getAllFilteredTracks(state, 'catalog'))).toEqual(titles);
});

test('sub-tracks go from the highest rank down, then by name', () => {
  const subTrack = (name: string, rank?: number) => ({ _id: idOf(name), name, rank });
  // Ranks 3 and 1 lead; 'B' and 'A' have none and follow by name.
  const sorted = sortSubtracksByOrder([subTrack('B'), subTrack('one', 1), subTrack('A'), subTrack('three', 3)]);
  expect(names(sorted)).toEqual(['three', 'one', 'A', 'B']);
});

test('the introduction is shown until it is finished or something else is begun', () => {
  expect(shouldShowIntroductionTrack(stateAfter(progressIn('introduction')))).toBe(true);
  expect(shouldShowIntroductionTrack(stateAfter(progressIn('introduction', { achieved: 100 })))).toBe(false);
  expect(shouldShowIntroductionTrack(stateAfter(progressIn('older')))).toBe(false);
  expect(shouldShowIntroductionTrack(stateWith({}))).toBe(false);
});

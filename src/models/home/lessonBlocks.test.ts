import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { aLesson, aTrack, byId, holding, idsOf, names, progressIn, stateWith } from '#test/catalogueFixtures';
import { continueWith, withDesign } from '#test/stateAfter';
import {
  getBlockFilter,
  getCarouselSlides,
  getLessonsAvailableTabs,
  getMyLessonsAvailableTabs,
  getStandaloneLessons,
} from './lessonBlocks';

const LESSONS = [
  aLesson('featured', { featuredDate: '2999-01-01T00:00:00Z', metrics: { view: 1 } }),
  aLesson('started', { metrics: { view: 4 } }),
  aLesson('liked', { _accessingTrackIds: idsOf('favorites'), metrics: { view: 3 } }),
  aLesson('in a track', { onlyAvailableInTracks: true, metrics: { view: 2 } }),
];

const newcomer = stateWith(holding(LESSONS));
const regular = stateWith({
  ...holding(LESSONS, [progressIn('started')]),
  tracksPlaylist: { tracks: byId(aTrack('favorites', { trackType: 'favorite-playlist' })) },
});

const slidesOf = (state: typeof newcomer, blocks: string[]) =>
  getCarouselSlides(state, getAllAvailableLessons(state), blocks).map(({ type, items }) => [type, names(items)]);

test('slides keep their own order, and hold three lessons at most', () => {
  expect(
    slidesOf(regular, ['favorite-lessons', 'ongoing-lessons', 'lesson-most-view', 'lesson-featured', 'new']),
  ).toEqual([
    ['lesson-featured', ['featured']],
    ['lesson-most-view', ['started', 'liked', 'in a track']],
    ['ongoing-lessons', ['started']],
    ['favorite-lessons', ['liked']],
  ]);
});

test("the learner's own blocks come with their first lesson", () => {
  expect(slidesOf(newcomer, ['incoming-sessions', 'ongoing-lessons', 'favorite-lessons'])).toEqual([]);
  expect(getMyLessonsAvailableTabs(newcomer)).toEqual([]);
  expect(getMyLessonsAvailableTabs(regular)).toEqual(['ongoing-lessons', 'favorite-lessons']);
});

test.each([
  ['a featured lesson', LESSONS, ['lesson-featured', 'lesson-most-view', 'lesson-best-rating']],
  ['no featured lesson', LESSONS.slice(1), ['lesson-most-view', 'lesson-best-rating']],
  ['no lesson', [], undefined],
])("the organisation's tabs with %s", (_, lessons, tabs) => {
  const blocList = ['lesson-best-rating', 'lesson-featured', 'lesson-most-view'];
  const design = withDesign({ homeConfig: { lessonCarousel: { active: true, blocList } } });
  expect(getLessonsAvailableTabs(continueWith(stateWith(holding(lessons)), design))).toEqual(tabs);
});

test('a lesson that belongs to its track is not offered by itself', () => {
  expect(names(getStandaloneLessons(newcomer))).toEqual(['featured', 'started', 'liked']);
});

test('the sessions to come open their own list, not the one that was opened last', () => {
  expect(getBlockFilter('incoming-sessions')).toBe('incoming-sessions');
});

/*
 * Checks the carousel lists, the featured block, the tabs and the choice of the next challenge
 * lesson, comparing mostly by title. Dates are relative to the present through `daysAgo`, where a
 * negative number lies in the future. The last tests put lessons and progress records into a store
 * state, because the selectors they call read both from there.
 */
import { getNextChallengeLesson } from '#/models/challenge/selectors';
import { daysAgo } from '#dev-server/kit/time';
import { aLesson, byId, fromServer, holding, idOf, idsOf, names, progressIn, stateWith } from '#test/catalogueFixtures';
import { getOrderedLessonCarouselTabs } from './carousels';
import { featuredLessons, getFeaturedLessons, sortedFeaturedLessons } from './featuredLessons';
import { getNextAvailableLesson, getSimilarLessons, getSortedOngoingLessons } from './learnerLessons';
import { getMostViewedLessons, getTopRatedLessons } from './popularLessons';

test('many good ratings outrank a single perfect one, and fresh counts the lesson’s own', () => {
  const lessons = [
    aLesson('unrated'),
    aLesson('once', { metrics: { score: 5, ratings: 1, view: 7 } }),
    aLesson('often', { metrics: { score: 4.5, ratings: 40, view: 9 } }),
  ];
  // With 50 ratings 'once' is expected to pass 'often', in spite of the score of 0 given here. Its
  // 10 views beat the 9 of 'often', which the lesson's own 7 would not.
  const activities = byId({ _id: idOf('once'), score: 0, ratings: 50, view: 10 });

  expect(names(getTopRatedLessons(lessons, {}))).toEqual(['often', 'once', 'unrated']);
  expect(names(getTopRatedLessons(lessons, activities, 2))).toEqual(['once', 'often']);
  expect(names(getMostViewedLessons(lessons, activities))).toEqual(['once', 'often', 'unrated']);
});

test('lessons that nobody has rated keep their order', () => {
  // `metrics: null` has to count like no metrics at all. The titles run backwards, so that a tie
  // broken by title would show.
  const lessons = [aLesson('b', fromServer({ metrics: null })), aLesson('a')];
  expect(names(getTopRatedLessons(lessons, undefined))).toEqual(['b', 'a']);
});

test('a lesson is featured until its date or until it is completed', () => {
  // 'done' has as late a date as 'long', so only its progress can keep it out, even though
  // `achieved` arrives as a string.
  const lessons = [
    aLesson('past', { featuredDate: daysAgo(1) }),
    aLesson('soon over', { featuredDate: daysAgo(-1) }),
    aLesson('long', { featuredDate: daysAgo(-9) }),
    aLesson('done', { featuredDate: daysAgo(-9), lessonActive: progressIn('done', fromServer({ achieved: '100' })) }),
  ];
  expect(names(getFeaturedLessons(lessons))).toEqual(['long', 'soon over']);

  // The same array is asked for again with the clock two days ahead, when 'soon over' has run out.
  // `getFeaturedLessons` hands the current minute to its memoised selector; without that argument
  // the earlier result would come back.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(daysAgo(-2)));
  expect(names(getFeaturedLessons(lessons))).toEqual(['long']);
  // The tests below compare `daysAgo` dates with the clock again, so the mock must not outlive
  // this one.
  clock.mockRestore();
});

test('the featured block is filled with achieved lessons only when there are hardly any others', () => {
  const toDo = [aLesson('plain', { lastUpdate: daysAgo(1) }), aLesson('featured', { featuredDate: daysAgo(-1) })];
  const achieved = ['w', 'x', 'y', 'z'].map((title) => aLesson(title, { lessonAchieved: true }));

  // Two lessons are fewer than `FEW_LESSONS`, so achieved ones take the three places left of five,
  // and 'z' finds none.
  expect(names(sortedFeaturedLessons(featuredLessons(toDo, achieved)))).toEqual(['featured', 'plain', 'w', 'x', 'y']);
  // With a third lesson the limit is reached: the achieved ones stay out, even though the block
  // has free places.
  expect(featuredLessons([...toDo, aLesson('third')], achieved)).toHaveLength(3);
});

test('ongoing lessons start with the last one worked on', () => {
  const begun = (title: string, lastDate?: string, achieved = 10) =>
    aLesson(title, { lessonActive: progressIn(title, { lastDate, achieved }) });
  const lessons = [
    begun('undated'),
    begun('old', daysAgo(9)),
    begun('done', daysAgo(0), 100),
    begun('new', daysAgo(1)),
    aLesson('untouched'),
  ];
  // 'done' has the latest date, but at 100 it is no longer ongoing, and 'untouched' has no
  // progress at all.
  expect(names(getSortedOngoingLessons(lessons))).toEqual(['new', 'old', 'undated']);
});

test('tabs are offered only for what there is, the featured first', () => {
  // Given in the reverse of the expected order, so that leaving them unsorted would fail.
  const blocks = ['ongoing-lessons', 'lesson-most-view', 'lesson-featured'];

  expect(getOrderedLessonCarouselTabs([], blocks)).toEqual([]);
  // Any lesson is enough for the tab of ongoing lessons, begun or not; only the featured tab looks
  // at the lessons themselves.
  expect(getOrderedLessonCarouselTabs([aLesson('a')], blocks)).toEqual(['lesson-most-view', 'ongoing-lessons']);
  expect(getOrderedLessonCarouselTabs([aLesson('a', { featuredDate: daysAgo(-1) })], blocks)).toEqual(
    [...blocks].reverse(),
  );
});

test('a challenge goes on from Z to A, with a lesson that is neither this one, nor achieved, nor a battle', () => {
  const lessons = [
    aLesson('a', { rank: 1 }),
    aLesson('b', { rank: 2 }),
    aLesson('c'),
    aLesson('d', { playMode: 'battle' }),
    aLesson('e', { lessonAchieved: true }),
  ];
  // From Z to A, 'e' is achieved, 'd' is a battle and 'c' is the current lesson, which leaves 'b'.
  // Its rank of 2 does not put it behind 'a' with 1.
  expect(getNextAvailableLesson(lessons, aLesson('c'), 'en')?.title).toBe('b');
});

test('a challenge leads only to what can be started at once, a similar lesson may be locked', () => {
  const tomorrow = { startDate: daysAgo(-1) };
  // No progress is recorded for 'open', so the lesson that waits for it stays locked.
  const unfinished = { completion: { capsules: [{ _id: idOf('open') }] } };
  const lessons = [
    aLesson('this'),
    aLesson('open'),
    aLesson('done'),
    aLesson('hidden', { visibilityMode: 'code' }),
    aLesson('by code', { activationMode: 'code' }),
    aLesson('begun by code', { activationMode: 'code' }),
    aLesson('by date', { activationMode: 'date', activationCondition: tomorrow }),
    aLesson('by another', { activationMode: 'completion', activationCondition: unfinished }),
    aLesson('in a live session', { activationMode: 'live' }),
    aLesson('with dates to choose from', { registrationMode: 'session' }),
  ];
  const records = [progressIn('done', { achieved: 100 }), progressIn('begun by code')];
  // 'this' and 'open' are not put into the store. Of those that are, 'done' is achieved and
  // 'hidden' is not to be seen, so the visible ones start at index 4.
  const state = stateWith(holding(lessons.slice(2), records));
  const visible = new Set(names(lessons.slice(4)));
  // Compared as sets, because the order among them is not the point here. The limit of 9 is above
  // the six expected, so it cuts nothing off.
  expect(new Set(names(getSimilarLessons(state, lessons[0], 9)))).toEqual(visible);

  // Its progress record is what sets 'begun by code' apart from 'by code', which is still locked.
  // Once it is the current lesson, nothing else can be started.
  const first = getNextChallengeLesson(state);
  expect([first?.title, getNextChallengeLesson(state, first)]).toEqual(['begun by code', undefined]);
});

test('a challenge passes over refused chapters, unless the lesson carries them itself', () => {
  const lessons = [aLesson('c'), aLesson('b', { chapters: [{ _id: 'page' }] }), aLesson('a')];
  const state = stateWith(holding(lessons));
  // 'c' would come first but is refused. 'b' is refused as well, yet brings its own `chapters`, so
  // it is taken before 'a'.
  expect(getNextChallengeLesson(state, undefined, idsOf('c', 'b'))?.title).toBe('b');
});

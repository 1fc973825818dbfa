/*
 * Runs the screen filters and the text search over one small catalogue in which the lessons differ
 * in visibility, category, type and progress. Each filter case lays its own filters over the
 * shared `base` state and compares titles, order included.
 */
import type { Filters } from '#/models/app-context/filters';
import { withChildLinks } from '#/models/categories/withChildLinks';
import { daysAgo } from '#dev-server/kit/time';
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
import { getAllFilteredLessons, getCreationLiveLessons } from './screenFilters';
import { filterLessonByCategoriesAndTextSearch } from './textSearch';

/**
 * Fields that are null instead of absent. `workshop` and `untitled` carry them, so the filters and
 * the search have to cope with null.
 */
const NULLS = fromServer<object>({
  categories: null,
  metrics: null,
  mediaTags: null,
  _accessingTrackIds: null,
  title_i18n: null,
});

/**
 * `hidden` is featured just like `root`, so the featured case also proves that hidden lessons are
 * left out.
 */
const lessons = [
  aLesson('root', {
    categories: idsOf('root'),
    type: 'onsite',
    featuredDate: daysAgo(-1),
    disableLiveCreationInApp: true,
  }),
  aLesson('child', { categories: idsOf('child'), mediaTags: ['video'], _accessingTrackIds: idsOf('favourites') }),
  aLesson('track only', { categories: idsOf('child'), onlyAvailableInTracks: true, metrics: { view: 5 } }),
  aLesson('hidden', { visibilityMode: 'lms', featuredDate: daysAgo(-1) }),
  aLesson('live', { visibilityMode: 'live' }),
  aLesson('workshop', { registrationMode: 'session', ...NULLS }),
];

/**
 * It has no end date here, so `workshop` counts as incoming in the cases built on `base`.
 */
const registration = { _id: idOf('session'), _lessonId: idOf('workshop'), registrations: [{ _userId: idOf('me') }] };

const base = stateWith({
  ...holding(lessons, [progressIn('child'), progressIn('hidden', { achieved: 100 })]),
  categories: { categories: withChildLinks(byId(aCategory('root'), aCategory('child', 'root'))) },
  tracksPlaylist: { tracks: byId(aTrack('favourites', { trackType: 'favorite-playlist' })) },
  lessonSession: { registeredSessions: byId(registration) },
  userProfile: { _id: idOf('me') },
});

// `track only` belongs to the child category, yet drops out once a known category is chosen. Among
// the most viewed it leads with 5 views; the other three tie and stay in title order.
test.each<[Filters, string[]]>([
  [{}, ['child', 'root', 'track only', 'workshop']],
  [{ categoryId: idOf('deleted'), social: null, types: null }, ['child', 'root', 'track only', 'workshop']],
  [{ categoryId: idOf('root') }, ['child', 'root']],
  [{ categoryId: idOf('root'), subCategoryId: idOf('child') }, ['child']],
  [{ types: ['onsite', 'live'] }, ['root']],
  [{ mediaTags: ['video'] }, ['child']],
  [{ social: 'active' }, ['child']],
  [{ social: 'achieved' }, ['hidden']],
  [{ social: 'featured' }, ['root']],
  [{ social: 'favorite' }, ['child']],
  [{ social: 'incoming-sessions' }, ['workshop']],
  [{ social: 'most-viewed' }, ['track only', 'child', 'root', 'workshop']],
])('the filters %j list %j', (filters, titles) => {
  const state = stateWith({ appContextNatif: { filters: { 'lesson-list': filters } } }, base);

  expect(names(getAllFilteredLessons(state, 'lesson-list'))).toEqual(titles);
  // A copied root state with the same slices must give the very same array, so the result has to
  // depend on the slices and not on the root object.
  expect(getAllFilteredLessons({ ...state }, 'lesson-list')).toBe(getAllFilteredLessons(state, 'lesson-list'));
});

test('a session that has ended is no longer incoming', () => {
  // Only the end date, a day ago, sets this registration apart from the one in `base`.
  const state = stateWith(
    {
      appContextNatif: { filters: { 'lesson-list': { social: 'incoming-sessions' } } },
      lessonSession: { registeredSessions: byId({ ...registration, endDate: daysAgo(1) }) },
    },
    base,
  );
  expect(getAllFilteredLessons(state, 'lesson-list')).toEqual([]);
});

test('a live session can be made of live lessons too, unless the lesson forbids it', () => {
  // `root` is missing because it forbids live creation, and `hidden` because it is visible in
  // neither way.
  expect(names(getCreationLiveLessons(base, 'live-session-creation'))).toEqual([
    'child',
    'live',
    'track only',
    'workshop',
  ]);
});

test.each([
  ['  FIRST   aid ', ['First aid', undefined]],
  ['secours', ['First aid']],
  ['fire', []],
])('the search "%s" finds %j', (search, titles) => {
  // The second lesson has no `title`, so it can only be found through `lessonTitle`, and its name
  // reads as undefined in the result. "secours" occurs only in the French title of the first.
  const searched = [
    aLesson('First aid', { title_i18n: [{ lang: 'fr', value: 'Premiers secours' }] }),
    aLesson('untitled', { ...NULLS, title: undefined, lessonTitle: 'More first aid' }),
  ];
  expect(names(filterLessonByCategoriesAndTextSearch(searched, search))).toEqual(titles);
});

/*
 * Runs the merged lesson selectors on small states built from fixtures. The tests cover which
 * slice and which progress record win, when chapters are attached, and what visibility hides.
 * Others compare with `toBe`, because the memoized selectors must hand back the same objects as
 * long as their inputs are unchanged.
 */
import { aLesson, byId, byLesson, holding, idOf, names, progressIn, stateWith } from '#test/catalogueFixtures';
import {
  getAllAvailableLessons,
  getAllExternalAndPrivateLessons,
  getAllLessons,
  getLessonFromId,
  getLessonFromIdIncludingHidden,
  lessonFromSession,
} from './mergedLessons';

// Restores the real clock even when an assertion has failed, so that no later test runs in 2030.
afterEach(() => jest.useRealTimers());

test('a lesson of several slices is listed once', () => {
  const from = (summary: string) => byId(aLesson('a', { summary }));
  const state = stateWith({
    lessonsCatalog: { lessons: from('catalogue') },
    lessonsExternal: { lessons: from('external') },
    lessonsPrivate: { lessonsPrivate: from('private') },
  });

  expect(getAllLessons(state)).toMatchObject([{ summary: 'private' }]);
  expect(getLessonFromId(state, idOf('a'))?.summary).toBe('private');
  // This list merges the external slice last, so the same id gives the external record here and
  // the private one above.
  expect(getAllExternalAndPrivateLessons(state)).toMatchObject([{ summary: 'external' }]);
});

test('lists attach chapters only with progress, a single lesson always; the unsent copy wins', () => {
  const chapters = [{ _id: idOf('chapter'), index: 1 }];
  const state = stateWith({
    ...holding([aLesson('done'), aLesson('new')]),
    lessonsActive: {
      lessonsActive: byLesson(progressIn('done')),
      lessonsActiveTemp: byLesson(progressIn('done', { achieved: 100 })),
    },
    lessonsChapters: { chapters: { [idOf('done')]: chapters, [idOf('new')]: chapters } },
  });
  const [done, untouched] = getAllLessons(state);

  // `lessonAchieved` needs an `achieved` of exactly 100, which the unsent copy supplies.
  expect(done).toMatchObject({ chapters, lessonAchieved: true, lessonActive: { answers: [], entryQuizzAnswers: [] } });
  // Without a progress record the list keeps the stored lesson as it is, with no chapters.
  expect(untouched).toEqual(aLesson('new'));
  expect(getLessonFromId(state, idOf('new'))?.chapters).toBe(chapters);
});

test('an answer renews only the lesson that was answered', () => {
  const before = stateWith(holding([aLesson('a'), aLesson('b')], [progressIn('a'), progressIn('b')]));
  const after = stateWith(
    { lessonsActive: { lessonsActiveTemp: byLesson(progressIn('a', { achieved: 50 })) } },
    before,
  );

  // The spread makes a new state around the same slices, so the cached list must depend on the
  // slices and not on the state object.
  expect(getAllAvailableLessons({ ...before })).toBe(getAllAvailableLessons(before));
  expect(getAllLessons(after)[0]?.lessonActive?.achieved).toBe(50);
  // The list itself is new, but its second entry is rebuilt from the same lesson, record and
  // chapters, so the memoized step returns the earlier object.
  expect(getAllLessons(after)[1]).toBe(getAllLessons(before)[1]);
  expect(getLessonFromId(after, idOf('b'))).toBe(getLessonFromId(before, idOf('b')));
});

test('a hidden lesson is found only when asked for as such, and an id from a link finds nothing but lessons', () => {
  const state = stateWith(holding([aLesson('hidden', { visibilityMode: 'lms' })]));

  expect(getLessonFromId(state, idOf('hidden'))).toBeUndefined();
  expect(getLessonFromIdIncludingHidden(state, idOf('hidden'))?.title).toBe('hidden');
  expect(getLessonFromId(stateWith({ appContext: { integrationType: 'lms' } }, state), idOf('hidden'))).toBeDefined();
  // Every plain object inherits `constructor`, so a lookup that did not ask for own keys would
  // find a function here.
  expect(getLessonFromId(state, 'constructor')).toBeUndefined();
});

test('a lesson appears when its date has come although nothing was dispatched, also at the same hour of another day', () => {
  jest.useFakeTimers({ now: Date.parse('2030-01-01T09:30:00Z') });
  const visibilityCondition = { startDate: '2030-01-01T18:00:00Z' };
  const state = stateWith(holding([aLesson('tonight', { visibilityMode: 'date', visibilityCondition })]));
  expect(getAllAvailableLessons(state)).toEqual([]);

  // The cache key counts hours since the epoch, so it grows by 24; an hour of the day would be 9
  // both times and keep the empty list. The new hour yields a new array of lessons, and that makes
  // the memoized visibility filter run again.
  jest.setSystemTime(Date.parse('2030-01-02T09:30:00Z'));
  expect(names(getAllAvailableLessons(state))).toEqual(['tonight']);
});

test('a session lesson takes the progress made in sessions, and its presenter has none', () => {
  const state = stateWith({
    ...holding([aLesson('a', { registrationMode: 'session', activationMode: 'live' })]),
    lessonsActive: {
      lessonsActive: byLesson(progressIn('a', { achieved: 100 })),
      lessonsActiveSessions: byLesson(progressIn('a', { achieved: 20 })),
    },
    userProfile: { _id: idOf('me') },
  });
  const session = { _id: idOf('session'), _lessonId: idOf('a') };

  // Session registration selects the record with 20, so the 100 in the other record does not make
  // the lesson achieved.
  expect(getAllLessons(state)[0]).toMatchObject({ lessonAchieved: false, lessonActive: { achieved: 20 } });
  // The session's id is passed on as `live`, which selects both the live availability rules and
  // the live record.
  expect(lessonFromSession(state, session)?.lessonActive?.achieved).toBe(20);
  expect(lessonFromSession(state, { ...session, presenters: [idOf('me')] })).toMatchObject({ lessonActive: undefined });
});

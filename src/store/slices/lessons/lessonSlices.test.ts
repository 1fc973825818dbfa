/*
 * Checks the lesson slices through the complete root reducer, so that a test also shows which
 * slices leave an action alone. Each test builds a state, runs plain actions over it with `reduce`
 * and looks at the slices that result. The cases cover merging and deleting, the order of
 * chapters, the clean-up of sessions, and what survives a restart, a change of organisation or a
 * logout.
 */
import type { LessonSession } from '#/models/sessions/lessonSession';
import * as Types from '#/store/ActionTypes';
import { buildReducers } from '#/store/buildReducers';
import { REHYDRATE } from '#/store/rehydrate';
import { reject, resolve } from '#/store/requestActions';
import type { RootState } from '#/store/types';
import { daysAgo } from '#dev-server/kit/time';
import { aLesson, byId, idOf, idsOf, names, stateWith } from '#test/catalogueFixtures';

/**
 * The actions run from left to right, each on the state that the one before it left. The reducer
 * is built anew for every action, so whatever must last has to be in the state.
 */
const reduce = (state: RootState, ...actions: ({ type: string } & Record<string, unknown>)[]) =>
  actions.reduce((current, action) => buildReducers()(current, action), state);

/**
 * Shared by the tests as the starting point, and as the reference for slices that must not change.
 */
const empty = stateWith({});

test('the catalogue’s mark never moves back, and a change of language clears it', () => {
  const page = (title: string, lastUpdate: string) => ({
    type: resolve(Types.FETCH_LESSON_CATALOG),
    payload: { results: [aLesson(title, { lastUpdate })] },
  });
  // The newer page comes first, so a mark that simply took the latest answer would fall back to
  // 2023.
  const state = reduce(empty, page('new', '2024-05-01'), page('old', '2023-01-01'));

  expect(state.lessonsCatalog.since).toBe('2024-05-01');
  expect(names(Object.values(state.lessonsCatalog.lessons))).toEqual(['new', 'old']);
  expect(reduce(state, { type: Types.INVALIDATE_CACHE }).lessonsCatalog.since).toBeNull();
});

test('external lessons are merged, and the deleted ones go', () => {
  // 'kept' is in neither list of the answer: it stays because the results are added to the stored
  // lessons and do not replace them.
  const state = reduce(stateWith({ lessonsExternal: { lessons: byId(aLesson('kept'), aLesson('gone')) } }), {
    type: resolve(Types.FETCH_ALL_EXTERNAL_PRIVATE_LESSONS),
    payload: { results: [aLesson('new')], deleted: idsOf('gone') },
  });
  expect(names(Object.values(state.lessonsExternal.lessons))).toEqual(['kept', 'new']);
});

test('content found by its code goes to one slice, and a playlist change only to those that hold the lesson', () => {
  const state = reduce(
    empty,
    { type: Types.STORE_CONTENT, subType: 'lessonCatalog', payload: aLesson('a') },
    { type: resolve(Types.ADD_LESSON_TO_PLAYLIST_TRACK), payload: aLesson('a', { rank: 1 }) },
  );

  // The first action stores the lesson without this rank, so a 1 proves that the playlist change
  // reached the stored copy.
  expect(state.lessonsCatalog.lessons[idOf('a')]?.rank).toBe(1);
  for (const slice of ['lessonsPrivate', 'lessonsExternal', 'lessonSession', 'tracks'] as const) {
    // `toBe` asks for the same object: a slice that returns an equal copy for an action it does
    // not handle would fail.
    expect(state[slice]).toBe(empty[slice]);
  }
});

test('chapters are kept as one ordered list, in whichever form they arrive', () => {
  const chapter = (name: string, index?: number) => ({ _id: idOf(name), name, index });
  const listOf = (state: RootState) =>
    state.lessonsChapters.chapters[idOf('a')]?.map(({ name, index }) => `${index} ${name}`);

  const fetched = reduce(empty, {
    type: resolve(Types.FETCH_LESSON_CHAPTERS),
    payload: { _id: idOf('a'), chapters: [chapter('x', 3), chapter('y'), chapter('z')] },
  });
  // 'y' is second and 'z' third, so they take 2 and 3. 'x' already has 3 and stays ahead of 'z',
  // because sorting keeps the order of equals.
  expect(listOf(fetched)).toEqual(['2 y', '3 x', '3 z']);

  // The cache hands the chapters over as a map by id, here in the wrong order, and they replace
  // the fetched list instead of joining it.
  const cached = reduce(fetched, {
    type: Types.SAVE_CHAPTERS,
    chapters: { [idOf('a')]: byId(chapter('q', 2), chapter('p', 1)) },
  });
  expect(listOf(cached)).toEqual(['1 p', '2 q']);
});

test('recommendations stop loading after a failure, and after a restart', () => {
  const originalData = { lessonId: idOf('a') };
  const loading = reduce(empty, { type: Types.FETCH_LESSON_RECOMMANDATIONS, payload: originalData, originalData });
  const failed = reduce(loading, { type: reject(Types.FETCH_LESSON_RECOMMANDATIONS), payload: {}, originalData });
  // A restart is played by restoring, into an empty state, the slice as it was saved in the middle
  // of loading.
  const restarted = reduce(empty, {
    type: REHYDRATE,
    payload: { lessonRecommandations: loading.lessonRecommandations },
  });

  expect([loading, failed, restarted].map((state) => state.lessonRecommandations.status[idOf('a')])).toEqual([
    'loading',
    'loading-error',
    undefined,
  ]);
});

test('the list of live sessions replaces those that it would name', () => {
  const session = (title: string, fields: Partial<LessonSession> = {}) => ({ _id: idOf(title), title, ...fields });
  // Only 'over' meets none of the reasons to stay: it is live, needs no code, and has someone else
  // registered. The other three pass by one reason each.
  const stored = [
    session('over', { hasLive: true, registrations: [{ _userId: 'another' }] }),
    session('on site'),
    session('attended', { hasLive: true, registrations: [{ _userId: 'me' }] }),
    session('by code', { hasLive: true, visibilityModes: ['code'] }),
  ];
  const state = reduce(stateWith({ lessonSession: { lessonSessions: byId(...stored) } }), {
    type: resolve(Types.FETCH_LESSON_SESSIONS),
    payload: [session('new', { hasLive: true })],
    originalData: { userId: 'me' },
  });
  expect(names(Object.values(state.lessonSession.lessonSessions))).toEqual(['on site', 'attended', 'by code', 'new']);
});

// An end five days ago is recent enough and one eight days ago is not. `daysAgo(-1)` is tomorrow,
// so the fourth row shows that an early start rules a session out even before its end. A session
// without dates is kept.
test.each([
  [{}, true],
  [{ endDate: daysAgo(5), startDate: daysAgo(6), creationDate: daysAgo(30) }, true],
  [{ endDate: daysAgo(8) }, false],
  [{ endDate: daysAgo(-1), startDate: daysAgo(22) }, false],
  [{ creationDate: daysAgo(95) }, false],
])('a session with %j is restored: %s', (dates, isKept) => {
  const sessions = byId({ _id: idOf('session'), ...dates });
  const { lessonSession } = reduce(empty, {
    type: REHYDRATE,
    payload: { lessonSession: { lessonSessions: sessions, registeredSessions: sessions, status: 'loading' } },
  });
  const kept = isKept ? sessions : {};
  // The whole slice is compared, so this also checks that the saved 'loading' becomes null and
  // that missing fields get their initial values.
  expect(lessonSession).toEqual({
    lessonSessions: kept,
    registeredSessions: kept,
    hasFetchByLessonId: {},
    liveListStatus: null,
    status: null,
  });
});

test('a change of organisation drops its lessons but no unsent suggestion; a logout drops both', () => {
  const state = reduce(
    empty,
    { type: Types.SAVE_LESSON_SHELL, lessons: byId(aLesson('a')) },
    { type: Types.CREATE_LESSON_SUGGESTION, lessonSuggestion: { clientId: 'mine', question: {} } },
  );
  const moved = reduce(state, { type: Types.CHANGE_OWNER_MEMBER_ID });

  expect(moved.lessonsPrivate).toEqual(empty.lessonsPrivate);
  // The same object and not just an equal one: the suggestions must pass through the change
  // untouched.
  expect(moved.lessonsSuggestion).toBe(state.lessonsSuggestion);
  // The logout starts from `state` and not from `moved`, so it is tested on a slice that still
  // holds the suggestion.
  expect(reduce(state, { type: Types.LOGOUT }).lessonsSuggestion).toEqual(empty.lessonsSuggestion);
});

/*
 * Runs the lesson actions, and the lists they depend on, from a signed-in app against a
 * development server. The tests dispatch a thunk, wait for the last value of its observable, and
 * then compare the store with the server's data. Some change that data directly to imitate an edit
 * made elsewhere. server.trouble makes requests fail on purpose and records those that arrived,
 * which shows what was asked as well as what came back.
 */
import { lastValueFrom } from 'rxjs';
import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getFavoriteLessons } from '#/models/lessons/lists/learnerLessons';
import { getAllAvailableLessons, getLessonFromId } from '#/models/lessons/mergedLessons';
import { getLessonsActivities, getPrivateLessons, selectLessonSuggestionsTemp } from '#/models/lessons/selectors';
import { getTracksWithContent } from '#/models/tracks/trackContent';
import { now } from '#dev-server/kit/time';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { lessonSuggestions, lessons } from '#dev-server/seed/lessons';
import { OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { tracks } from '#dev-server/seed/tracks';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { names } from '#test/catalogueFixtures';
import { startSignedInApp } from '#test/testApp';
import { fetchAuthors } from '../authors/actions';
import { fetchUserCategories } from '../categories/actions';
import { fetchLessonsActivity } from '../lesson-activity/actions';
import { createLessonSuggestion, sendLessonSuggestion } from '../lesson-suggestions/actions';
import { fetchUserPlaylistTracksSinceLastTime, fetchUserTracks } from '../tracks/actions';
import {
  addLessonToPlaylistTrack,
  fetchLesson,
  fetchLessonChapters,
  fetchLessonRecommandations,
  fetchLessonUsers,
  rateLessonAndFetchLessonActivity,
  removeLessonFromPlaylistTrack,
} from './actions';
import {
  fetchAllPrivateLessonsSinceLastUpdate,
  fetchCatalogSinceLastUpdate,
  fetchExternalPrivateLessons,
} from './listActions';

const WELCOME = lessonIdOf('welcome');

test('the lists fill the store with every lesson and track of a large organisation', async () => {
  const { store, server } = await startSignedInApp({ lessonCount: 400 });
  // The six loads run side by side, so none of them may depend on another having finished.
  await Promise.all([
    lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate())),
    lastValueFrom(store.dispatch(fetchCatalogSinceLastUpdate())),
    lastValueFrom(store.dispatch(fetchLessonsActivity())),
    lastValueFrom(store.dispatch(fetchUserTracks())),
    lastValueFrom(store.dispatch(fetchUserCategories())),
    lastValueFrom(store.dispatch(fetchAuthors())),
  ]);
  const state = store.getState();

  expect(lessons(server.db).size).toBe(400);
  expect(getAllAvailableLessons(state).length).toBeGreaterThan(350);
  expect(getTracksWithContent(state).length).toBeGreaterThanOrEqual(10);
  // Comparing arrays also compares their order: the tracks keep the order in which the server
  // holds them.
  expect(Object.keys(state.tracks.tracks)).toEqual([...tracks(server.db).keys()]);
  expect(Object.values(state.authors.authors).map(({ alias }) => alias)).toContain('Amara Diallo');
});

test('private lessons arrive in one notification, apart from their chapters, and later only when they change', async () => {
  const { store, server } = await startSignedInApp();
  const seen: boolean[] = [];
  const load = store.dispatch(fetchAllPrivateLessonsSinceLastUpdate());
  // Adds an entry at each notification at which the lesson is in the store, along with whether the
  // list already counts as fetched.
  store.subscribe(() => {
    if (getPrivateLessons(store.getState())[WELCOME]) seen.push(store.getState().lessonsPrivate.hasFetchLessons);
  });
  await lastValueFrom(load);

  // A single true means one notification with the lesson in it, and the fetched flag set by then.
  // Lessons arriving in portions would give more entries.
  expect(seen).toEqual([true]);
  // The private list holds the lesson with empty chapters; getLessonFromId puts them back from
  // where they are kept apart.
  expect(getPrivateLessons(store.getState())[WELCOME]?.chapters).toEqual([]);
  expect(getLessonFromId(store.getState(), WELCOME)?.chapters?.[0]).toMatchObject({
    index: 1,
    name: expect.any(String),
  });

  // lastUpdate has to move along with the title, because the next fetch asks only for what changed
  // since the last one.
  lessons(server.db).set(WELCOME, { ...lessons(server.db).get(WELCOME)!, title: 'Renamed', lastUpdate: now() });
  const { results } = await lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
  expect(names(results)).toEqual(['Renamed']);
});

// The second fault has a good status, but its results hold an id where a lesson belongs, so only
// the check of the shape can reject it.
test.each([
  ['a server error', { status: 500 }],
  ['an answer of the wrong shape', { status: 200, body: { results: [WELCOME] } }],
])('%s ends the loading and keeps the lessons', async (_, fault) => {
  const { store, server } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
  // Taken after a successful fetch, so that there are lessons to lose. The comparison at the end
  // covers the whole slice, including its loading state.
  const before = store.getState().lessonsPrivate;

  server.trouble.on('/lessons/private', fault);
  await expect(lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()))).rejects.toBeDefined();
  expect(store.getState().lessonsPrivate).toEqual(before);
});

// The first of the two modes belongs to the private lessons' request, the second to the external
// ones'.
test.each<[IntegrationType | undefined, (string | undefined)[]]>([
  [undefined, [undefined, undefined]],
  ['sco-track', ['lms', undefined]],
  ['lms', [undefined, 'lms']],
])('launched as %s, private and external lessons are asked with the visibility %j', async (integrationType, modes) => {
  const { store, server } = await startSignedInApp({ urlLaunchParams: { integrationType } });
  await lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
  await lastValueFrom(store.dispatch(fetchExternalPrivateLessons()));

  // The recorded requests are in the order of the two fetches. toEqual treats an undefined
  // property like a missing one, so a mode of undefined means that the query carries none.
  expect(server.trouble.requests.map(({ query }) => query)).toEqual([
    { status: 'online', additionnalVisibilityMode: modes[0], alreadyAccessedTracksIds: '' },
    { status: 'online', additionnalVisibilityMode: modes[1] },
  ]);
});

test('an unknown lesson and one of another group are told apart', async () => {
  const { store, server } = await startSignedInApp();
  // Leaves the lesson in place but open to one group only, so the server knows it and still
  // refuses it.
  lessons(server.db).set(WELCOME, {
    ...lessons(server.db).get(WELCOME)!,
    _accessingUserGroupIds: [GROUP_IDS.operations],
  });

  await expect(lastValueFrom(store.dispatch(fetchLesson(WELCOME)))).rejects.toMatchObject({ status: 403 });
  await expect(lastValueFrom(store.dispatch(fetchLesson('private/access')))).rejects.toMatchObject({ status: 404 });
});

test('a start page gets its chapters, its recommendations and somebody to challenge', async () => {
  const { store } = await startSignedInApp();
  const lessonId = lessonIdOf('listening');
  await lastValueFrom(store.dispatch(fetchLessonChapters(lessonId)));
  await lastValueFrom(store.dispatch(fetchLessonRecommandations(lessonId)));
  // The search is in capitals and the name found is not, so case must not matter.
  const { body } = await lastValueFrom(store.dispatch(fetchLessonUsers(lessonId, 'HUGO')));

  expect(store.getState().lessonsChapters.chapters[lessonId]?.[0]?.index).toBe(1);
  // A missing entry fails here too: toHaveLength needs a value with a length, even after not.
  expect(store.getState().lessonRecommandations.relatedContent[lessonId]?.lessons).not.toHaveLength(0);
  expect(body.results).toMatchObject([{ userName: 'Hugo Lefort' }]);
});

test('the favourites are made by their first lesson, and outlast a fetch that brings no playlist', async () => {
  const { store } = await startSignedInApp();
  // "favorite" stands where a track's id would, and no such playlist is created beforehand: adding
  // the first lesson has to do it.
  const entry = { lessonId: WELCOME, trackId: 'favorite' };
  await lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate()));
  await lastValueFrom(store.dispatch(addLessonToPlaylistTrack(entry)));
  await lastValueFrom(store.dispatch(fetchUserPlaylistTracksSinceLastTime()));
  // The fetch before has already brought the playlist, so this one has nothing newer to bring; its
  // empty answer must not wipe the favourites.
  const again = await lastValueFrom(store.dispatch(fetchUserPlaylistTracksSinceLastTime()));

  expect(again.body.results).toEqual([]);
  expect(getFavoriteLessons(store.getState())).toMatchObject([{ _id: WELCOME }]);

  await lastValueFrom(store.dispatch(removeLessonFromPlaylistTrack(entry)));
  expect(getFavoriteLessons(store.getState())).toEqual([]);
});

test('a rating brings the lesson’s new counts, and a refused one asks for none', async () => {
  const { store, server } = await startSignedInApp();
  const rate = (score: number) =>
    lastValueFrom(
      store.dispatch(
        rateLessonAndFetchLessonActivity({ _lessonId: WELCOME, _memberId: DEMO_USER_ID, type: 'review', score }),
      ),
    );

  // A score of 0 is refused by the server, which ends the chain with an error.
  await expect(rate(0)).rejects.toMatchObject({ status: 400 });
  // One request in the record means that the activity was not fetched after the refusal.
  expect(server.trouble.requests.map(({ path }) => path)).toEqual([`/v1/member/lessons/${WELCOME}/rateLesson/`]);

  await rate(5);
  // The lesson's own record on the server is read after the rating and still lacks it, so the
  // activity must be one ahead.
  expect(getLessonsActivities(store.getState())[WELCOME]?.ratings).toBe(
    lessons(server.db).get(WELCOME)!.metrics!.ratings! + 1,
  );
});

test('a suggestion waits until it is confirmed, and the server keeps it once', async () => {
  const { store, server } = await startSignedInApp();
  store.dispatch(createLessonSuggestion({ title: 'Why?' }, lessons(server.db).get(WELCOME)));
  // Picks the first pending suggestion anew at each call. As a failed sending leaves it pending,
  // the second call sends the same one with the same clientId.
  const sendPending = () =>
    lastValueFrom(store.dispatch(sendLessonSuggestion(selectLessonSuggestionsTemp(store.getState())[0]!)));

  // The server handles the first request, but its answer is lost. To the client this looks like a
  // failure, although the suggestion has been stored.
  server.trouble.on('/lesson-suggestion', { drop: 'answer', times: 1 });
  await expect(sendPending()).rejects.toBeDefined();
  await sendPending();

  expect(selectLessonSuggestionsTemp(store.getState())).toEqual([]);
  // One entry after two sendings: the repeat was recognised instead of being stored again.
  expect([...lessonSuggestions(server.db).values()]).toMatchObject([
    { question: { title: 'Why?' }, _lessonId: WELCOME, _ownerMemberId: OWNER_MEMBER_ID },
  ]);
});

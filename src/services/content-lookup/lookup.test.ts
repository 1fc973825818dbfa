/*
 * Checks the lookup of scanned texts and typed codes from the thunk through to the test server's
 * records. `start` hides one lesson behind a code and returns helpers that scan, type and count
 * the content requests. The tests then tell three outcomes apart: content that is found, a miss
 * that gives `undefined`, and a server failure that rejects.
 */
import { lastValueFrom } from 'rxjs';
import { getLessonFromId } from '#/models/lessons/mergedLessons';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import { fetchAllPrivateLessons } from '#/services/lessons/listActions';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { SESSION_IDS, sessions } from '#dev-server/seed/sessions';
import { TRACK_IDS, tracks } from '#dev-server/seed/tracks';
import { startSignedInApp } from '#test/testApp';
import { determineCodeType, searchFromCode } from './lookup';

const HIDDEN_ID = lessonIdOf('fire');
const WEB_APP = 'https://learn.example/logged/home';

async function start() {
  const { store, server } = await startSignedInApp();
  const { db, trouble } = server;
  // Changes the record in this test server's data before anything is looked up. The slash in
  // `red/42` also puts a code to the test that needs care within a path.
  Object.assign(lessons(db).get(HIDDEN_ID)!, {
    visibilityMode: 'code',
    barcodes: [{ barCodeType: 'qr', value: 'red/42' }],
  });
  return {
    store,
    server,
    scan: (text: string) => lastValueFrom(store.dispatch(determineCodeType(text))),
    type: (code: string) => lastValueFrom(store.dispatch(searchFromCode(code, { isTyped: true }))),
    // Counts only content lookups, so the requests of signing in or of loading lists do not
    // disturb the numbers.
    countLookups: () => trouble.requests.filter(({ path }) => path.includes('/content/')).length,
  };
}

test('a hidden lesson is fetched once and unlocked, and then found without a network', async () => {
  const { store, server, type, countLookups } = await start();

  const first = await type('RED/42');
  expect(first?.lessonFound).toMatchObject({ _id: HIDDEN_ID });
  // The result holds the lesson as it was before unlocking. The new progress record has to be read
  // from the store, as the next line does.
  expect(first?.lessonFound?.lessonActive).toBeUndefined();
  const record = getLessonFromId(store.getState(), HIDDEN_ID)?.lessonActive;
  expect(record).toBeDefined();

  // From here on a lookup that asked the server would fail, so a result proves that the store gave
  // it.
  server.trouble.on('/content/', { drop: 'request' });
  // `toBe` compares identity: entering the code again must keep the existing record, not start the
  // lesson afresh.
  expect((await type('RED/42'))?.lessonFound?.lessonActive).toBe(record);
  expect(countLookups()).toBe(1);
});

// The first two rows differ in letter case alone: a scanned code has to match exactly, while a
// typed one does not. The track link carries a query after its id, which the pattern ignores. The
// link to nothing has a well-formed id of 24 zeros, so it does reach the server and counts as one
// request.
test.each([
  ['a code as it is stored', 'red/42', HIDDEN_ID],
  ['a code in another letter case', 'RED/42', undefined],
  ['the code of a track', 'SAFETY', TRACK_IDS.safety],
  ['a link to a track', `${WEB_APP}/tracks/${TRACK_IDS.customers}?from=poster`, TRACK_IDS.customers],
  ['a link to a hidden lesson', `${WEB_APP}/start?lessonId=${HIDDEN_ID}`, HIDDEN_ID],
  ['a link to nothing', `${WEB_APP}/tracks/${'0'.repeat(24)}`, undefined],
  ['an unknown code', '../users', undefined],
])('scanning %s takes one request', async (_, text, expectedId) => {
  const { scan, countLookups } = await start();
  const result = await scan(text);
  expect((result?.trackFound ?? result?.lessonFound)?._id).toBe(expectedId);
  expect(countLookups()).toBe(1);
});

test('what is found is filed without the fields that could not be drawn', async () => {
  const { server, scan } = await start();
  // An object stands where the title's text should be, and below a string where a list should be.
  // Only the bad field may be lost, not the whole lesson or track.
  Object.assign(lessons(server.db).get(HIDDEN_ID)!, { title: { text: 'Fire' } });
  Object.assign(tracks(server.db).get(TRACK_IDS.safety)!, { subTracks: 'none' });

  const lesson = (await scan('red/42'))?.lessonFound;
  const track = (await scan('SAFETY'))?.trackFound;
  expect([lesson?._id, lesson?.title]).toEqual([HIDDEN_ID, undefined]);
  expect([track?._id, track?.subTracks]).toEqual([TRACK_IDS.safety, undefined]);
});

test('a disabled track is a miss', async () => {
  const { server, scan } = await start();
  Object.assign(tracks(server.db).get(TRACK_IDS.safety)!, { disabled: true });
  expect(await scan('SAFETY')).toBeUndefined();
});

test('the code of a live session gives the session, and starts no lesson', async () => {
  const { store, server, type } = await start();
  const session = Object.assign(sessions(server.db).get(SESSION_IDS.workshop)!, {
    hasLive: true,
    _lessonId: lessonIdOf('welcome'),
  });
  // The lessons must be in the store first: a live session whose lesson is not there gives no
  // result.
  await lastValueFrom(store.dispatch(fetchAllPrivateLessons()));

  expect(await type('LYON42')).toMatchObject({
    liveSessionFound: { _id: session._id },
    lessonFound: { _id: session._lessonId },
  });
  // A match through a session skips `openScannedLesson`, so no progress record may appear.
  expect(selectAllActiveLessons(store.getState())).toEqual({});
});

// Only status 404 counts as a miss. A 500 or a lost request must reject, or the learner would be
// told that a valid code does not exist.
test.each([{ status: 500 }, { drop: 'request' }] as const)(
  'a server that cannot say (%j) is no miss',
  async (fault) => {
    const { server, type } = await start();
    server.trouble.on('/content/', fault);
    await expect(type('RED/42')).rejects.toMatchObject({ isNetworkError: true });
  },
);

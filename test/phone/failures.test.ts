/*
 * Runs the whole app against a development server and breaks one thing at a time: the data served,
 * the state in the store, the boot or the device's storage. Most tests log in and open a lesson's
 * start page first, then check what the user is told, what reached the crash reports and whether
 * the app can go on. Bad data enters either through the server's database, before the app opens,
 * or straight into the store, once it runs.
 */
import { act, screen } from '@testing-library/react-native';
import type { Lesson } from '#/models/lessons/lesson';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { sqlite } from '#/platform/storage/sqlite';
import { stateStorage } from '#/platform/storage/stateStorage';
import * as deviceLocale from '#/platform/system/deviceLocale';
import { FETCH_ALL_DESIGNS, FETCH_LESSON } from '#/store/ActionTypes';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { resolve } from '#/store/requestActions';
import { hasStorageFailed } from '#/store/storageFailures';
import { getCurrentState, getStore } from '#/store/store';
import { attemptsOf } from '#dev-server/seed/activeLessons';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID, users } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { crashReports } from '#test/platform/crashReporter';
import { startServer } from '#test/testApp';
import { eventually, openApp } from './device';
import { logIn, openStartPage, press, see } from './learner';
import { cutNetwork } from './network';

const ERROR_TEXT = 'An error occurred, please try again later';
/**
 * An object where text belongs: React throws when asked to draw it.
 */
const NO_TEXT = { nothing: 'to draw' };

// This flag outlives a single test, so a storage failure in one would otherwise still stand in the
// next.
beforeEach(() => hasStorageFailed.next(false));
afterEach(fastUpdatePersitedData);

test('fields of the wrong type in a profile and a lesson cost only themselves', async () => {
  const server = await startServer();
  const { db } = server;
  const [welcome, fire] = [seeded(server, 'welcome'), seeded(server, 'fire')];
  // Spread through a cast to `object`, since the types would rightly refuse these values.
  const odd = { alias: NO_TEXT, firstname: NO_TEXT, img: 'me.png', avatars: 7, accountsMerge: 'no', duplicates: 1 };
  users(db).set(DEMO_USER_ID, { ...users(db).get(DEMO_USER_ID)!, ...(odd as object) });
  lessons(db).set(welcome._id, { ...welcome, ...({ summary: NO_TEXT, images: 3, authors: [null] } as object) });
  // This lesson is never opened: it is there to be met in whatever lists the app loads on the way.
  lessons(db).set(fire._id, { ...fire, ...({ title: NO_TEXT, title_i18n: 4, icons: [null] } as object) });

  await logInAndOpen(server, welcome);

  expect(screen.queryByText(ERROR_TEXT)).toBeNull();
  // Complaints about the shape of the data may be reported; a crash of any other kind fails the
  // test.
  expect(crashReports.map(String).filter((report) => !report.includes('expected shape'))).toEqual([]);
});

test('a screen that throws says so, is reported, and can be left', async () => {
  const server = await startServer();
  const welcome = seeded(server, 'welcome');
  await logInAndOpen(server, welcome);

  // Sent to the store directly, because the first test shows that such a field coming from the
  // server does not break the page.
  slipIn({ type: resolve(FETCH_LESSON), payload: { ...welcome, summary: NO_TEXT, summary_i18n: [] } });
  await eventually(() => screen.getByText(ERROR_TEXT));
  expect(crashReports).not.toEqual([]);

  await press('Back');
  await eventually(() => expect(getCurrentRouteName()).not.toBe('LessonStart'));
  await see('See more');
});

test('when the whole app throws, trying again drops what the server sent and still sends what the learner did', async () => {
  const server = await startServer();
  const welcome = seeded(server, 'welcome');
  await logInAndOpen(server, welcome);
  // Cut before "Start", so that the new attempt exists on the device alone and the server cannot
  // have it yet.
  const restoreNetwork = cutNetwork();
  await press('Start');
  // The attempt must be in the store before the app is broken, or there would be nothing to carry
  // across the retry.
  await eventually(() => expect(getCurrentState().lessonsActive.lessonsActiveTemp).toHaveProperty(welcome._id));

  // A copy of the real design with one field of the wrong type, so that the damage lies outside
  // any single screen.
  const allConfigs = [{ ...getCurrentState().memberDesign.allDesigns[MEMBER_CONFIG_ID], compulsoryFieldsInfos: 5 }];
  slipIn({ type: resolve(FETCH_ALL_DESIGNS), payload: { allConfigs } });
  await eventually(() => screen.getByText(ERROR_TEXT));
  expect(crashReports).not.toEqual([]);

  // Back before "Retry", which needs the server both to load afresh and to receive the attempt.
  restoreNetwork();
  await press('Retry');
  await see('See more');
  // Looks in the server's own database, as the store alone could not show that the attempt was
  // sent.
  await eventually(() =>
    expect(attemptsOf(server.db, DEMO_USER_ID).map(({ _lessonId }) => _lessonId)).toContain(welcome._id),
  );
});

test('a boot that fails says so, is reported, and can be tried again', async () => {
  const failure = new Error('No languages');
  // Fails once only, so the boot started by "Retry" gets the real function.
  jest.spyOn(deviceLocale, 'getDeviceLocaleTags').mockImplementationOnce(() => {
    throw failure;
  });
  openApp(await startServer());

  await eventually(() => screen.getByText(ERROR_TEXT));
  expect(crashReports).toEqual([failure]);
  await press('Retry');
  await see('Confirm');
});

// The spies are wrapped in functions because the table is built while tests are collected; each
// must be set only when its own test runs.
test.each([
  ['the stored state', () => jest.spyOn(stateStorage, 'write')],
  ['SQLite', () => jest.spyOn(sqlite, 'open')],
])('a device that cannot write %s says so, and reports it', async (_, spyOn) => {
  const failure = new Error('The disk is full');
  const spy = spyOn().mockRejectedValue(failure);
  openApp(await startServer());

  // The spy goes whether or not the message appears, and before the write that follows each test.
  await eventually(() => screen.getByText(/^This device could not save/)).finally(() => spy.mockRestore());
  // Exactly one report, however many writes were refused meanwhile.
  expect(crashReports).toEqual([failure]);
});

async function logInAndOpen(server: DevServer, lesson: Lesson) {
  openApp(server);
  await logIn();
  await openStartPage(lesson);
}

const seeded = ({ db }: DevServer, key: string): Lesson => lessons(db).get(lessonIdOf(key))!;

/** Past the check at the door, as a bug or an older version of the app would. */
const slipIn = (action: { type: string; payload: unknown }) => act(() => void getStore().dispatch(action));

/*
 * Runs the full load in a signed-in test app and compares what the store holds before and after
 * it. Each test goes through `load`, which returns the state once loading has ended, and
 * `contents`, which reduces that state to counts. The tests after the first make routes fail or
 * answer oddly through `server.trouble`, set just before the load that has to meet it.
 */
import { lastValueFrom } from 'rxjs';
import { getAllLessons } from '#/models/lessons/mergedLessons';
import { selectAllActiveLessons } from '#/models/progress/selectors';
import type { AppStore, RootState } from '#/store/types';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { finishDownloads, pathOnDisk } from '#test/offlineFiles';
import { crashReports } from '#test/platform/crashReporter';
import { disk } from '#test/platform/fileSystem';
import { startSignedInApp } from '#test/testApp';
import { fetchAll } from './fetchAll';

async function load(store: AppStore) {
  // The default value keeps `lastValueFrom` from rejecting when the stream completes without
  // having emitted anything.
  await lastValueFrom(store.dispatch(fetchAll()), { defaultValue: undefined });
  // `fetchAll` ends its loading flag in an animation frame requested on completion. This frame is
  // requested later, so its callback runs after that one and the state returned has the flag
  // settled.
  await new Promise(requestAnimationFrame);
  return store.getState();
}

const contents = (state: RootState) => ({
  lessons: getAllLessons(state).length,
  tracks: Object.keys(state.tracks.tracks).length,
  tips: Object.keys(state.tips.tips).length,
  progress: Object.keys(selectAllActiveLessons(state)).length,
  groups: Object.keys(state.userGroups.userGroups).length,
});

it('fills the store, with an answer to each of its requests', async () => {
  const { store } = await startSignedInApp();
  const answers = jest.spyOn(globalThis, 'fetch');

  const state = await load(store);

  expect(Object.values(contents(state))).not.toContain(0);
  // The spy records what `fetch` returned, which are promises, so they are awaited before `ok` can
  // be read.
  const responses: Response[] = await Promise.all(answers.mock.results.map(({ value }) => value));
  expect(responses.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([]);
  expect([crashReports, state.appContextNatif['global-loading']]).toEqual([[], false]);
  answers.mockRestore();
});

it('loses only its own resource to a route that fails', async () => {
  // A separate app without trouble gives the expected counts, so only `tracks` may differ.
  const complete = contents(await load((await startSignedInApp()).store));
  const { store, server } = await startSignedInApp();
  server.trouble.on('/user/tracks/200', { status: 500 });

  expect(contents(await load(store))).toEqual({ ...complete, tracks: 0 });
});

it.each([['text'], [42], [[null]], [{ results: 'none', allConfigs: 7 }], [{ results: [null], allConfigs: [null] }]])(
  'keeps what it has, and ends all loading, when every answer is %j',
  async (body) => {
    const { store, server } = await startSignedInApp();
    const before = await load(store);
    server.trouble.on('/', { status: 200, body });

    const after = await load(store);

    expect(contents(after)).toEqual(contents(before));
    expect(after.userProfile).toMatchObject({ _id: before.userProfile._id, email: before.userProfile.email });
    // The second half of the pattern matches any key ending in "oading" that is true,
    // `global-loading` included. `appParams` is blanked so that its text can't match.
    expect(JSON.stringify({ ...after, appParams: null })).not.toMatch(/:"loading"|oading":true/);
    // Reports of a refused shape are expected here; one of any other kind fails the test.
    expect(crashReports.filter((report) => !String(report).includes('expected shape'))).toEqual([]);
  },
);

it('removes a lost lesson, and those of its files that nothing else uses', async () => {
  const { store, server } = await startSignedInApp();
  const [lost, kept] = [lessonIdOf('welcome'), lessonIdOf('listening')];
  await load(store);
  const [own, shared] = ['https://media.example/own.jpg', 'https://media.example/shared.jpg'];
  finishDownloads(store, [
    { fileUrl: own, ids: [lost] },
    { fileUrl: shared, ids: [lost, kept] },
  ]);
  // The access answer names only the kept lesson while the list itself fails, so the removal has
  // to follow from the access answer.
  server.trouble.on('/lessons/private/access', { status: 200, body: [kept] });
  server.trouble.on('/lessons/private', { status: 500 });

  const state = await load(store);

  expect(Object.keys(state.lessonsPrivate.lessonsPrivate)).toEqual([kept]);
  expect([Object.keys(state.offlineFiles.files), [...disk]]).toEqual([[shared], [pathOnDisk(shared)]]);
});

import { of } from 'rxjs';
import { getAllLessonActiveTempList } from '#/models/progress/selectors';
import { createActiveLesson } from '#/services/active-lessons/progressActions';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { LOGOUT, STORE_CONTENT } from '#/store/ActionTypes';
import { SAVE_MERGE_TOKEN } from '#/store/action-types/AppContextActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import { hasStorageFailed } from '#/store/storageFailures';
import type { AppStore, RootState } from '#/store/types';
import { userIdOf } from '#dev-server/seed/users';
import { attempt, choiceQuestion } from '#test/fixtures/progress';
import { launch } from '#test/launch';
import { crashReports } from '#test/platform/crashReporter';
import { secureStorage, stateStorage } from '#test/platform/storages';
import { signIn, startServer } from '#test/testApp';
import { fastUpdatePersitedData } from './persistence';

const suggest = (store: AppStore) => store.dispatch(createLessonSuggestion(choiceQuestion('why')));
const pending = (store: AppStore) => Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp);
const storedText = () => stateStorage.entries.get('root') ?? '';

async function launchWithUnsentWork() {
  const server = await startServer();
  const store = await launch(server);
  signIn(store, server);
  const suggestion = suggest(store);
  await fastUpdatePersitedData();
  return { server, store, suggestion };
}

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('starts where it stopped, with the tokens in the keychain only', async () => {
  const { server, store, suggestion } = await launchWithUnsentWork();
  store.dispatch({ type: SAVE_MERGE_TOKEN, token: 'merge-secret' });
  const token = store.getState().userProfile.token!;

  const restarted = await launch(server);

  expect(restarted.getState()).toMatchObject({
    userProfile: { token },
    appContextNatif: { mergeToken: 'merge-secret' },
  });
  expect(pending(restarted)).toEqual([suggestion]);
  expect(storedText()).not.toMatch(new RegExp(`${token}|merge-secret|"appParams"`));
  expect(server.trouble.requests).toEqual([]);
});

it('writes a sign-in and a logout at once: the page may be left within the second', async () => {
  const server = await startServer();
  const store = await launch(server);
  signIn(store, server);
  const userId = store.getState().userProfile._id!;
  await Promise.resolve();
  expect(storedText()).toContain(userId);

  store.dispatch({ type: LOGOUT });
  await Promise.resolve();
  expect(storedText()).not.toContain(userId);
});

it('leaves to the next launch what it is for, and how its host wants it to look', async () => {
  const { server } = await launchWithUnsentWork();
  const embedded = await launch(server, {
    urlLaunchParams: { integrationType: 'lms', integrationId: 'lesson', isEditionPreview: true },
    overrideDesign: { mainColor: '#111111' },
  });
  const read = ({ appContext, memberDesign }: RootState) => [
    appContext.integrationType,
    appContext.integrationId,
    appContext.isEditionPreview,
    memberDesign.defaultDesign?.mainColor,
  ];
  expect(read(embedded.getState())).toEqual(['lms', 'lesson', true, '#111111']);
  expect(read((await launch(server)).getState())).toEqual([undefined, undefined, undefined, undefined]);
});

it('keeps the unsent work of a learner whose token the keychain has lost', async () => {
  const { server, suggestion } = await launchWithUnsentWork();
  secureStorage.entries.clear();

  const store = await launch(server);
  expect(pending(store)).toEqual([]);
  signIn(store, server);
  expect(pending(store)).toEqual([suggestion]);
});

it('writes a burst of changes once, and again after a write that failed', async () => {
  const { store } = await launchWithUnsentWork();
  jest.useFakeTimers();
  const write = jest.spyOn(stateStorage, 'write').mockRejectedValueOnce(new Error('Disk full'));

  const { clientId } = suggest(store);
  suggest(store);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(write).toHaveBeenCalledTimes(1);

  store.dispatch({ type: 'ANYTHING' });
  await jest.advanceTimersByTimeAsync(4000);
  expect(storedText()).toContain(clientId);
});

it('writes nothing when no text has changed', async () => {
  const { store } = await launchWithUnsentWork();
  const write = jest.spyOn(stateStorage, 'write');
  const { memberTips } = store.getState();
  store.dispatch({ type: REHYDRATE, payload: { memberTips } });

  expect(store.getState().memberTips).not.toBe(memberTips);
  await fastUpdatePersitedData();
  expect(write).not.toHaveBeenCalled();
});

it.each(['{"userProfile":{"_id":"a', 'no json', '[1]'])('puts %s aside, reports it, and saves again', async (text) => {
  stateStorage.entries.set('root', text);
  const { server, suggestion } = await launchWithUnsentWork();

  expect(crashReports).toHaveLength(1);
  expect(pending(await launch(server))).toEqual([suggestion]);
  expect([...stateStorage.entries.values()]).toContain(text);
});

it('keeps no token in what it puts aside', async () => {
  stateStorage.entries.set('root', '{"userProfile":{"token":"secret","_id":"a');
  await launchWithUnsentWork();

  expect([...stateStorage.entries.values()]).toContain('{"userProfile":{"token":"","_id":"a');
});

it('reads again when a read fails', async () => {
  const { server, suggestion } = await launchWithUnsentWork();
  jest.spyOn(stateStorage, 'read').mockRejectedValueOnce(new Error('Busy'));

  expect(pending(await launch(server))).toEqual([suggestion]);
});

it('does not replace what it cannot read, and rescues its work when it can', async () => {
  const { server, suggestion } = await launchWithUnsentWork();
  const before = storedText();
  const read = jest.spyOn(stateStorage, 'read').mockRejectedValue(new Error('Busy'));

  const store = await launch(server);
  signIn(store, server);
  const later = suggest(store);
  await fastUpdatePersitedData();
  expect(storedText()).toBe(before);

  read.mockRestore();
  expect(pending(await launch(server))).toEqual([suggestion, later]);
});

it("does not give the keychain's token to another stored learner", async () => {
  const { server, store } = await launchWithUnsentWork();
  const olderFiles = storedText();
  store.dispatch({ type: LOGOUT });
  signIn(store, server, userIdOf('hugo'));
  await fastUpdatePersitedData();
  stateStorage.entries.set('root', olderFiles);

  expect((await launch(server)).getState().userProfile.token).toBeUndefined();
});

it('writes large copies of the server only when they change, and gives them to nobody else', async () => {
  const { server, store } = await launchWithUnsentWork();
  const restoredTracks = async () => Object.keys((await launch(server)).getState().tracks.tracks);
  store.dispatch({ type: STORE_CONTENT, subType: 'track', payload: { _id: 'safety' } });
  await fastUpdatePersitedData();
  const write = jest.spyOn(stateStorage, 'write');

  suggest(store);
  await fastUpdatePersitedData();
  expect(write.mock.calls.map(([key]) => key)).toEqual(['root']);
  expect(await restoredTracks()).toEqual(['safety']);

  await fastUpdatePersitedData();
  const text = stateStorage.entries.get('root-tracks')!;
  stateStorage.entries.set('root-tracks', text.replace(store.getState().userProfile._id!, userIdOf('hugo')));
  expect(await restoredTracks()).toEqual([]);
});

it('restores what an earlier version kept in one entry', async () => {
  const { server } = await launchWithUnsentWork();
  const tracks = { tracks: { safety: { _id: 'safety' } } };
  const root = JSON.stringify({ ...JSON.parse(storedText()), tracks });
  stateStorage.entries.clear();
  stateStorage.entries.set('root', root);

  expect(Object.keys((await launch(server)).getState().tracks.tracks)).toEqual(['safety']);
});

it('writes while changes keep coming', async () => {
  const { store } = await launchWithUnsentWork();
  jest.useFakeTimers();

  const { clientId } = suggest(store);
  for (let second = 0; second < 5; second++) {
    suggest(store);
    await jest.advanceTimersByTimeAsync(1000);
  }
  expect(storedText()).toContain(clientId);
});

it('restores the other slices, and goes on saving, when a reducer fails on what was stored', async () => {
  const { server, suggestion } = await launchWithUnsentWork();
  const poisoned = {
    get avatars() {
      throw new Error('Damaged');
    },
  };
  const transform = {
    in: (slice: unknown) => slice,
    out: (slice: unknown, name: string) => (name === 'avatars' ? poisoned : slice),
  };

  const before = storedText();
  const store = await launch(server, { getEncryptor: of(transform) });
  const later = suggest(store);

  expect(crashReports).not.toEqual([]);
  expect([...stateStorage.entries].filter(([key, text]) => key !== 'root' && text === before)).toHaveLength(1);
  expect(pending(await launch(server))).toEqual([suggestion, later]);
});

it('saves all else when the host cannot encode a slice, large or small', async () => {
  const server = await startServer();
  hasStorageFailed.next(false);
  const transform = {
    in: (slice: unknown, name: string) => {
      if (name === 'tracks' || name === 'avatars') throw new Error('Cannot be encoded');
      return slice;
    },
    out: (slice: unknown) => slice,
  };
  const suggestion = suggest(await launch(server, { getEncryptor: of(transform) }));

  expect(pending(await launch(server))).toEqual([suggestion]);
  expect(crashReports).not.toEqual([]);
  expect(hasStorageFailed.value).toBe(false);
});

it.each([{ previewContext: 'lesson' }, { integrationType: 'sco-track' } as const])(
  'neither restores nor overwrites in a launch with %j',
  async (urlLaunchParams) => {
    const { server } = await launchWithUnsentWork();
    const before = storedText();

    const store = await launch(server, { urlLaunchParams });
    expect(pending(store)).toEqual([]);
    suggest(store);
    await fastUpdatePersitedData();

    expect(storedText()).toBe(before);
  },
);

it("writes only the allowed slices, through the host's transform", async () => {
  const server = await startServer();
  const host = {
    persistence: { whitelist: ['lessonsSuggestion', 'appParams'] },
    getEncryptor: of({
      in: (slice: unknown) => btoa(JSON.stringify(slice)),
      out: (stored: unknown) => JSON.parse(atob(stored as string)),
    }),
  };
  const suggestion = suggest(await launch(server, host));

  expect(pending(await launch(server, host))).toEqual([suggestion]);
  expect(JSON.parse(storedText())).toEqual({ lessonsSuggestion: expect.any(String), unsentWork: expect.any(String) });
});

it('keeps what an expired token has set aside, of the allowed slices', async () => {
  const server = await startServer();
  const host = { persistence: { whitelist: ['lessonsSuggestion'] } };
  const store = await launch(server, host);
  signIn(store, server);
  const suggestion = suggest(store);
  store.dispatch(createActiveLesson(attempt()));
  store.dispatch({ type: LOGOUT, logoutConfig: { fromAuthError: true } });

  const restarted = await launch(server, host);
  signIn(restarted, server);
  expect([pending(restarted), getAllLessonActiveTempList(restarted.getState())]).toEqual([[suggestion], []]);
});

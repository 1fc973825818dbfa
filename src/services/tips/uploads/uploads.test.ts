import { waitFor } from '@testing-library/react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import {
  createNewTip,
  createOneTimelinePartPerAsset,
  createTipAsset,
  createTipIconList,
} from '#/models/tips/tipFactories';
import { getTipAssets } from '#/models/tips/video/videoData';
import type { AppStore } from '#/store/types';
import type { Fault } from '#dev-server/kit/trouble';
import type { DevServer } from '#dev-server/startDevServer';
import { launch } from '#test/launch';
import { disk } from '#test/platform/fileSystem';
import { signIn, startServer, startSignedInApp } from '#test/testApp';
import { addTimelineAndAssetsToTips, deleteMultipleLocalTips, updateLocalTip } from '../editing/localActions';
import { startTipUploadProcess, stopTipUploadProcess } from './startTipUploadProcess';

const SIGNING = 'signed-upload-request';
const STORAGE = 'PUT /storage/';
const ALL_UPLOADED = ['uploaded', 'uploaded', 'uploaded'];

const withCover = (tip: Tip, localUrl: string): Tip => {
  disk.add(localUrl);
  return { ...tip, notion: { ...tip.notion, icons: createTipIconList({ localUrl }) } };
};
const createArticle = () =>
  withCover(createNewTip({ tipsType: 'information', notion: { name: 'Light', content: 'Warm.' } }), '/documents/a.jpg');

function addVideo({ dispatch }: AppStore, ...paths: string[]) {
  const tip = createNewTip();
  const assets = paths.map((localUrl) => createTipAsset({ localUrl, duration: 1 }));
  for (const path of paths) disk.add(path);
  dispatch(addTimelineAndAssetsToTips({ tips: tip, assets, timeline: createOneTimelinePartPerAsset(assets), pos: 0 }));
  return tip;
}

const run = (store: AppStore) => store.dispatch(startTipUploadProcess());
const tipOf = ({ getState }: AppStore, { cid }: Tip) => getCurrentEditedTip(getState(), cid);
const coverOf = (store: AppStore, tip: Tip) => tipOf(store, tip)?.notion?.icons?.[0];
const statuses = ({ getState }: AppStore) => Object.values(getState().memberTips.uploads).map(({ status }) => status);
const sent = ({ trouble }: DevServer) =>
  trouble.requests.filter(({ method, path }) => method === 'PUT' && path.startsWith('/storage/'));
const contentOf = async (url = '') => (await fetch(url)).text();

afterEach(() => stopTipUploadProcess()(jest.fn(), jest.fn()));

test.each<[string, string, Fault, string]>([
  ['the storage refuses it', STORAGE, { status: 403 }, 'error'],
  ['the answer of the storage is lost', STORAGE, { drop: 'answer' }, 'error'],
  ['the server will not sign it', SIGNING, { status: 400 }, 'error'],
  ['the signed answer has no address', SIGNING, { status: 200, body: { signedRequest: 'x', url: '' } }, 'error'],
  ['there is no network', SIGNING, { drop: 'request' }, 'requested'],
  ['the server cannot work', SIGNING, { status: 503 }, 'requested'],
])('when %s, a file holds back no other that could be sent, and is sent later', async (_, route, fault, expected) => {
  const { store, server } = await startSignedInApp();
  const video = addVideo(store, '/documents/one.mp4', '/documents/two.mov');
  const article = createArticle();
  store.dispatch(updateLocalTip(article));
  server.trouble.on(route, { ...fault, times: 1 });
  const seen = new Set<string>();
  store.subscribe(() => seen.add(statuses(store).join()));

  run(store);
  await waitFor(() => expect(statuses(store)).toEqual(ALL_UPLOADED));

  expect(seen.has('error,uploaded,uploaded')).toBe(expected === 'error');
  for (const { url, localUrl } of [...getTipAssets(tipOf(store, video)), coverOf(store, article)!]) {
    expect(await contentOf(url)).toBe(localUrl);
  }
});

test('a file that the device has lost holds back no other; one in a folder that was moved is found', async () => {
  const { store, server } = await startSignedInApp();
  addVideo(store, '/documents/lost.mp4', '/before-the-update/moved.mp4', '/documents/here.mp4');
  for (const path of ['/documents/lost.mp4', '/before-the-update/moved.mp4']) disk.delete(path);
  disk.add('/documents/moved.mp4');

  run(store);
  await waitFor(() => expect(statuses(store)).toEqual(['error', 'uploaded', 'uploaded']));
  expect(sent(server).map(({ headers }) => headers['content-type'])).toEqual(['video/mp4', 'video/mp4']);
});

test('a restart sends the whole file again, and the tip gets one address', async () => {
  const server = await startServer();
  const store = await launch(server);
  signIn(store, server);
  const article = createArticle();
  store.dispatch(updateLocalTip(article));
  server.trouble.on(STORAGE, { answerDelayMs: 60_000, times: 1 });
  run(store);
  run(store);
  await waitFor(() => expect(sent(server)).toHaveLength(1));
  store.dispatch(stopTipUploadProcess());

  const restarted = await launch(server);
  expect(coverOf(restarted, article)?.url).toBeUndefined();
  run(restarted);
  await waitFor(() => expect(statuses(restarted)).toEqual(['uploaded']));
  expect([sent(server).length, await contentOf(coverOf(restarted, article)?.url)]).toEqual([2, '/documents/a.jpg']);
});

const EDITS_MEANWHILE: [string, (store: AppStore, article: Tip) => void, string | undefined][] = [
  ['deletes the tip', ({ dispatch }, { cid }) => dispatch(deleteMultipleLocalTips([cid])), undefined],
  [
    'removes the cover',
    ({ dispatch }, tip) => dispatch(updateLocalTip({ ...tip, notion: { ...tip.notion, icons: null } })),
    undefined,
  ],
  [
    'chooses another cover',
    ({ dispatch }, tip) => dispatch(updateLocalTip(withCover(tip, '/documents/b.jpg'))),
    '/documents/b.jpg',
  ],
];

test.each(EDITS_MEANWHILE)('an author who %s meanwhile is not overruled', async (_, edit, expected) => {
  const { store, server } = await startSignedInApp();
  const article = createArticle();
  store.dispatch(updateLocalTip(article));
  const later = addVideo(store, '/documents/later.mp4');
  server.trouble.on(STORAGE, { answerDelayMs: 300, times: 1 });
  run(store);
  await waitFor(() => expect(sent(server)).toHaveLength(1));

  edit(store, article);
  await waitFor(() => expect(getTipAssets(tipOf(store, later))[0]?.url).toBeTruthy());

  expect(coverOf(store, article)?.localUrl).toBe(expected);
  expect(Object.keys(store.getState().memberTips.uploads)).not.toContain('/documents/a.jpg');
});

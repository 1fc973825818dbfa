import { lastValueFrom } from 'rxjs';
import {
  getCurrentEditedTip,
  getDraftTipsList,
  getRefusedTipsList,
  getValidatedTipsList,
} from '#/models/tips/editing/editList';
import { getTipsThatNeedToBeUpdated } from '#/models/tips/editing/publication';
import { rebaseTip } from '#/models/tips/editing/rebaseTip';
import { getRemainingFilesToUpload, getUploadInError } from '#/models/tips/editing/uploads';
import type { Tip, TipNotion } from '#/models/tips/tip';
import {
  createNewTip,
  createOneTimelinePartPerAsset,
  createTipAsset,
  createTipIconList,
} from '#/models/tips/tipFactories';
import { getTip } from '#/models/tips/tipsSelectors';
import { getTipAssets, getTipVideoMetaData, withVideoMetaData } from '#/models/tips/video/videoData';
import { fileSystem } from '#/platform/storage/fileSystem';
import { syncTempData } from '#/services/sync/synchronisation';
import type { AppStore } from '#/store/types';
import { tips } from '#dev-server/seed/tips';
import { startSignedInApp } from '#test/testApp';
import {
  createorUpdateTip,
  deleteTip,
  fetchDeletedTips,
  fetchEditTips,
  massRestoreDeletedTips,
  unpublishTip,
} from './actions';
import { changeTipCover } from './changeTipCover';
import { deleteDrafts } from './deleteDrafts';
import {
  addTimelineAndAssetsToTips,
  createLocalTip,
  deleteMultipleLocalTips,
  editLocalTip,
  updateLocalTip,
} from './localActions';
import { askForPublication } from './publishing';
import { tipFileUploadError, tipFileUploadSuccess } from './uploadActions';

const TEXTS = { name: 'Smile on the phone', content: 'It can be heard.' };
const COVER = { sourceFilePath: 'file:///cover.jpg', finalUrl: 'https://files.example/cover.jpg' };

const flagged = (tipsType: Tip['tipsType'], notion: TipNotion): Tip => ({
  ...createNewTip({ tipsType, notion }),
  _canBePublished: true,
});
const articleWithCover = () =>
  flagged('information', { ...TEXTS, icons: createTipIconList({ localUrl: COVER.sourceFilePath }) });
const withTitle =
  (name: string) =>
  (tip: Tip): Tip => ({ ...tip, notion: { ...tip.notion, name } });
const readyTips = (store: AppStore) => Object.values(getTipsThatNeedToBeUpdated(store.getState()));
const sendReadyTips = (store: AppStore) =>
  Promise.all(readyTips(store).map((tip) => lastValueFrom(store.dispatch(createorUpdateTip(tip)))));

test('a tip waits until its publication is asked for and it is complete', async () => {
  const { store } = await startSignedInApp();
  const ready = [flagged('information', TEXTS), flagged('question', { name: 'Why?' })];
  const waiting = [
    createNewTip({ tipsType: 'information', notion: TEXTS }),
    flagged('information', { name: 'No content' }),
    flagged('information', { ...TEXTS, icons: createTipIconList({ url: '/on/the/device.jpg' }) }),
    flagged('information', { ...TEXTS, quizz: { questions: [{ _id: 'q', type: 'simple', choices: [] }] } }),
    flagged('question', {}),
    flagged('tips', TEXTS),
  ];
  for (const tip of [...waiting, ...ready]) store.dispatch(createLocalTip(tip));

  expect(readyTips(store)).toEqual(ready);
});

test('a video is sent once its recordings are uploaded, and still plays from the device', async () => {
  const { store, server } = await startSignedInApp();
  const tip = flagged('tips', { ...TEXTS, video: [{ coverImageUrl: 'cover.jpg' }] });
  const take = createTipAsset({ localUrl: 'file:///take.mp4', duration: 4000 });
  const assets = [take, createTipAsset({ localUrl: take.localUrl })];
  store.dispatch(
    addTimelineAndAssetsToTips({ tips: tip, assets, timeline: createOneTimelinePartPerAsset([take]), pos: 0 }),
  );

  store.dispatch(tipFileUploadError({ sourceFilePath: take.localUrl! }));
  expect(getUploadInError(store.getState(), tip.cid)).toMatchObject([{ assetCid: take.cid, error: '500' }]);
  expect(getRemainingFilesToUpload(store.getState())).toHaveLength(1);
  expect(readyTips(store)).toEqual([]);

  store.dispatch(tipFileUploadSuccess({ sourceFilePath: take.localUrl!, finalUrl: 'https://files.example/take.mp4' }));
  await sendReadyTips(store);

  expect(JSON.stringify(server.trouble.requests.at(-1)!.body)).not.toMatch(/local|_canBePublished/);
  expect(getTipAssets(getCurrentEditedTip(store.getState(), tip.cid))).toEqual([
    { ...take, url: 'https://files.example/take.mp4' },
  ]);
  expect(getTip(store.getState(), tip.cid)).toMatchObject({ status: 'completed', _id: expect.any(String) });
  expect(readyTips(store)).toEqual([]);
});

test('a change made while the tip is under way is sent too', async () => {
  const { store, server } = await startSignedInApp();
  const tip = flagged('information', TEXTS);
  store.dispatch(updateLocalTip(tip));

  const sending = sendReadyTips(store);
  store.dispatch(updateLocalTip({ ...tip, notion: { ...tip.notion, name: 'Second thoughts' } }));
  await sending;
  await sendReadyTips(store);

  expect(tips(server.db).get(tip.cid)?.notion?.name).toBe('Second thoughts');
  expect(readyTips(store)).toEqual([]);
});

test("a change of a published tip goes out by itself, also once the author's list was fetched", async () => {
  const { store, server } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchEditTips()));
  const [published] = getValidatedTipsList(store.getState());
  store.dispatch(editLocalTip(published!.cid, withTitle('Renamed')));

  await sendReadyTips(store);
  expect(tips(server.db).get(published!.cid)?.notion?.name).toBe('Renamed');
});

test('a tip that was refused, here or elsewhere, waits for another "Publish"', async () => {
  const { store, server } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchEditTips()));
  const [here, elsewhere] = getValidatedTipsList(store.getState());
  const rename = (tip: Tip) => store.dispatch(editLocalTip(tip.cid, withTitle('Renamed')));
  rename(elsewhere!);
  await lastValueFrom(store.dispatch(unpublishTip(here!)));
  Object.assign(tips(server.db).get(elsewhere!.cid)!, { validationStatus: 'refused' });
  await lastValueFrom(store.dispatch(fetchEditTips()));
  rename(here!);
  expect(readyTips(store)).toEqual([]);

  store.dispatch(askForPublication(here!.cid, undefined));
  await lastValueFrom(store.dispatch(fetchEditTips()));
  expect(readyTips(store)).toMatchObject([{ cid: here!.cid }]);
});

test('a change made on a list that has stayed open takes nothing back that was made on another device', async () => {
  const { store, server } = await startSignedInApp();
  await lastValueFrom(store.dispatch(fetchEditTips()));
  const { cid } = getValidatedTipsList(store.getState())[0]!;
  const stored = tips(server.db).get(cid)!;
  tips(server.db).set(cid, { ...stored, notion: { ...stored.notion, content: 'Written elsewhere' } });

  store.dispatch(editLocalTip(cid, withTitle('Renamed')));
  await lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });

  expect(tips(server.db).get(cid)?.notion).toMatchObject({ name: 'Renamed', content: 'Written elsewhere' });
  expect(store.getState().memberTips.tempTips).toEqual({});
});

test('a recording that has been downloaded here takes no cut back that was made on another device', () => {
  const ring = { cid: 'ring', type: 'video-generic', url: 'https://files.example/ring.mp4' };
  const base = withVideoMetaData(createNewTip(), { assets: [ring] });
  const local = withVideoMetaData(withTitle('Renamed')(base), { assets: [{ ...ring, localUrl: 'file:///ring.mp4' }] });

  const rebased = rebaseTip(local, base, withVideoMetaData(base, { duration: 3000 }));
  expect(rebased.notion?.name).toBe('Renamed');
  expect(getTipVideoMetaData(rebased)).toMatchObject({ duration: 3000, assets: [{ localUrl: 'file:///ring.mp4' }] });
});

test('in a browser, two tips with the same picture both get it', async () => {
  jest.replaceProperty(fileSystem, 'isAvailable', false);
  const { store } = await startSignedInApp();
  const articles = [flagged('information', TEXTS), flagged('information', TEXTS)];
  for (const tip of articles) {
    store.dispatch(createLocalTip(tip));
    await store.dispatch(changeTipCover(tip.cid, { path: 'data:image/png;base64,iVBORw0KGgo=' }));
  }
  for (const { sourceFilePath } of getRemainingFilesToUpload(store.getState())) {
    store.dispatch(tipFileUploadSuccess({ sourceFilePath, finalUrl: COVER.finalUrl }));
  }

  for (const { cid } of articles) {
    expect(getCurrentEditedTip(store.getState(), cid)?.notion?.icons).toMatchObject([{ url: COVER.finalUrl }]);
  }
});

test.each([
  ['while it is under way', undefined],
  ['while its answer is lost', 'answer'],
  ['before it has left', 'request'],
] as const)('a tip deleted %s is not published', async (_, dropped) => {
  const { store, server } = await startSignedInApp();
  const tip = flagged('information', TEXTS);
  store.dispatch(updateLocalTip(tip));
  server.trouble.on('PUT', { drop: dropped, times: 1 });

  const sending = sendReadyTips(store).catch(() => {});
  store.dispatch(deleteDrafts([tip]));
  await sending;
  await lastValueFrom(store.dispatch(fetchEditTips()));
  expect(getCurrentEditedTip(store.getState(), tip.cid)).toBeUndefined();

  await lastValueFrom(store.dispatch(syncTempData()), { defaultValue: undefined });
  expect(tips(server.db).get(tip.cid)?.isDeleted).toBe(dropped === 'request' ? undefined : true);
  expect(store.getState().memberTips).toMatchObject({ tipsToDelete: {}, tempTips: {} });
});

test('a device whose clock is ahead sends a tip once', async () => {
  const { store } = await startSignedInApp();
  store.dispatch(createLocalTip({ ...flagged('information', TEXTS), localUpdatedAt: Date.now() + 3_600_000 }));
  await sendReadyTips(store);
  expect(readyTips(store)).toEqual([]);
});

test('an article published before its cover arrived is sent again with it', async () => {
  const { store, server } = await startSignedInApp();
  const tip = articleWithCover();
  store.dispatch(updateLocalTip(tip));
  await sendReadyTips(store);
  await lastValueFrom(store.dispatch(fetchEditTips()));

  store.dispatch(tipFileUploadSuccess(COVER));
  await sendReadyTips(store);

  expect(tips(server.db).get(tip.cid)?.notion).toMatchObject({ ...TEXTS, icons: [{ url: COVER.finalUrl }] });
  expect(readyTips(store)).toEqual([]);
});

test('of two covers that are still on their way, the later one is published', async () => {
  const { store, server } = await startSignedInApp();
  const tip = articleWithCover();
  const later = { sourceFilePath: 'file:///later.jpg', finalUrl: 'https://files.example/later.jpg' };
  store.dispatch(updateLocalTip(tip));
  await sendReadyTips(store);
  const icons = createTipIconList({ localUrl: later.sourceFilePath });
  store.dispatch(editLocalTip(tip.cid, ({ notion, ...fields }) => ({ ...fields, notion: { ...notion, icons } })));
  await sendReadyTips(store);

  for (const upload of [COVER, later]) store.dispatch(tipFileUploadSuccess(upload));
  await sendReadyTips(store);

  expect(tips(server.db).get(tip.cid)?.notion?.icons).toMatchObject([{ url: later.finalUrl }]);
});

test('the cover of a discarded change is never published', async () => {
  const { store } = await startSignedInApp();
  const withCover = articleWithCover();
  store.dispatch(updateLocalTip({ ...withCover, notion: TEXTS }));
  await sendReadyTips(store);

  store.dispatch(updateLocalTip(withCover));
  store.dispatch(deleteMultipleLocalTips([withCover.cid]));
  store.dispatch(tipFileUploadSuccess(COVER));

  expect(store.getState().memberTips.tempTips).toEqual({});
});

test('a tip moves through the lists of its author', async () => {
  const { store } = await startSignedInApp();
  const tip = createNewTip({ tipsType: 'information', notion: TEXTS });
  const listsWithTip = () =>
    Object.entries({ getDraftTipsList, getValidatedTipsList, getRefusedTipsList })
      .filter(([, select]) => select(store.getState()).some(({ cid }) => cid === tip.cid))
      .map(([name]) => name);

  store.dispatch(createLocalTip(tip));
  expect(listsWithTip()).toEqual([]);
  store.dispatch(updateLocalTip({ ...tip, _canBePublished: true }));
  expect(listsWithTip()).toEqual(['getDraftTipsList']);
  await sendReadyTips(store);
  expect(listsWithTip()).toEqual(['getValidatedTipsList']);
  await lastValueFrom(store.dispatch(unpublishTip(tip)));
  expect(listsWithTip()).toEqual(['getRefusedTipsList']);
  await lastValueFrom(store.dispatch(deleteTip(tip)));
  expect(listsWithTip()).toEqual([]);

  await lastValueFrom(store.dispatch(fetchDeletedTips()));
  await lastValueFrom(store.dispatch(massRestoreDeletedTips(Object.keys(store.getState().memberTips.deletedTips))));
  expect(listsWithTip()).toEqual(['getRefusedTipsList']);
});

/*
 * Takes the media services through a tip's life with clips that lie on the disk. One long test
 * downloads missing files, cuts the frames, checks that a second run has nothing to do, and
 * deletes it all again. The others look at where a cover is cut and how recordings become assets.
 * The tests share one document folder and the `toolRuns` list, in which the positions asked of the
 * video tool can be read back.
 */
import { existsSync, readdirSync } from 'node:fs';
import { firstValueFrom, lastValueFrom, toArray } from 'rxjs';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { createNewTip, createTipAsset, createTipTimeline } from '#/models/tips/tipFactories';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { withVideoMetaData } from '#/models/tips/video/videoData';
import { fileSystem } from '#/platform/storage/fileSystem';
import type { AppStore } from '#/store/types';
import { makeClip } from '#test/makeClip';
import { toDiskPath } from '#test/platform/diskFileSystem';
import { toolRuns } from '#test/platform/videoTools';
import { startSignedInApp } from '#test/testApp';
import { createLocalTip } from '../editing/localActions';
import {
  checkIfAllTipsAssetsAreLocal,
  createLocalAssetsFromMultipleVideoData,
  downloadTipsAssetsToLocal,
} from './assetFiles';
import { generateTipsAssetsVideoFrames } from './assetFrames';
import { generateTipsCoverImageFromTimelineAndAssets } from './coverImage';
import { deleteLocalTips } from './deletion';

// Jest lifts this call above the imports, so the services get the disk version as well. The
// factory requires its module itself, because no import is bound yet when it is set up.
jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

const { documentFolder, cacheFolder } = fileSystem;

beforeEach(() => {
  // Emptied in place, as the list is shared with the module that fills it. Without this, a test
  // would also count the runs of the one before.
  toolRuns.length = 0;
});

/**
 * The tip that comes back is a snapshot. What the services change later is found in the store
 * only, which is why the tests read it again with `getCurrentEditedTip`.
 */
function storeTip(store: AppStore, assets: readonly TipAsset[]): Tip {
  const tip = withVideoMetaData(createNewTip(), { assets });
  store.dispatch(createLocalTip(tip));
  return tip;
}

test('a tip made elsewhere gets the files that it lacks, and then its frames', async () => {
  const { store, server } = await startSignedInApp();
  const here = createTipAsset({
    // Stored when the document folder was elsewhere, as on ios before an update of the app.
    localUrl: `/old${documentFolder}/here.mp4`,
    url: `${server.url}/never-asked.mp4`,
    duration: 1900,
  });
  // This asset names a local file that was never made. A path alone must not count as a local
  // copy, so the check below has to say false.
  const elsewhere = createTipAsset({ url: `${server.url}/media/tips/unplug.webm?v=1`, duration: 6000 });
  makeClip(`${documentFolder}/here.mp4`);
  const tip = storeTip(store, [here, { ...elsewhere, localUrl: `${documentFolder}/gone.mp4` }]);
  expect(await firstValueFrom(checkIfAllTipsAssetsAreLocal(tip))).toBe(false);

  const network = jest.spyOn(globalThis, 'fetch');
  // Only the first request is answered with 503; the spy lets later ones through to the server.
  // The same address is therefore asked twice, and the `url` of the file that is here already
  // never.
  network.mockResolvedValueOnce(new Response('Busy', { status: 503 }));
  expect(await lastValueFrom(store.dispatch(downloadTipsAssetsToLocal(tip)).pipe(toArray()))).toEqual([100]);
  expect(network.mock.calls).toEqual([[elsewhere.url], [elsewhere.url]]);
  expect(await firstValueFrom(checkIfAllTipsAssetsAreLocal(getCurrentEditedTip(store.getState(), tip.cid)))).toBe(true);

  const makeFrames = () => lastValueFrom(store.dispatch(generateTipsAssetsVideoFrames(tip)).pipe(toArray()));
  // Two assets give 1/2 and 2/2 of the work, so 50 and 100. The old `tip` is passed on purpose:
  // the thunk looks up the stored one, which knows the downloaded file.
  expect(await makeFrames()).toEqual([50, 100]);
  const { frames } = store.getState().memberTips;
  // Only whole seconds count: 1900 ms give one picture, 6000 ms give six.
  expect([frames[here.cid]?.length, frames[elsewhere.cid]?.length]).toEqual([1, 6]);
  expect(Object.values(frames).flat().map(toDiskPath).every(existsSync)).toBe(true);

  toolRuns.length = 0;
  // The lists have 1 and 6 entries by now, which equals the whole seconds of each asset, so the
  // tool is not started.
  await makeFrames();
  expect(toolRuns).toEqual([]);

  // Nothing of it stays, and what the timeline draws is made again when the tip comes back.
  await lastValueFrom(store.dispatch(deleteLocalTips([getCurrentEditedTip(store.getState(), tip.cid)!, tip])), {
    defaultValue: undefined,
  });
  // The deletion was given the stored tip and the old snapshot of it, so some files are asked for
  // twice. A file that is gone already must not stop the rest.
  expect(readdirSync(documentFolder)).toEqual([]);
  expect(store.getState().memberTips).toMatchObject({ tempTips: {}, frames: {} });
});

// Traced through `findCover`: 1400 + 1000 = 2400 ms rounds to second 2. From 600 to 900 there is
// no room for a further second, so 600 ms is used and rounds to 1. In the last row second 4 lies
// beyond the clip of 3.4 s, and one step back gives 3.
test.each([
  ['a second after its start', { startPos: 1400, endPos: 3000 }, ['00:00:02.000']],
  ['at the start of a short part', { startPos: 600, endPos: 900 }, ['00:00:01.000']],
  [
    'further back, where the file has no more picture',
    { startPos: 3000, endPos: 4000 },
    ['00:00:04.000', '00:00:03.000'],
  ],
])('the cover is taken %s', async (_place, part, positions) => {
  const asset = createTipAsset({ localUrl: makeClip(`${documentFolder}/take.mp4`, { seconds: 3.4 }) });
  const timeline = [createTipTimeline({ ...part, assetId: asset.cid })];
  const cover = await lastValueFrom(generateTipsCoverImageFromTimelineAndAssets(timeline, [asset]));
  expect(existsSync(cover!)).toBe(true);
  // A position without a picture is tried several times before the search moves on. The set folds
  // those repeats and keeps the order of the first tries.
  expect([...new Set(toolRuns.map(([, position]) => position))]).toEqual(positions);
});

test('a recording that cannot be read has no cover', async () => {
  const asset = createTipAsset({ localUrl: `${documentFolder}/gone.mp4` });
  const timeline = [createTipTimeline({ endPos: 2000, assetId: asset.cid })];
  expect(await lastValueFrom(generateTipsCoverImageFromTimelineAndAssets(timeline, [asset]))).toBeUndefined();
  // Five steps back with three runs each. The search does not end early when it reaches second 0,
  // so the count stays 15.
  expect(toolRuns).toHaveLength(15);
});

test('recordings become assets in their order, also when the first try stopped half way', async () => {
  const videos = ['first', 'second'].map((name) => ({ url: `file://${cacheFolder}/${name}.mp4`, duration: 2000 }));
  const collect = () => lastValueFrom(createLocalAssetsFromMultipleVideoData(videos));

  makeClip(`${cacheFolder}/first.mp4`);
  // Only the first recording exists, so the whole batch fails. The second try gets the same list,
  // and the first clip is not made anew: whatever the failed try did with it must not stand in the
  // way.
  await expect(collect()).rejects.toThrow();
  makeClip(`${cacheFolder}/second.mp4`);
  await expect(collect()).resolves.toMatchObject([
    { localUrl: `${documentFolder}/first.mp4`, duration: 2000, type: 'video-generic' },
    { localUrl: `${documentFolder}/second.mp4` },
  ]);
});

/*
 * Tests when the wrapper lets the editor through, and what the preparation leaves in the store.
 * The cases are a published tip whose file is on the device, a published one whose file must be
 * downloaded, and a draft. Each puts its tip in a real store, renders the wrapper around a plain
 * text, and takes that text as the sign that the editor is open.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { createNewTip, createOneTimelinePartPerAsset, createTipAsset } from '#/models/tips/tipFactories';
import { getTipsWithAssociatedColorInTimeline } from '#/models/tips/video/partColors';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { getTipAssets, withVideoMetaData } from '#/models/tips/video/videoData';
import { fileSystem } from '#/platform/storage/fileSystem';
import { createLocalTip, tipsSetAssetFrames } from '#/services/tips/editing/localActions';
import { FETCH_EDIT_TIPS } from '#/store/ActionTypes';
import { useAppSelector } from '#/store/hooks';
import { resolve } from '#/store/requestActions';
import type { AppStore } from '#/store/types';
import { makeClip } from '#test/makeClip';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { TipsVideoEditGenerationWrapper } from './TipsVideoEditGenerationWrapper';

// The factory requires its module itself, because Jest moves this call above the imports, where
// imported names cannot be used yet.
jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

/**
 * Reads the tip from the store as a screen would, so that what the preparation stores reaches the
 * wrapper as a new `tips`.
 */
function Wrapper({ cid }: { cid: string }) {
  const tip = useAppSelector((state) => getCurrentEditedTip(state, cid));
  return (
    <TipsVideoEditGenerationWrapper tips={tip!} onClose={() => {}}>
      <Text>The editor</Text>
    </TipsVideoEditGenerationWrapper>
  );
}

/**
 * The timeline has its colours already, so the preparation finds none to add and has no reason to
 * store the tip.
 */
const publishedTip = (asset: TipAsset): Tip => ({
  ...getTipsWithAssociatedColorInTimeline(
    withVideoMetaData(createNewTip(), { assets: [asset], timeline: createOneTimelinePartPerAsset([asset]) }),
  ),
  status: 'completed',
});

test('a published tip that is whole on the device opens at once, and is not stored again', async () => {
  const { store } = await startSignedInApp();
  const asset = createTipAsset({ localUrl: makeClip(`${fileSystem.documentFolder}/take.mp4`), duration: 2000 });
  const tip = publishedTip(asset);
  store.dispatch(createLocalTip(tip));
  // With the frames in the store before the render, both halves of the progress start at 100, so
  // the text can be expected without waiting.
  store.dispatch(tipsSetAssetFrames({ asset, frames: ['1.jpg', '2.jpg'] }));
  renderWithStore(<Wrapper cid={tip.cid} />);
  screen.getByText('The editor');
  // The check for local files is asynchronous. The pause gives a late write the time to happen, so
  // that the next line would notice it.
  await new Promise((resolve) => setTimeout(resolve, 300));
  // Compares by identity: even an equal copy would mean that the tip had been stored again.
  expect(store.getState().memberTips.tempTips[tip.cid]).toBe(tip);
});

test('one made elsewhere opens once its file is here, and stays the copy of the server', async () => {
  const { store, server } = await startSignedInApp();
  const url = `${server.url}/media/tips/unplug.webm`;
  const asset = createTipAsset({ url, localUrl: `${fileSystem.documentFolder}/gone.webm`, duration: 6000 });
  const tip = publishedTip(asset);
  // The spy still lets requests through and only records them. It is set after the app has
  // started, so the requests of the start are not counted.
  const network = jest.spyOn(globalThis, 'fetch');

  // The second time, the server's list has made the app forget the file.
  for (const _visit of ['first', 'second']) {
    // Puts back the tip whose `localUrl` points to a file that does not exist, which undoes what
    // the previous visit stored.
    store.dispatch({ type: resolve(FETCH_EDIT_TIPS), payload: [tip], originalData: { known: {} } });
    const { unmount } = renderWithStore(<Wrapper cid={tip.cid} />);
    await waitFor(() => screen.getByText('The editor'));
    await waitFor(() => expect(hasItsFile(store, tip)).toBe(true));
    unmount();
  }
  // One request for two visits: the second has to find the file that the first one downloaded.
  expect(network.mock.calls).toEqual([[url]]);
  expect(store.getState().memberTips).toMatchObject({ tempTips: {}, frames: { [asset.cid]: { length: 6 } } });
});

test('a draft from elsewhere opens at once, and gets its frames meanwhile', async () => {
  const { store, server } = await startSignedInApp();
  const asset = createTipAsset({ url: `${server.url}/media/tips/bulb.webm`, duration: 6000 });
  // The status is what matters here: this tip has neither a local file nor frames, and would be
  // held back if it were published.
  const tip: Tip = { ...publishedTip(asset), status: 'draft' };
  store.dispatch({ type: resolve(FETCH_EDIT_TIPS), payload: [tip], originalData: { known: {} } });
  renderWithStore(<Wrapper cid={tip.cid} />);
  screen.getByText('The editor');
  await waitFor(() => expect(store.getState().memberTips.frames[asset.cid]).toHaveLength(6));
});

/**
 * The asset starts with an address that ends in `gone.webm`, so this ending shows that the
 * downloaded file has taken its place.
 */
const hasItsFile = (store: AppStore, { cid }: Tip) =>
  getTipAssets(getCurrentEditedTip(store.getState(), cid))[0]?.localUrl?.endsWith('/unplug.webm');

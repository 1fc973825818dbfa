import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { createNewTip, createOneTimelinePartPerAsset, createTipAsset } from '#/models/tips/tipFactories';
import { getTipsWithAssociatedColorInTimeline } from '#/models/tips/video/partColors';
import type { TipAsset } from '#/models/tips/video/tipVideo';
import { withVideoMetaData } from '#/models/tips/video/videoData';
import { fileSystem } from '#/platform/storage/fileSystem';
import { createLocalTip, tipsSetAssetFrames } from '#/services/tips/editing/localActions';
import { useAppSelector } from '#/store/hooks';
import { makeClip } from '#test/makeClip';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { TipsVideoEditGenerationWrapper } from './TipsVideoEditGenerationWrapper';

jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

function Wrapper({ cid }: { cid: string }) {
  const tip = useAppSelector((state) => getCurrentEditedTip(state, cid));
  return (
    <TipsVideoEditGenerationWrapper tips={tip!} onClose={() => {}}>
      <Text>The editor</Text>
    </TipsVideoEditGenerationWrapper>
  );
}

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
  store.dispatch(tipsSetAssetFrames({ asset, frames: ['1.jpg', '2.jpg'] }));
  renderWithStore(<Wrapper cid={tip.cid} />);
  screen.getByText('The editor');
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(store.getState().memberTips.tempTips[tip.cid]).toBe(tip);
});

test('one made elsewhere, or whose file is gone, opens once it is here', async () => {
  const { store, server } = await startSignedInApp();
  const asset = createTipAsset({
    url: `${server.url}/media/tips/unplug.webm`,
    localUrl: `${fileSystem.documentFolder}/gone.webm`,
    duration: 6000,
  });
  const tip = publishedTip(asset);
  store.dispatch(createLocalTip(tip));
  renderWithStore(<Wrapper cid={tip.cid} />);
  screen.getByText('Loading...');
  await waitFor(() => screen.getByText('The editor'), { timeout: 20_000 });
  expect(store.getState().memberTips.frames[asset.cid]).toHaveLength(6);
});

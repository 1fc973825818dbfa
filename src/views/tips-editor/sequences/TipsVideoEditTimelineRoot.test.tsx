/*
 * Opens the second of two sequences and lets the upload of the first one end while the delete
 * question is on screen. The deletion has to start from the tip as it stands at the answer, not as
 * it stood when the question came up, or the uploaded address would be lost again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { createNewTip, createOneTimelinePartPerAsset, createTipAsset } from '#/models/tips/tipFactories';
import { getTipsTimeline } from '#/models/tips/video/timelineParts';
import { getTipAssets, withVideoMetaData } from '#/models/tips/video/videoData';
import { addTimelineAndAssetsToTips } from '#/services/tips/editing/localActions';
import { tipFileUploadSuccess } from '#/services/tips/editing/uploadActions';
import { renderScreen } from '#test/renderScreen';
import { startSignedInApp } from '#test/testApp';
import { TipsEditionRouteContext } from '../TipsEditionRouteContext';
import { TipsVideoEditTimelineRoot } from './TipsVideoEditTimelineRoot';

test('an upload that ends while a deletion waits for its answer keeps its address', async () => {
  const { store } = await startSignedInApp();
  // The local path is what the upload below is matched by.
  const assets = ['first', 'second'].map((name) => createTipAsset({ localUrl: `/films/${name}.mp4`, duration: 2000 }));
  const timeline = createOneTimelinePartPerAsset(assets);
  const tips = withVideoMetaData(createNewTip(), { assets: [], timeline: [] });
  store.dispatch(addTimelineAndAssetsToTips({ tips, timeline, assets, pos: 0 }));
  // A function, so that each call reads the store anew and sees the tip after the dispatches.
  const stored = () => getCurrentEditedTip(store.getState(), tips.cid);

  renderScreen(
    'TipsEdit',
    ({ route }: Parameters<typeof TipsVideoEditTimelineRoot>[0]) => (
      <TipsEditionRouteContext value={{ tipsCid: tips.cid }}>
        <TipsVideoEditTimelineRoot route={route} />
      </TipsEditionRouteContext>
    ),
    { timelinePartId: timeline[1]!.cid },
  );
  fireEvent.press(await waitFor(() => screen.getByRole('button', { name: 'Delete video sequence' })));
  const confirm = await waitFor(() => screen.getByRole('button', { name: 'Delete' }));
  const finalUrl = 'https://films.example/1.mp4';
  // Falls between the two presses, and act lets the screen render the new tip before the answer.
  act(() => void store.dispatch(tipFileUploadSuccess({ sourceFilePath: '/films/first.mp4', finalUrl })));
  fireEvent.press(confirm);

  await waitFor(() => expect(getTipsTimeline(stored())).toHaveLength(1));
  // The second part was deleted, so the asset at index 0 is still the uploaded one.
  expect(getTipAssets(stored())[0]).toMatchObject({ url: finalUrl });
});

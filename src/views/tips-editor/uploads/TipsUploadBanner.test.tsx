/*
 * Checks which message the banner shows for different mixes of uploads. Each row lists the
 * outcomes of a tip's files; the test dispatches an upload for each, ends those that have an
 * outcome, and compares the texts on screen with the expected one.
 */
import { screen } from '@testing-library/react-native';
import { createNewTip } from '#/models/tips/tipFactories';
import { createTipsFileUpload, tipFileUploadError, tipFileUploadSuccess } from '#/services/tips/editing/uploadActions';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { TipsUploadBanner } from './TipsUploadBanner';

/**
 * A waiting file has no closing action, so its upload stays as it was created.
 */
const FINISH = { failed: tipFileUploadError, sent: tipFileUploadSuccess, waiting: undefined };
const UPLOADING = 'Files upload in progress...';
const RETRYING = 'Error during upload... trying again';

test.each<[(keyof typeof FINISH)[], string | undefined]>([
  [[], undefined],
  [['waiting'], UPLOADING],
  [['sent', 'waiting'], UPLOADING],
  [['failed', 'waiting'], UPLOADING],
  [['failed'], undefined],
  [['sent', 'failed'], undefined],
  [['failed', 'failed'], RETRYING],
  [['sent', 'sent'], undefined],
])('with files that are %j it says: %s', (files, expected) => {
  const { dispatch } = initStore();
  const tip = createNewTip();
  const upload = (tipCid: string, filePath: string) =>
    dispatch(createTipsFileUpload({ tipCid, filePath, uploadType: 'video-asset' }));
  // Another tip always has an upload under way, so the rows that expect no text also prove that it
  // isn't counted.
  upload('another tip', 'another');
  for (const [index, outcome] of files.entries()) {
    // The index serves as the path, which keeps the files of a row apart when they are ended.
    upload(tip.cid, String(index));
    const finish = FINISH[outcome];
    if (finish) dispatch(finish({ sourceFilePath: String(index), finalUrl: 'https://files.example/one.mp4' }));
  }
  renderWithStore(<TipsUploadBanner currentTip={tip} hasText />);
  // Looks for both texts, so a wrong one beside the right one fails too.
  expect([UPLOADING, RETRYING].filter((text) => screen.queryByText(text))).toEqual(expected ? [expected] : []);
});

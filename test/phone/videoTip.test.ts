import { existsSync } from 'node:fs';
import { act, screen } from '@testing-library/react-native';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { getRemainingFilesToUpload } from '#/models/tips/editing/uploads';
import { getTipCoverImageUrl, getTipVideoAssets } from '#/models/tips/video/videoData';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { getCurrentRouteName } from '#/navigation/navigationService';
import { fileSystem } from '#/platform/storage/fileSystem';
import { getCurrentState, getDispatch } from '#/store/store';
import { tips } from '#dev-server/seed/tips';
import { makeClip } from '#test/makeClip';
import { crashReports } from '#test/platform/crashReporter';
import { toDiskPath } from '#test/platform/diskFileSystem';
import { isScreenKeptAwake } from '#test/platform/keepAwake';
import { takes } from '#test/platform/videoCamera';
import { deviceVideos } from '#test/platform/videoPicker';
import { startServer } from '#test/testApp';
import { closeApp, complaints, eventually, openApp } from './device';
import { logIn, press, see, type } from './learner';

jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

const START = 'Press the button to start recording a new video sequence';
const ADD = 'Press the button to add a new video sequence';
const STOP = 'Click to stop the current video sequence.';
const IMPORT = 'Import a video from the library';
const WAIT = 'Video loading in progress...';

test('two takes and an import become a tip, which arrives once through a refusal and a restart', async () => {
  const server = await startServer({ lessonCount: 4 });
  const { cacheFolder } = fileSystem;
  openApp(server);
  await logIn();
  await see('See more');
  act(() => getDispatch()(goToEditTips({ tipsType: 'tips' })));

  await press('Validate permissions');
  takes.push(makeClip(`${cacheFolder}/first.mp4`, { seconds: 2.9 }), makeClip(`${cacheFolder}/second.mp4`));
  for (const button of [START, ADD]) {
    await eventually(() => screen.getByTestId('video-camera'));
    await press(button);
    await eventually(() => expect(isScreenKeptAwake()).toBe(true));
    await press(STOP);
  }
  await see(ADD);
  deviceVideos.library = { path: makeClip(`${cacheFolder}/library.mp4`, { size: '160x90' }), duration: 1950 };
  await press(IMPORT);
  await eventually(() => screen.getByLabelText(WAIT));
  await eventually(() => expect(screen.queryByLabelText(WAIT)).toBeNull());
  expect(isScreenKeptAwake()).toBe(false);

  const stopRefusing = server.trouble.on('signed-upload-request', { status: 403 });
  await press('Validate');
  await eventually(() => expect(getCurrentRouteName()).toBe('step1'));
  const tip = Object.values(getCurrentState().memberTips.tempTips)[0]!;
  const { frames } = getCurrentState().memberTips;
  expect(getTipVideoAssets(tip).map(({ duration }) => duration)).toEqual([2000, 2000, 1950]);
  expect(getTipVideoAssets(tip).map(({ cid }) => frames[cid]?.length)).toEqual([2, 2, 1]);
  expect([getTipCoverImageUrl(tip), ...Object.values(frames).flat()].map(toDiskPath).every(existsSync)).toBe(true);

  // Its frames lead to each sequence.
  await press('Video sequence edit 2');
  await eventually(() => expect(getCurrentRouteName()).toBe('EditVideoTimeline'));
  await press('Validate');
  await eventually(() => expect(getCurrentRouteName()).toBe('step1'));

  await press('Next');
  await press('Next');
  await type('Title', 'How to wrap a lamp');
  await type('Content', 'Start with the shade.');
  await eventually(() =>
    expect(getRemainingFilesToUpload(getCurrentState())).toMatchObject([{ status: 'error' }, {}, {}]),
  );
  await closeApp();
  stopRefusing();

  openApp(server);
  await see('See more');
  await eventually(() => expect(getRemainingFilesToUpload(getCurrentState())).toEqual([]));
  act(() => getDispatch()(goToEditTips({ tipsCid: tip.cid })));
  await press('Next');
  await press('Next');
  await press("I'm done!");
  await press('Submit for validation');

  const published = () => [...tips(server.db).values()].filter(({ notion }) => notion?.name === 'How to wrap a lamp');
  await eventually(() => expect(published()).toHaveLength(1));
  for (const { url } of getTipVideoAssets(published()[0])) expect((await fetch(url!)).ok).toBe(true);
  await eventually(() => expect(getCurrentState().memberTips.tempTips).toEqual({}));
  expect(getCurrentEditedTip(getCurrentState(), tip.cid)).toMatchObject({ status: 'completed' });
  expect(server.trouble.requests.filter(({ path }) => path.endsWith(`/member/tips/${tip.cid}`))).toHaveLength(1);

  expect(screen.queryByText('An error occurred, please try again later')).toBeNull();
  expect([...complaints, ...crashReports]).toEqual([]);
});

/*
 * Checks the video commands by the files that they leave behind: their size, their streams, their
 * number and their names. Clips are made in the cache folder and results go to the document
 * folder. `measure` asks ffprobe through the same `videoTools` that the commands use.
 */
import { readdirSync } from 'node:fs';
import { Platform } from 'react-native';
import { lastValueFrom } from 'rxjs';
import { fileSystem } from '#/platform/storage/fileSystem';
import { videoTools } from '#/platform/video/videoTools';
import { makeClip } from '#test/makeClip';
import { generateAllVideoFrames, generateFrame, getVideoDuration, padVideoToRatio } from './toolCommands';

jest.mock('#/platform/storage/fileSystem', () => require('#test/platform/diskFileSystem'));

const { documentFolder, cacheFolder } = fileSystem;

/**
 * Gives one line for each stream. A sound stream has no width, height or pixel format, so its line
 * is just `audio`.
 */
const measure = async (path: string) => {
  const entries = ['-v', 'error', '-show_entries', 'stream=codec_type,width,height,pix_fmt', '-of', 'csv=p=0', path];
  return (await videoTools.run('ffprobe', entries)).output.trim().split('\n');
};

// On ios the side follows the longer edge: 101 becomes 102, since yuv420p needs even sides, and
// 2000 is held at 1920. On android both clips end at 1280.
test.each([
  ['android', '90x160', 1280],
  ['android', '160x90', 1280],
  ['ios', '90x160', 160],
  ['ios', '75x101', 102],
  ['ios', '20x2000', 1920],
] as const)('on %s a video of %s is centred in a square of %i, and keeps its sound', async (os, size, side) => {
  // Must come before the command is built, because the padding filter differs by platform.
  jest.replaceProperty(Platform, 'OS', os);
  const videoInput = makeClip(`${cacheFolder}/${size}.mp4`, { size, seconds: 0.4 });
  // The path is written as in an address. On the disk the name has a plain space, which is what
  // `measure` looks for, while the result hands the path back as it was given.
  const videoOutput = `file://${documentFolder}/padded%20${os}.mp4`;

  await expect(lastValueFrom(padVideoToRatio({ videoInput, videoOutput, ratio: 1 }))).resolves.toEqual({
    videoOutput,
    ratio: 1,
  });
  expect(await measure(`${documentFolder}/padded ${os}.mp4`)).toEqual([`video,${side},${side},yuv420p`, 'audio']);
});

// 3.8 s is the case that needs cleaning up: the last second is more than half full, so the tool
// writes a fourth picture, which has to be gone in the end. At 3.4 s it writes three.
test.each([
  [0.4, 0],
  [3.4, 3],
  [3.8, 3],
  [5, 5],
])('a video of %d s gives %i frames, and no file besides', async (seconds, count) => {
  const input = makeClip(`${cacheFolder}/take.mp4`, { seconds });
  const outputFolder = `${documentFolder}`;
  const before = readdirSync(documentFolder);

  expect(await lastValueFrom(getVideoDuration(input))).toBe(Math.floor(seconds));
  const frames = await lastValueFrom(
    generateAllVideoFrames({ input, outputFolder, imgSize: 60, videoDurationSec: count }),
  );
  const written = readdirSync(documentFolder).filter((name) => !before.includes(name));
  expect(frames).toHaveLength(count);
  // Sorted on both sides, since a folder listing need not follow the order of the frames.
  expect(written.map((name) => `file://${documentFolder}/${name}`).sort()).toEqual([...frames].sort());
});

test('a frame is scaled to its width, and one beyond the end is a failure', async () => {
  const input = makeClip(`${cacheFolder}/take.mp4`, { seconds: 1.5 });
  const output = `${documentFolder}/frame.jpg`;
  const cut = (time: number) => lastValueFrom(generateFrame({ input, output, time, size: 45 }));

  // Goes first, while nothing lies at `output`: a missing frame is recognised by the missing file.
  await expect(cut(2000)).rejects.toThrow();
  await expect(cut(1234)).resolves.toBe(output);
  expect(await measure(output)).toEqual([expect.stringContaining('video,45,80,')]);
});

test('a file without a length fails with the words of the tool', async () => {
  await expect(lastValueFrom(getVideoDuration(`${cacheFolder}/gone.mp4`))).rejects.toThrow('No such file');
  // A bare stream has no container to hold a length. The tool itself succeeds and prints N/A, so
  // this failure comes from the parsing, the one above from the return code.
  const bareStream = makeClip(`${cacheFolder}/take.h264`);
  await expect(lastValueFrom(getVideoDuration(bareStream))).rejects.toThrow('no length: N/A');
});

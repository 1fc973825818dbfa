import { concatMap, from, map, type Observable } from 'rxjs';
import { createClientId } from '#/models/ids';
import { VIDEO_FRAME_SIZE } from '#/models/tips/editing/tipsEditorConstants';
import { formatTimeWithMs } from '#/models/video/formatTime';
import { getFilePathWithPrefix } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import { getSquarePadding } from '#/platform/video/squarePadding';
import { type VideoTool, videoTools } from '#/platform/video/videoTools';

// Each command starts when it is called, not when its result is subscribed to.

type AllFrames = { input: string; outputFolder: string; imgSize: number; videoDurationSec: number };

/** Yields the paths of one picture for each whole second. */
export function generateAllVideoFrames({ input, outputFolder, imgSize, videoDurationSec }: AllFrames) {
  const base = getFilePathWithPrefix(`${outputFolder}/${createClientId()}-`);
  const nameFrame = (number: number) => `${base}${number}.jpg`;
  const args = ['-i', toToolPath(input), '-vf', `scale=${imgSize}:-1,fps=1`, `${toToolPath(base)}%d.jpg`];
  return runTool('ffmpeg', args).pipe(
    concatMap(async () => {
      // The last second, when it is more than half full, gives one more.
      for (let spare = videoDurationSec + 1; await fileSystem.exists(nameFrame(spare)); spare++) {
        await fileSystem.delete(nameFrame(spare));
      }
      return Array.from({ length: videoDurationSec }, (_, second) => nameFrame(second + 1));
    }),
  );
}

type Frame = { input: string; output: string; time: number; quality?: number; size?: number };

/** Yields the path of the picture at `time`, in milliseconds. */
export function generateFrame({ input, output, time, quality = 15, size = VIDEO_FRAME_SIZE }: Frame) {
  const scale = `scale=${size}:ih*${size}/iw`;
  const seek = ['-ss', formatTimeWithMs(time), '-i', toToolPath(input)];
  const args = [...seek, '-vframes', '1', '-vf', scale, '-q:v', String(quality), toToolPath(output)];
  return runTool('ffmpeg', args).pipe(
    concatMap(async () => {
      // Beyond the last picture, the tool ends well and writes nothing.
      if (!(await fileSystem.exists(output))) throw new Error(`There is no frame at ${time} ms`);
      return output;
    }),
  );
}

type Padding<Ratio> = { videoInput: string; videoOutput: string; ratio?: Ratio };

/** Always makes a square. `ratio` is handed back with the path. */
export function padVideoToRatio<Ratio = number>({ videoInput, videoOutput, ratio }: Padding<Ratio>) {
  const args = ['-i', toDiskPath(videoInput), '-vf', getSquarePadding(), '-c:a', 'copy', toToolPath(videoOutput), '-y'];
  return runTool('ffmpeg', args).pipe(map(() => ({ videoOutput, ratio })));
}

/** Yields whole seconds. A file without a length fails. */
export function getVideoDuration(path: string): Observable<number> {
  const selection = ['-select_streams', 'v:0', '-show_entries', 'format=duration'];
  const args = ['-v', 'error', ...selection, '-of', 'default=noprint_wrappers=1:nokey=1', toToolPath(path)];
  return runTool('ffprobe', args).pipe(
    map((output) => {
      const seconds = Number.parseInt(output, 10);
      if (Number.isNaN(seconds)) throw new Error(`A video has no length: ${output}`);
      return seconds;
    }),
  );
}

/** Yields what the tool has printed. It fails with that too. */
const runTool = (tool: VideoTool, args: readonly string[]): Observable<string> =>
  from(
    videoTools.run(tool, args).then(({ returnCode, output }) => {
      if (returnCode > 0) throw new Error(output);
      return output;
    }),
  );

const toToolPath = (path: string) => getFilePathWithPrefix(toDiskPath(path));

/** The tools take a path as it is on the disk. Ours are written as in an address. */
const toDiskPath = (path: string) => decodeURIComponent(path);

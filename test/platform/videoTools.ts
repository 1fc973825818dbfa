import { execFile } from 'node:child_process';
import type { VideoToolsService } from '#/platform/video/videoTools';

/** What each run was given. */
export const toolRuns: (readonly string[])[] = [];

/** The real tools. Their files must be on the disk: see `diskFileSystem.ts`. */
export const videoTools = {
  isAvailable: true,
  run: (tool, args) =>
    new Promise((resolve) => {
      toolRuns.push(args);
      const run = execFile(tool, args, (error, stdout, stderr) =>
        resolve({ returnCode: error ? 1 : 0, output: stdout + stderr }),
      );
      // They would wait for keys to be pressed.
      run.stdin?.end();
    }),
} satisfies VideoToolsService;

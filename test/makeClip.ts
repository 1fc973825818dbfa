import { execFileSync } from 'node:child_process';

type Clip = { size?: `${number}x${number}`; seconds?: number };

/** Films a test picture, with sound. */
export function makeClip(path: string, { size = '90x160', seconds = 2 }: Clip = {}) {
  const picture = ['-f', 'lavfi', '-i', `testsrc=size=${size}:rate=10:duration=${seconds}`];
  const sound = ['-f', 'lavfi', '-i', `sine=duration=${seconds}`];
  // Only with this form of colours may a side be odd.
  execFileSync('ffmpeg', ['-v', 'error', ...picture, ...sound, '-pix_fmt', 'yuv444p', '-y', path]);
  return path;
}

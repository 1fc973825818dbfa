import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import path from 'node:path';
import { findChromium } from './findChromium.cjs';
import { fail, root, run } from './run.mjs';

export async function installPackages() {
  const installed = path.join(root, 'node_modules', '.package-lock.json');
  const wanted = path.join(root, 'package-lock.json');
  const isInstalled = existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs;
  // An update may have brought a new correction.
  if (isInstalled) return run('node', ['scripts/patchPackages.mjs']);
  console.error('Installing packages…');
  await run('npm', ['ci', '--include=dev'], { quiet: true });
}

export async function installChromium() {
  if (findChromium()) return;
  await installWithApt(
    'Chromium',
    ['chromium-headless-shell', 'fonts-liberation'],
    'install it, or name a browser in CHROMIUM_PATH',
  );
}

/** The app's own video tools: the unit tests run them as a phone would. */
export async function installFfmpeg() {
  if (['ffmpeg', 'ffprobe'].every((tool) => spawnSync(tool, ['-version']).status === 0)) return;
  await installWithApt('FFmpeg', ['ffmpeg'], 'install it, with ffmpeg and ffprobe on the PATH');
}

/** One at a time: apt locks its lists. */
async function installWithApt(name, packages, otherwise) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) fail(`${name} is missing: ${otherwise}.`);
  console.error(`Installing ${name}…`);
  const options = { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } };
  await run('apt-get', ['update'], options);
  await run('apt-get', ['install', '-y', '--no-install-recommends', ...packages], options);
}

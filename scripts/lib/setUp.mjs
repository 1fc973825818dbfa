import { existsSync, statSync } from 'node:fs';
import path from 'node:path';
import { findChromium } from './findChromium.cjs';
import { fail, root, run } from './run.mjs';

export async function installPackages() {
  const installed = path.join(root, 'node_modules', '.package-lock.json');
  const wanted = path.join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  console.error('Installing packages…');
  await run('npm', ['ci', '--include=dev'], { quiet: true });
}

export async function installChromium() {
  if (findChromium()) return;
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) {
    fail('Chromium is missing: install it, or name a browser in CHROMIUM_PATH.');
  }
  console.error('Installing Chromium…');
  const options = { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } };
  await run('apt-get', ['update'], options);
  await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation'], options);
}

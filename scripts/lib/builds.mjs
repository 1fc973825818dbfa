import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { filesIn, isTest } from './files.mjs';
import { editionEnv, root, run } from './run.mjs';

const page = (entry) => ({ platforms: ['web'], env: { PAGE_ENTRY: entry } });

/** What can be built, each into the folder of its name under `dist/`. */
export const BUILDS = {
  /** To be served. The others talk to the development server, whatever the settings say. */
  web: { platforms: ['web'], env: { ...editionEnv, EXPO_NO_DOTENV: undefined } },
  app: { platforms: ['web'] },
  native: { platforms: ['android', 'ios'] },
  gallery: page('e2e/pages/gallery/index.tsx'),
  editions: page('e2e/pages/editions/index.ts'),
  'bench-bare': page('bench/pages/bare.tsx'),
  'bench-store': page('bench/pages/store.ts'),
};

const APP_FOLDERS = ['app', 'src', 'public'];
/** Test pages also draw on their own folders and on the seed. */
const PAGE_FOLDERS = ['e2e/pages', 'bench', 'dev-server', 'test'];
const SETTINGS = [
  ...['package-lock.json', 'scripts/patchPackages.mjs', 'app.config.js', 'babel.config.js', 'metro.config.js'],
  ...['.env', '.env.local', '.env.production', '.env.production.local'],
];

/** Does nothing when the last build was made from the very same files and settings. */
export async function build(name) {
  const { platforms, env } = BUILDS[name];
  const stamp = path.join(root, '.cache', `built-${name}`);
  const digest = digestOfInputs(env, env?.PAGE_ENTRY ? [...APP_FOLDERS, ...PAGE_FOLDERS] : APP_FOLDERS);
  const isBuilt = existsSync(path.join(root, 'dist', name)) && existsSync(stamp);
  if (isBuilt && readFileSync(stamp, 'utf8') === digest) return;

  console.error(`Building ${name}…`);
  rmSync(stamp, { force: true });
  const args = ['export', '--output-dir', `dist/${name}`, ...platforms.flatMap((platform) => ['--platform', platform])];
  if (process.env.SENTRY_PROJECT) args.push('--source-maps');
  await run('expo', args, { quiet: true, env: { CI: '1', ...env } });
  mkdirSync(path.dirname(stamp), { recursive: true });
  writeFileSync(stamp, digest);
}

function digestOfInputs(env, folders) {
  const hash = createHash('sha1');
  hash.update(JSON.stringify([env, process.env.SENTRY_PROJECT]));
  for (const file of [...SETTINGS, ...folders.flatMap(filesIn)]) {
    const full = path.join(root, file);
    if (!isTest(file) && existsSync(full)) hash.update(file).update(readFileSync(full));
  }
  return hash.digest('hex');
}

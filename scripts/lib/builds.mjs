import { run } from './run.mjs';

const page = (entry) => ({ platforms: ['web'], env: { PAGE_ENTRY: entry } });

/** What can be built, each into the folder of its name under `dist/`. */
export const BUILDS = {
  web: { platforms: ['web'] },
  native: { platforms: ['android', 'ios'] },
  gallery: page('e2e/pages/gallery/index.tsx'),
  'bench-bare': page('bench/pages/bare.tsx'),
  'bench-store': page('bench/pages/store.ts'),
};

export function build(name) {
  const { platforms, env } = BUILDS[name];
  console.error(`Building ${name}…`);
  const args = ['export', '--output-dir', `dist/${name}`, ...platforms.flatMap((platform) => ['--platform', platform])];
  return run('expo', args, { quiet: true, env: { CI: '1', ...env } });
}

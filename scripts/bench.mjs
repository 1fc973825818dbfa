import { build } from './lib/builds.mjs';
import { run } from './lib/run.mjs';
import { installChromium, installPackages } from './lib/setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
for (const name of ['app', 'gallery', 'bench-bare', 'bench-store']) await build(name);
await run('tsx', ['bench/main.ts', ...process.argv.slice(2)]);

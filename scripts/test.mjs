import { build } from './lib/builds.mjs';
import { run } from './lib/run.mjs';
import { installChromium, installPackages } from './lib/setUp.mjs';

await Promise.all([installPackages(), installChromium()]);
await run('tsc');
await run('biome', ['check', '--colors=off']);
await run('jest');
for (const name of ['web', 'gallery', 'native']) await build(name);
await run('playwright', ['test']);

import { BUILDS, build } from './lib/builds.mjs';
import { fail } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

await installPackages();
const names = process.argv.length > 2 ? process.argv.slice(2) : ['web'];
for (const name of names) {
  if (!(name in BUILDS)) fail(`No build "${name}". There are: ${Object.keys(BUILDS).join(', ')}.`);
  await build(name);
}

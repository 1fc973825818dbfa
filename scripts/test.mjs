import { build } from './lib/builds.mjs';
import { run } from './lib/run.mjs';
import { installChromium, installFfmpeg, installPackages } from './lib/setUp.mjs';

const buildPages = () => build('app').then(() => build('gallery'));

await Promise.all([installPackages(), installChromium().then(installFfmpeg)]);
await Promise.all([run('tsc'), run('node', ['scripts/lint.mjs']), run('jest'), buildPages()]);
await Promise.all([build('native'), run('node', ['scripts/e2e.mjs'])]);

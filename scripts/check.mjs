// The short way round: types, lint, and the unit tests that the uncommitted change touches.
import { run } from './lib/run.mjs';
import { installFfmpeg, installPackages } from './lib/setUp.mjs';

await installPackages();
await installFfmpeg();
await Promise.all([run('tsc'), run('node', ['scripts/lint.mjs'])]);
await run('jest', ['--onlyChanged', '--passWithNoTests', ...process.argv.slice(2)]);

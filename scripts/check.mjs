// The short way round: types, lint, and the unit tests that the uncommitted change touches.
import { run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

await installPackages();
await Promise.all([run('tsc'), run('node', ['scripts/lint.mjs'])]);
await run('jest', ['--onlyChanged', '--passWithNoTests', ...process.argv.slice(2)]);

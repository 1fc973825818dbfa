// The short way round: format, types, lint, and the unit tests beside the uncommitted change.
import { execFileSync } from 'node:child_process';
import { root, run, runEach } from './lib/run.mjs';
import { installFfmpeg, installPackages } from './lib/setUp.mjs';
import { testsOf } from './lib/testsOf.mjs';

await installPackages();
await installFfmpeg();
await runEach([['tsc'], ['node', 'scripts/lint.mjs', '--write']]);
const tests = testsOf(changedFiles());
if (tests.length > 0) await run('jest', ['--runTestsByPath', ...tests, ...process.argv.slice(2)]);

function changedFiles() {
  const list = ['ls-files', '--modified', '--others', '--exclude-standard'];
  const staged = ['diff', '--cached', '--name-only'];
  return [list, staged].flatMap((args) => execFileSync('git', args, { cwd: root, encoding: 'utf8' }).split('\n'));
}

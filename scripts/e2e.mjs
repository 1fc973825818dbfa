// Browser tests on fresh builds. Arguments are Playwright's: `npm run e2e -- lesson --project narrow`.
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { build } from './lib/builds.mjs';
import { filesIn } from './lib/files.mjs';
import { root, run } from './lib/run.mjs';
import { installChromium, installPackages } from './lib/setUp.mjs';

const args = process.argv.slice(2);
const specs = filesIn('e2e').filter((file) => file.endsWith('.spec.ts'));
const named = specs.filter((file) => args.some((arg) => file.includes(arg.replace(/:\d+$/, ''))));

await Promise.all([installPackages(), installChromium()]);
for (const name of new Set((named.length > 0 ? named : specs).flatMap(buildsOf))) await build(name);
await run('playwright', ['test', ...args]);

/** A file that says `test.use({ build })` at its top needs only that one; inside a group, the app as well. */
function buildsOf(spec) {
  const uses = [...readFileSync(path.join(root, spec), 'utf8').matchAll(/^( *)test\.use\(\{[^)]*build: '([^']+)'/gm)];
  const names = uses.map(([, , name]) => name);
  return uses.some(([, indent]) => indent === '') ? names : ['app', ...names];
}

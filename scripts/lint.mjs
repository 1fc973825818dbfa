import { findCompilerSkips } from './lib/compilerSkips.mjs';
import { filesIn, isTest } from './lib/files.mjs';
import { findUpwardImports } from './lib/floors.mjs';
import { fail, run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

await installPackages();
await run('biome', ['check', '--colors=off', ...process.argv.slice(2)]);

const sources = filesIn('src').filter((file) => /\.tsx?$/.test(file) && !isTest(file));
const faults = [...findUpwardImports(sources), ...findCompilerSkips(sources)];
if (faults.length > 0) fail(faults.join('\n'));

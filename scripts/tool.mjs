// A command of the packages, which are installed first: `node scripts/tool.mjs tsc`.
import { run } from './lib/run.mjs';
import { installFfmpeg, installPackages } from './lib/setUp.mjs';

const [command, ...args] = process.argv.slice(2);
await installPackages();
if (command === 'jest') await installFfmpeg();
await run(command, args);

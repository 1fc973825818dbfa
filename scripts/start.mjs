import path from 'node:path';
import { build } from './lib/builds.mjs';
import { root, run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

await installPackages();
const name = process.argv[2] === 'editions' ? 'editions' : 'app';
await build(name);
await run('tsx', ['dev-server/main.ts'], { env: { WEB_ROOT: path.join(root, 'dist', name) } });

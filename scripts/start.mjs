import path from 'node:path';
import { build } from './lib/builds.mjs';
import { root, run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

await installPackages();
await build('web');
await run('tsx', ['dev-server/main.ts'], { env: { WEB_ROOT: path.join(root, 'dist', 'web') } });

import { once } from 'node:events';
import { createServer } from 'node:net';
import { fail, run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

const appPort = Number(process.env.PORT ?? 8081);
const serverPort = appPort + 1;
const server = `http://127.0.0.1:${serverPort}`;

await installPackages();
await expectFree(appPort);
await Promise.all([
  run('tsx', ['dev-server/main.ts'], { env: { PORT: String(serverPort), APP_ADDRESS: `http://localhost:${appPort}` } }),
  run('expo', ['start', '--port', String(appPort)], { env: { EXPO_PUBLIC_SERVER_URL: server } }),
]);

/** The bundler would propose the next port, which is the server's. */
async function expectFree(port) {
  const probe = createServer().listen(port);
  await once(probe, 'listening').catch(() => fail(`Port ${port} is taken: choose another with PORT.`));
  await once(probe.close(), 'close');
}

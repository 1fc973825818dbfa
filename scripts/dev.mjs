import { run } from './lib/run.mjs';
import { installPackages } from './lib/setUp.mjs';

const appPort = Number(process.env.PORT ?? 8081);
const serverPort = appPort + 1;
const server = `http://127.0.0.1:${serverPort}`;

await installPackages();
await Promise.all([
  run('tsx', ['dev-server/main.ts'], { env: { PORT: String(serverPort), APP_ADDRESS: `http://localhost:${appPort}` } }),
  run('expo', ['start', '--port', String(appPort)], { env: { EXPO_PUBLIC_SERVER_URL: server } }),
]);

import StaticServer from '@dr.pogodin/react-native-static-server';
import { Platform } from 'react-native';
import { getFilePathWithoutPrefix } from '../storage/filePaths';
import type { LocalServerService } from './localServer';

let running: StaticServer | undefined;
let lastCall: Promise<unknown> = Promise.resolve();

export const localServer = {
  start: (folder, port) =>
    inTurn(async () => {
      await stopRunning();
      const fileDir = decodeURIComponent(getFilePathWithoutPrefix(folder));
      // The library writes the folder, whose last name comes from an archive, into its configuration as it is.
      if (/["\\\r\n]/.test(fileDir)) throw new Error('The folder cannot be served');
      // In the background ios closes the socket: the library then opens it again, on the same port.
      running = new StaticServer({ fileDir, port, hostname: '127.0.0.1', stopInBackground: Platform.OS === 'ios' });
      await running.start();
    }),
  stop: () => inTurn(stopRunning),
} satisfies LocalServerService;

async function stopRunning() {
  await running?.stop().catch(() => {});
  running = undefined;
}

/** The library runs one server at a time, and refuses a call while another is under way. */
function inTurn(call: () => Promise<void>) {
  const outcome = lastCall.then(call);
  lastCall = outcome.catch(() => {});
  return outcome;
}

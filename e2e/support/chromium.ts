import { findChromium } from '../../scripts/lib/findChromium.cjs';

/** Leads to the tests' own servers. To a browser it is a host like any other, which serves nothing securely. */
export const PLAIN_HOST = 'app.example';

export const launchOptions = {
  executablePath: findChromium(),
  args: ['--disable-gpu', '--disable-quic', `--host-resolver-rules=MAP ${PLAIN_HOST} 127.0.0.1`],
};

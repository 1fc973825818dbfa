import { getApiUrl } from '../api';

/** Whether the network is there at all: any answer of our server will do, also one that a page may not read. */
export const isOnline = (): Promise<boolean> =>
  fetch(getApiUrl() ?? '', { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );

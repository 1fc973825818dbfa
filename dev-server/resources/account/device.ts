import type { Id } from '#/models/types';
import { table } from '../../kit/database';
import { HttpError } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { text } from '../auth';

/** Whose device each push key is. */
export const pushKeys = table(() => new Map<string, Id>());

/** What only a phone asks for. */
export function mountDevice({ api, db }: Platform) {
  for (const scope of ['users', 'preview']) {
    api.post(`/v1/${scope}/me/pnkeys`, ({ user, body }) => void pushKeys(db).set(text(body.key), user._id));
  }

  // This server fetches nothing: it reads a title from the address.
  api.get('/v1/user/link-metadata', ({ query }) => {
    const link = text(query('link'));
    if (!URL.canParse(link)) throw new HttpError(400, { message: 'This is no link' });
    const { href, hostname, pathname } = new URL(link);
    const title = pathname.split('/').at(-1)?.replaceAll('-', ' ');
    return title ? { url: href, title, description: `Read on ${hostname}` } : {};
  });
}

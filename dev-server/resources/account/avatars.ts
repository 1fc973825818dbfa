/*
 * Serves the avatar levels that changed after the query's `since`. Two public routes and one for a
 * single member share the same handler, which doesn't read size or page.
 */
import type { Call } from '../../kit/api';
import { orNotFound } from '../../kit/HttpError';
import type { Platform } from '../../kit/platform';
import { avatars } from '../../seed/avatars';
import { configs } from '../../seed/config';

export function mountAvatars({ api, db }: Platform) {
  const changedLevels = ({ query }: Call<unknown>) => ({
    results: avatars(db).filter(({ lastUpdate = '' }) => lastUpdate > (query('since') ?? '')),
  });

  api.public.get('/v1/public/avatars/:size/:page', changedLevels);
  api.public.get('/v1/public/avatars/pro/:size/:page', changedLevels);

  api.get('/v1/{scope}/avatars/members/:id', (call) => {
    // An id that no config bears is refused before the list is made.
    orNotFound([...configs(db).values()].find((config) => config._memberId === call.param('id')));
    return changedLevels(call);
  });
}

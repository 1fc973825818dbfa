/*
 * Serves tips to a signed-in user as a list, singly, translated, or as the people who can see one.
 * Each route filters through the visibility rule before anything is presented.
 */
import { searchEqual } from '#/models/helpers/search';
import type { Platform } from '../../kit/platform';
import { translate } from '../../kit/translate';
import { isPublished, tips } from '../../seed/tips';
import { toPublicUser, users } from '../../seed/users';
import { canSeeTip, getVisibleTip, presentTip } from './views';

export function mountTipReading({ api, db }: Platform) {
  api.get('/v1/{scope}/tips', ({ user }) =>
    [...tips(db).values()]
      .filter((tip) => isPublished(tip) && canSeeTip(db, user._id, tip))
      .map((tip) => presentTip(db, tip)),
  );

  api.get('/v1/{scope}/tips/:cid', ({ user, param }) =>
    presentTip(db, getVisibleTip(db, user._id, 'cid', param('cid'))),
  );

  api.post<{ target_lang?: string }>('/v1/{scope}/tips/:cid/translate', ({ user, param, body }) => {
    const tip = presentTip(db, getVisibleTip(db, user._id, 'cid', param('cid')));
    const lang = body.target_lang ?? 'en';
    const { name, content } = tip.notion ?? {};
    // The translated fields come after the spread to replace the originals, in the response only.
    return { ...tip, lang, notion: { ...tip.notion, name: translate(name, lang), content: translate(content, lang) } };
  });

  api.get('/v1/{scope}/tips/:id/users', ({ user, param, query }) => {
    const tip = getVisibleTip(db, user._id, '_id', param('id'));
    const found = [...users(db).values()].filter(
      ({ _id, userName }) => canSeeTip(db, _id, tip) && searchEqual(userName, query('search')),
    );
    // A missing, zero or non-numeric maxResults becomes undefined, which slices to the end; '5'
    // keeps the first five.
    return { results: found.slice(0, Number(query('maxResults')) || undefined).map(toPublicUser) };
  });
}

import type { Terms } from '#/models/auth/terms';
import { HttpError, orNotFound } from '../kit/HttpError';
import { renderPage } from '../kit/page';
import type { Platform } from '../kit/platform';
import { configs } from '../seed/config';
import { MEMBER_CONFIG_ID } from '../seed/organisation';
import { updateUser } from '../seed/users';
import { ownerOf } from './ways-in/accounts';

const PRIVACY_POLICY = `We keep your name, your e-mail address and what you do in the Academy, for as long as you have an account.

They serve your training and nothing else. We never sell them, and we show them to nobody outside Dornel.`;

/** The organisation has written its terms in English only, and answers them in every language. */
export function mountTerms({ api, app, db }: Platform) {
  const config = (ownerId?: string) =>
    [...configs(db).values()].find(({ _memberId }) => _memberId === ownerId) ??
    orNotFound(configs(db).get(MEMBER_CONFIG_ID));
  const content = (ownerId?: string) => String(config(ownerId).tosContent ?? '');

  api.public.get(
    '/v1/public/cgu',
    ({ origin, header }): Terms => ({
      cguContent: content(ownerOf({ header })),
      cguVersion: config(ownerOf({ header })).tosVersion,
      cguUrl: `${origin}/legal/terms`,
      policyUrl: `${origin}/legal/privacy`,
    }),
  );

  api.post('/v1/cgus/accept', ({ user, query, header }) => {
    const { _memberId: _ownerMemberId, tosVersion: version } = config(ownerOf({ header }));
    if (version === undefined || query('cguVersion') !== String(version))
      throw new HttpError(400, { message: 'This version is not in force' });
    const others = user.acceptedTosVersions?.filter((accepted) => accepted._ownerMemberId !== _ownerMemberId) ?? [];
    updateUser(db, user._id, { acceptedTosVersions: [...others, { _ownerMemberId, version }] });
  });

  app.get('/legal/terms', (_request, response) => void response.send(renderPage('Terms of use', content())));
  app.get('/legal/privacy', (_request, response) => void response.send(renderPage('Privacy policy', PRIVACY_POLICY)));
}

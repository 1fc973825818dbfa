/*
 * Lets users read and edit their own record, upload a picture, search for others and disable their
 * account. Securing and merging accounts take two steps: a request stores an action under a random
 * key and mails a link with it, and opening that link runs the action. A merge is kept in the
 * user's record meanwhile, where the app can ask for its status.
 */
import { randomBytes } from 'node:crypto';
import { searchEqual } from '#/models/helpers/search';
import type { Id } from '#/models/types';
import type { UserProfile } from '#/models/user/userProfile';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { newId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { signUpload } from '../../kit/storage';
import { disableUser } from '../../kit/tokens';
import { toPublicUser, updateUser, users } from '../../seed/users';
import { ownerOf } from '../ways-in/accounts';

/** All that users may change in their own record, whatever else they send. */
const EDITABLE_FIELDS = ['alias', 'locale', 'highContrastMode', 'notificationsSettings', 'fields'];

export function mountUsers(platform: Platform) {
  const { api, db } = platform;

  for (const scope of ['member', 'preview']) api.get(`/v1/${scope}/users/me`, ({ user }) => user);

  api.put<Partial<UserProfile>>('/v1/user/profile', ({ user, body }) => {
    // Drops other fields silently instead of refusing the request, so that nobody can set their
    // own points or state this way.
    const changes = Object.fromEntries(Object.entries(body).filter(([field]) => EDITABLE_FIELDS.includes(field)));
    const url = body.fields?.thumbnail_url;
    // No `thumbnail_url` leaves the pictures alone, an empty one removes them, and any other is
    // used for both sizes. `img` is derived here because it isn't an editable field itself.
    const pictures =
      url === undefined
        ? {}
        : {
            img: url
              ? [
                  { type: 'original', url },
                  { type: 'mobile', url },
                ]
              : [],
          };
    return updateUser(db, user._id, { ...changes, ...pictures });
  });

  api.get('/v1/user/profile/picture/signed-upload-url', ({ origin, query }) =>
    signUpload(db, origin, query('mimeType')),
  );

  api.post<{ points?: number }>('/v1/users/last-avatar', ({ user, body, header }) => {
    updateUser(db, user._id, { avatars: [{ _ownerMemberId: ownerOf({ header }), lastPoints: body.points }] });
  });

  for (const scope of ['users', 'preview']) {
    // Also deletes the user's tokens, including the one that this request came with.
    api.put(`/v1/${scope}/me/disable`, ({ user }) => void disableUser(db, user._id));
    // Leaves out the searcher and answers with public records. The id in the path isn't read.
    api.get(`/v1/${scope}/user-search/:commonId`, ({ user, query }) => ({
      results: [...users(db).values()]
        .filter(({ _id, userName }) => _id !== user._id && searchEqual(userName, query('searchText')))
        .map(toPublicUser),
    }));
  }

  mountAccountCare(platform);
}

/** Securing an account and merging its duplicates. Both end with a link that comes by mail. */
function mountAccountCare({ api, app, db, sendMail }: Platform) {
  // What each mailed link will do, by its key. It lives in memory and not in the database, so
  // links don't outlast a restart.
  const links = new Map<string, () => void>();

  function mailLink({ email }: UserProfile, origin: string, subject: string, onOpen: () => void) {
    // Checked before the key is stored, so a refused request leaves no link behind.
    if (!email) throw new HttpError(400, { message: 'The account has no e-mail address' });
    const key = randomBytes(16).toString('hex');
    links.set(key, onOpen);
    sendMail({ to: email, subject, link: `${origin}/mail/account/${key}` });
  }

  app.get('/mail/account/:key', ({ params: { key } }, response) => {
    // The key is deleted after its action has run: if the action throws, the link can be opened
    // again, while after a success it is not found.
    orNotFound(links.get(key))();
    links.delete(key);
    response.type('text').send('Done. You can go back to the app.');
  });

  api.post('/v1/user/profile/secureAccountMail', ({ user, origin }) =>
    mailLink(user, origin, 'Secure your account', () => updateUser(db, user._id, { isAccountSecured: true })),
  );

  api.post<{ mergeIntoUserId?: Id }>('/v1/user/profile/init-merge-account', ({ user, body, header, origin }) => {
    // Users can merge just into an account that their own record lists as a duplicate.
    orNotFound(user.duplicates?.find(({ _id }) => _id === body.mergeIntoUserId));
    const merge = { _ownerId: ownerOf({ header }), _tokenId: newId(), status: 'pending', needMerge: true } as const;
    // Passes on the updated record, since `user` was read before the pending merge was added.
    mailMergeLink(updateUser(db, user._id, { accountsMerge: [merge] }), origin);
  });

  api.get('/v1/token/:id/custom-status', ({ user, param }) => {
    const { status } = orNotFound(user.accountsMerge?.find(({ _tokenId }) => _tokenId === param('id')));
    // A merge is stored as 'completed', but this route reports that as 'success'; other statuses
    // pass unchanged.
    return { status: status === 'completed' ? 'success' : status };
  });

  api.put('/v1/user/profile/merge-account-seen', ({ user }) => {
    updateUser(db, user._id, { accountsMerge: user.accountsMerge?.map((merge) => ({ ...merge, seen: true })) });
  });

  api.post('/v1/user/profile/send-merge-account-email', ({ user, origin }) => mailMergeLink(user, origin));

  // Serves both the first mail and a repeated one. It needs a merge that is still pending, so once
  // the link has completed it, asking for another mail ends as not found.
  function mailMergeLink(user: UserProfile, origin: string) {
    const merge = orNotFound(user.accountsMerge?.find(({ status }) => status === 'pending'));
    mailLink(user, origin, 'Merge your accounts', () =>
      updateUser(db, user._id, {
        duplicates: [],
        accountsMerge: [{ ...merge, status: 'completed', needMerge: false }],
      }),
    );
  }
}

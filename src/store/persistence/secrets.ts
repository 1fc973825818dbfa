/*
 * Splits the tokens off the persisted state and joins them on again: `withoutSecrets` blanks them
 * before a slice is serialised, the writer stores them in the keychain, and `withSecrets` puts
 * them back at a restore. Without `secureStorage`, the first and the last return their input.
 */
import type { Id } from '#/models/types';
import { captureException } from '#/platform/reporting/crashReports';
import { secureStorage } from '#/platform/storage/secureStorage';
import type { RootState } from '#/store/types';
import { isPersisted, type PersistenceConfig } from './config';

// Where the device has a keychain the tokens are kept there, and left out of the written state.

type Secrets = { readonly userId?: Id; readonly token?: string; readonly mergeToken?: string | null };

const SECRETS_KEY = 'persist-secrets';

export function withoutSecrets(name: string, slice: object | null): object | null {
  if (!secureStorage) return slice;
  // `JSON.stringify` drops a key whose value is undefined, so the token leaves no trace in the
  // text.
  if (name === 'userProfile') return { ...slice, token: undefined };
  if (name === 'appContextNatif') return { ...slice, mergeToken: undefined };
  return slice;
}

export async function withSecrets(stored: Partial<RootState>): Promise<Partial<RootState>> {
  if (!secureStorage) return stored;
  const { userId, token, mergeToken } = await readSecrets();
  const { userProfile, appContextNatif } = stored;
  return {
    ...stored,
    // The keychain outlives the app's files, so its token may be that of somebody else.
    ...(userProfile && token && userProfile._id === userId && { userProfile: { ...userProfile, token } }),
    ...(appContextNatif && mergeToken && { appContextNatif: { ...appContextNatif, mergeToken } }),
  };
}

export function createSecretsWriter(config: PersistenceConfig) {
  let written: string | undefined;
  return async ({ userProfile, appContextNatif }: RootState) => {
    const secrets: Secrets = {
      ...(isPersisted(config, 'userProfile') && { userId: userProfile._id, token: userProfile.token }),
      ...(isPersisted(config, 'appContextNatif') && { mergeToken: appContextNatif.mergeToken }),
    };
    const text = JSON.stringify(secrets);
    if (text === written) return;
    await secureStorage?.write(SECRETS_KEY, text);
    // Set after the write has succeeded: a rejected write leaves the old text here, and the next
    // call tries again.
    written = text;
  };
}

async function readSecrets(): Promise<Secrets> {
  try {
    return JSON.parse((await secureStorage?.read(SECRETS_KEY)) ?? '{}');
  } catch {
    // The caught error is dropped, since a parser's message can quote the text, here the tokens.
    // The `{}` then restores the state without them.
    captureException(new Error('The stored tokens cannot be read'));
    return {};
  }
}

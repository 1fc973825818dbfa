import { defer, firstValueFrom, from, type Observable } from 'rxjs';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { hostPage } from '#/platform/browser/hostPage';
import { captureException } from '#/platform/reporting/crashReports';
import { LOGOUT } from '#/store/ActionTypes';
import { REHYDRATE } from '#/store/rehydrate';
import type { AppStore } from '#/store/types';
import { buildPersistenceConfig, type PersistenceConfig, UNPERSISTED_INTEGRATION_TYPES } from './config';
import { createPersister, type Persister, readStoredState, type StoredState } from './persister';
import { withSecrets } from './secrets';

type Restoration = { readonly restoredState?: StoredState; readonly config?: PersistenceConfig };

let current: { readonly store: AppStore; readonly persister: Persister } | undefined;

/** Restores the stored state, and saves every change from then on. It never fails: the app starts whatever it finds. */
export function initStorePersistence(
  store: AppStore,
  params: Partial<AppCreationParams> = {},
): Observable<Restoration> {
  return defer(() =>
    restoreAndPersist(store, params).catch((error) => {
      captureException(error);
      return {};
    }),
  );
}

/** Writes the current state at once. */
export async function fastUpdatePersitedData() {
  updatePersitedData();
  await current?.persister.flush();
}

/** Has the current state written at the persister's own pace. */
export function updatePersitedData() {
  current?.persister.update(current.store.getState());
}

async function restoreAndPersist(store: AppStore, params: Partial<AppCreationParams>): Promise<Restoration> {
  const { urlLaunchParams, persistence, getEncryptor } = params;
  current = undefined;
  if (UNPERSISTED_INTEGRATION_TYPES.includes(urlLaunchParams?.integrationType)) return {};

  const transform = getEncryptor && (await firstValueFrom(from(getEncryptor), { defaultValue: undefined }));
  const config = buildPersistenceConfig(persistence, transform);
  const restoredState = await readStoredState(config)
    .then((stored) => stored && withSecrets(stored))
    .catch((error) => void captureException(error));

  // A preview starts empty, and must not replace what the learner of this device has not sent yet.
  if (urlLaunchParams?.previewContext) return { restoredState, config };

  if (restoredState) rehydrate(store, restoredState);
  const persister = createPersister(config);
  current = { store, persister };
  store.subscribe(() => persister.update(store.getState()));
  hostPage.onLeave(fastUpdatePersitedData);
  return { restoredState, config };
}

function rehydrate(store: AppStore, restoredState: StoredState) {
  const restore = (payload: object) => {
    try {
      store.dispatch({ type: REHYDRATE, payload });
      return true;
    } catch (error) {
      captureException(error);
      return false;
    }
  };
  if (!restore(restoredState)) {
    // One damaged slice must not cost the unsent work in the others.
    for (const [name, slice] of Object.entries(restoredState)) restore({ [name]: slice });
  }

  // The keychain has lost the token (a backup restored on a new phone): the same as if it had expired.
  const { _id, token } = store.getState().userProfile;
  if (_id && !token) store.dispatch({ type: LOGOUT, logoutConfig: { keepDesign: true, fromAuthError: true } });
}

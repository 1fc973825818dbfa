import { defer, firstValueFrom, from, type Observable } from 'rxjs';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { hostPage } from '#/platform/browser/hostPage';
import { captureException } from '#/platform/reporting/crashReports';
import { joinTabs } from '#/platform/storage/tabs';
import { LOGOUT } from '#/store/ActionTypes';
import { buildReducers } from '#/store/buildReducers';
import { REHYDRATE } from '#/store/rehydrate';
import { hasStorageFailed, reportStorageFailure } from '#/store/storageFailures';
import type { AppStore } from '#/store/types';
import { getAllUnsentWork, takeOverWork } from '#/store/unsentWork';
import { shareAmongTabs } from './amongTabs';
import { buildPersistenceConfig, type PersistenceConfig, UNPERSISTED_INTEGRATION_TYPES } from './config';
import { createPersister, createStateWriter, type Persister, type StateWriter } from './persister';
import { withSecrets } from './secrets';
import { putStoredStateAside, readStoredState, type StoredState } from './storedState';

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

/** Some launches leave nothing on the device, and some browsers let none be left. */
export const isStateStored = () => current !== undefined && !hasStorageFailed.value;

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
  let write = createStateWriter(config);
  let restoredState: StoredState | undefined;
  try {
    const stored = await readStoredState(config);
    restoredState = stored && (await withSecrets(stored));
  } catch (error) {
    reportStorageFailure(error);
    write = onceReadable(store, config, write);
  }

  // A preview starts empty, and must not replace what the learner of this device has not sent yet.
  if (urlLaunchParams?.previewContext) return { restoredState, config };

  if (restoredState && !rehydrate(store, restoredState)) await putStoredStateAside(config).catch(reportStorageFailure);
  const tab = await joinTabs();
  if (tab) write = await shareAmongTabs(tab, store, config, write);
  const persister = createPersister(write, config.throttle);
  current = { store, persister };
  store.subscribe(saveChanges(store, persister));
  hostPage.onLeave(fastUpdatePersitedData);
  return { restoredState, config };
}

/** Who signs in or out may leave at once, and a page that is being left can't count on its last write. */
function saveChanges(store: AppStore, persister: Persister) {
  let { token } = store.getState().userProfile;
  return () => {
    const state = store.getState();
    persister.update(state);
    if (state.userProfile.token === token) return;
    ({ token } = state.userProfile);
    persister.flush();
  };
}

/**
 * For an app that had to start empty. Each write first tries the read again, and fails with it; when the stored state
 * can be read at last, its unsent work is rescued before it is replaced.
 */
function onceReadable(store: AppStore, config: PersistenceConfig, write: StateWriter): StateWriter {
  let isRescued = false;
  return async (state) => {
    if (isRescued) return write(state);
    const payload = (await readStoredState(config)) ?? {};
    if (isRescued) return;
    store.dispatch(takeOverWork(getAllUnsentWork(buildReducers()(undefined, { type: REHYDRATE, payload }))));
    isRescued = true;
    await fastUpdatePersitedData();
  };
}

/** Tells whether the store has taken in all of it. */
function rehydrate(store: AppStore, restoredState: StoredState): boolean {
  const restore = (payload: object) => {
    try {
      store.dispatch({ type: REHYDRATE, payload });
      return true;
    } catch (error) {
      captureException(error);
      return false;
    }
  };
  const isWhole = restore(restoredState);
  if (!isWhole) {
    // One damaged slice must not cost the unsent work in the others.
    for (const [name, slice] of Object.entries(restoredState)) restore({ [name]: slice });
  }

  // The keychain has lost the token (a backup restored on a new phone): the same as if it had expired.
  const { _id, token } = store.getState().userProfile;
  if (_id && !token) store.dispatch({ type: LOGOUT, logoutConfig: { keepDesign: true, fromAuthError: true } });
  return isWhole;
}

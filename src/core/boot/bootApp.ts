/*
 * Takes the app from its launch parameters to a store that is filled, translated and signed in or
 * out. Each awaited step ends before the next begins, and its failure rejects bootApp. The track
 * player and the trackers are the exceptions: their errors are only reported.
 */
import { forkJoin, lastValueFrom } from 'rxjs';
import { storeSubscription } from '#/core/host-bridge/hostBridge';
import { initI18n } from '#/core/i18n/initI18n';
import { saveAppParams } from '#/core/launch/actions';
import type { AppCreationParams } from '#/core/launch/appCreationParams';
import { STANDALONE_INTEGRATION_TYPE } from '#/core/launch/integrationTypes';
import { initStorePersistence } from '#/core/persistence/persistence';
import { captureException } from '#/core/reporting/crashReports';
import * as trackers from '#/core/reporting/trackers';
import { restoreFromSqlite } from '#/core/sqlite/mirrors';
import { initStore } from '#/core/store/initStore';
import { initTrackPlayer } from '#/platform/audio/backgroundAudio';
import { dispatchAllBootActions } from './bootActions';
import { initStandaloneData, loginUserIfNeeded, logoutUserIfNeeded } from './launchSteps';

/** Everything between the loader and the first screen, in the order that it needs. */
export async function bootApp(params: AppCreationParams) {
  const store = initStore();
  store.dispatch(saveAppParams(params));

  // The three run side by side. Each must emit a value before it completes, or lastValueFrom
  // rejects.
  await lastValueFrom(
    forkJoin([
      store.dispatch(restoreFromSqlite()),
      // Lessons work without sound in the background.
      initTrackPlayer().catch(captureException),
      initStorePersistence(store, params),
    ]),
  );
  await lastValueFrom(initI18n({ translationsOverride: params.translations ?? {} }));
  // The logout ends before the login starts, so it can't undo the new session.
  await lastValueFrom(logoutUserIfNeeded(params));
  await lastValueFrom(loginUserIfNeeded(params));

  storeSubscription(store);
  dispatchAllBootActions({ store, appCreationParams: params });
  if (STANDALONE_INTEGRATION_TYPE.includes(params.urlLaunchParams?.integrationType)) {
    store.dispatch(initStandaloneData());
  }
  // Not awaited: bootApp resolves without waiting for the trackers.
  store.dispatch(trackers.init()).subscribe({ error: captureException });
}

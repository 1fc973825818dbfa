import { forkJoin, lastValueFrom } from 'rxjs';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { STANDALONE_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { initTrackPlayer } from '#/platform/audio/backgroundAudio';
import { captureException } from '#/platform/reporting/crashReports';
import * as trackers from '#/services/analytics/trackers';
import { storeSubscription } from '#/services/host-bridge/hostBridge';
import { initI18n } from '#/services/language/initI18n';
import { saveAppParams } from '#/services/launch/actions';
import { initStore } from '#/store/initStore';
import { initStorePersistence } from '#/store/persistence/persistence';
import { restoreFromSqlite } from '#/store/sqlite/mirrors';
import { dispatchAllBootActions } from './bootActions';
import { initStandaloneData, loginUserIfNeeded, logoutUserIfNeeded } from './launchSteps';

/** Everything between the loader and the first screen, in the order that it needs. */
export async function bootApp(params: AppCreationParams) {
  const store = initStore();
  store.dispatch(saveAppParams(params));

  await lastValueFrom(
    forkJoin([
      store.dispatch(restoreFromSqlite()),
      // Lessons work without sound in the background.
      initTrackPlayer().catch(captureException),
      initStorePersistence(store, params),
    ]),
  );
  await lastValueFrom(initI18n({ translationsOverride: params.translations ?? {} }));
  await lastValueFrom(logoutUserIfNeeded(params));
  await lastValueFrom(loginUserIfNeeded(params));

  storeSubscription(store);
  dispatchAllBootActions({ store, appCreationParams: params });
  if (STANDALONE_INTEGRATION_TYPE.includes(params.urlLaunchParams?.integrationType)) {
    store.dispatch(initStandaloneData());
  }
  store.dispatch(trackers.init()).subscribe({ error: captureException });
}

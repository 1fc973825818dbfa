import { forkJoin, lastValueFrom } from 'rxjs';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { STANDALONE_INTEGRATION_TYPE } from '#/models/launch/integrationTypes';
import { initTrackPlayer } from '#/platform/audio/backgroundAudio';
import { captureException } from '#/platform/reporting/crashReports';
import * as trackers from '#/services/analytics/trackers';
import { storeSubscription } from '#/services/host-bridge/hostBridge';
import { initI18n } from '#/services/language/initI18n';
import { saveAppParams } from '#/services/launch/actions';
import { recallWantedPage } from '#/services/launch/wantedPage';
import { DROP_SERVER_COPIES } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { initStorePersistence } from '#/store/persistence/persistence';
import { restoreFromSqlite } from '#/store/sqlite/mirrors';
import { getDispatch, getStore } from '#/store/store';
import { dispatchAllBootActions } from './bootActions';
import { initStandaloneData, loginUserIfNeeded, logoutUserIfNeeded } from './launchSteps';

/**
 * Everything between the loader and the first screen, in the order that it needs. Called again after a failure, the
 * boot goes on from the step that failed: there is never a second store, nor a second persister.
 */
export function createBoot(params: AppCreationParams): () => Promise<void> {
  const steps: (() => unknown)[] = [
    () => initStore().dispatch(saveAppParams(params)),
    () => recallWantedPage(params.urlLaunchParams),
    () => restore(params),
    () => lastValueFrom(initI18n({ translationsOverride: params.translations ?? {} })),
    () => lastValueFrom(logoutUserIfNeeded(params)),
    () => lastValueFrom(loginUserIfNeeded(params)),
    () => {
      storeSubscription(getStore());
      applyLaunch(params);
      getDispatch()(trackers.init()).subscribe({ error: captureException });
    },
  ];
  let running: Promise<void> | undefined;

  async function run() {
    for (const step of [...steps]) {
      await step();
      steps.shift();
    }
  }

  return () => {
    running ??= run().finally(() => {
      running = undefined;
    });
    return running;
  };
}

/** Leaves the store as a first start would, but signed in and with the learner's unsent work. */
export function startAfresh(params: AppCreationParams) {
  getDispatch()({ type: DROP_SERVER_COPIES });
  applyLaunch(params);
}

const restore = (params: AppCreationParams) =>
  lastValueFrom(
    forkJoin([
      getDispatch()(restoreFromSqlite()),
      // Lessons work without sound in the background.
      initTrackPlayer().catch(captureException),
      initStorePersistence(getStore(), params),
    ]),
  );

function applyLaunch(params: AppCreationParams) {
  dispatchAllBootActions({ store: getStore(), appCreationParams: params });
  if (STANDALONE_INTEGRATION_TYPE.includes(params.urlLaunchParams?.integrationType)) {
    getDispatch()(initStandaloneData());
  }
}

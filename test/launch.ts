import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { init } from '#/services/api';
import { createBoot } from '#/shell/boot/createBoot';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { getStore } from '#/store/store';
import type { AppStore } from '#/store/types';
import type { DevServer } from '#dev-server/startDevServer';
import { editionConfig } from '../app/editionConfig';
import { configFor } from './testApp';

/** The whole boot, on what the device has stored. What the previous launch still had to write is written first. */
export async function launch(server: DevServer, extra: Partial<AppCreationParams> = {}): Promise<AppStore> {
  await fastUpdatePersitedData();
  const params = { appConfig: configFor(server), overrides: {}, memberConfig: editionConfig.memberConfig, ...extra };
  init(params.urlLaunchParams, params.appConfig);
  await createBoot(params)();
  return getStore();
}

afterEach(fastUpdatePersitedData);

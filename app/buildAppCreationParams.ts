import type { AppCreationParams, AppSettings } from '#/models/launch/appCreationParams';
import { type EditionData, mergeDefaultConfigWithAppConfig } from '#/models/launch/mergeDefaultConfigWithAppConfig';
import bgImage from './img/bg-login.gif';
import logo from './img/logo.png';

/** The edition wins over the settings, but for the app's name and flavour. */
export function buildAppCreationParams(settings: AppSettings, edition: EditionData): AppCreationParams {
  const merged = mergeDefaultConfigWithAppConfig(settings, edition);
  return {
    ...merged,
    appConfig: { ...merged.appConfig, appName: settings.appName, appFlavour: settings.appFlavour },
    overrides: { loginConfig: { ...merged.overrides.loginConfig, logo, bgImage, minPasswordLength: 6 } },
  };
}

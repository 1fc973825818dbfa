import type { ComponentType } from 'react';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import type { CustomLoginProps } from '#/models/launch/loginOverrides';
import { toLegacyLoginConfig } from './flow/legacyLoginConfig';
import { LegacyLogin as Screen } from './LegacyLogin';

/** Makes an edition's step-by-step login screen. */
export function createLegacyLogin(
  appVersion: string | undefined,
  loginConfig: LoginConfig | undefined,
  customLoginComponent: ComponentType<CustomLoginProps> | undefined,
): ComponentType {
  const config = toLegacyLoginConfig(loginConfig);
  return function LegacyLogin() {
    return <Screen appVersion={appVersion} config={config} CustomLogin={customLoginComponent} />;
  };
}
